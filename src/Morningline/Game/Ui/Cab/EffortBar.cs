using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shows beside the controller what motors and brakes do about the notch: it grows from neutral towards the notch that it comes near to.</summary>
public sealed class EffortBar : Component
{
    const float AccelANotch = 0.8f, BrakingANotch = 0.56f;

    /// <summary>It grows up or down from its pivot.</summary>
    public Image bar { get; set; } = null!;

    public float NotchHeight { get; set; }

    public int PowerNotches { get; set; }

    public int BrakeNotches { get; set; }

    public Color PowerColor { get; set; }

    public Color BrakeColor { get; set; }

    /// <param name="effort">In km/h/s, below zero while the brakes work.</param>
    public void Run(float effort)
    {
        bool drives = effort > 0;
        float notches = drives ? MathF.Min(effort / AccelANotch, PowerNotches) : MathF.Min(-effort / BrakingANotch, BrakeNotches);
        bar.Color = drives ? PowerColor : BrakeColor;
        UiRect rect = bar.Object.Rect;
        rect.Pivot = new(0.5f, drives ? 1 : 0);
        rect.SizeDelta = rect.SizeDelta with { Y = notches * NotchHeight };
    }
}
