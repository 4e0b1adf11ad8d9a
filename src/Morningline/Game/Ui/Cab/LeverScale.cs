using Morningline.Trains;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>What a lever's places look like.</summary>
public readonly record struct NotchLook(float Height, bool Bold, Color Ink, float MarkWidth, float MarkAlpha);

/// <summary>The names beside a lever. The one of the notch in force stands out.</summary>
public sealed class LeverScale : Component
{
    int shown = -1;

    /// <summary>By the notches' serials, as are the marks.</summary>
    public Text[] names { get; set; } = [];

    public Image[] marks { get; set; } = [];

    public NotchLook InForce { get; set; }

    public NotchLook Other { get; set; }

    public Notch Value
    {
        set
        {
            if (value.serial == shown)
                return;
            if (shown >= 0)
                Show(shown, Other);
            shown = value.serial;
            Show(shown, InForce);
        }
    }

    void Show(int serial, in NotchLook look)
    {
        Text name = names[serial];
        (name.Size, name.Bold, name.Color) = (look.Height, look.Bold, look.Ink);
        if (serial >= marks.Length)
            return;
        UiRect mark = marks[serial].Object.Rect;
        mark.SizeDelta = mark.SizeDelta with { X = look.MarkWidth };
        marks[serial].Color = marks[serial].Color.WithAlpha(look.MarkAlpha);
    }
}
