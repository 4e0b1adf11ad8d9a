using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shows beside the controller what motors and brakes do about the notch: it grows from neutral towards the notch that it comes near to.</summary>
public sealed class EffortBar : Component
{
    /// <summary>What a notch is worth in km/h/s, in power and in braking.</summary>
    const float PowerNotch = 0.8f, BrakeNotch = 0.56f;

    /// <summary>It grows up or down from its pivot.</summary>
    public Image bar { get; set; } = null!;

    /// <summary>The distance between two notches.</summary>
    public float Notch { get; set; }

    /// <summary>The longest way up and down, in notches.</summary>
    public Vector2 Ways { get; set; }

    public Color Power { get; set; }

    public Color Brake { get; set; }

    /// <param name="effort">In km/h/s, below zero while the brakes work.</param>
    public void Run(float effort)
    {
        bool drives = effort > 0;
        float notches = drives ? MathF.Min(effort / PowerNotch, Ways.Y) : MathF.Min(-effort / BrakeNotch, Ways.X);
        bar.Color = drives ? Power : Brake;
        UiRect rect = bar.Object.Rect;
        rect.Pivot = new(0.5f, drives ? 1 : 0);
        rect.SizeDelta = rect.SizeDelta with { Y = notches * Notch };
    }
}
