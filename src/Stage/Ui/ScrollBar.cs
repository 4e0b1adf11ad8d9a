using Stage.Scene;

namespace Stage.Ui;

/// <summary>The way of a bar that shows which part of a list is in view. The bar can be dragged, and comes to a pointer that presses beside it.</summary>
public sealed class ScrollBar : Component, IPointerDown, IPointerDrag
{
    /// <summary>However long the list is, its bar can be taken hold of.</summary>
    const float Shortest = 32;

    /// <summary>How far the bar keeps from either end of its way.</summary>
    const float End = 8;

    /// <summary>How far below its upper end the bar is held.</summary>
    float grip;

    public ScrollView List { get; set; } = null!;

    /// <summary>A child that hangs by its upper end.</summary>
    public UiRect Bar { get; set; } = null!;

    /// <summary>Seen while the mouse is on the way, or somebody holds the bar.</summary>
    public SceneObject Light { get; set; } = null!;

    float Length => Bar.SizeDelta.Y;

    float Room => Object.Rect.Size.Y - 2 * End - Length;

    public void PointerDown(Pointer pointer)
    {
        float held = Below(pointer) + Bar.AnchoredPosition.Y;
        grip = held >= 0 && held <= Length ? held : Length / 2;
        PointerDrag(pointer);
    }

    public void PointerDrag(Pointer pointer) => List.Offset = (Below(pointer) - grip - End) / Room * List.Hidden;

    /// <summary>Called once a frame, when the list has its place.</summary>
    internal void Show()
    {
        Object.Active = List.Hidden > 0;
        if (!Object.Active)
            return;
        float part = List.Object.Rect.Size.Y / List.Content.Size.Y;
        Bar.SizeDelta = Bar.SizeDelta with { Y = MathF.Max(part * (Object.Rect.Size.Y - 2 * End), Shortest) };
        Bar.AnchoredPosition = Bar.AnchoredPosition with { Y = -End - List.Offset / List.Hidden * Room };
        Light.Active = Pointers.IsOver(Object) || Pointers.IsHeld(Object);
    }

    /// <summary>How far below the way's upper end a pointer is.</summary>
    float Below(Pointer pointer) => Object.Rect.Area.Max.Y - Object.Rect.ToLocal(new(pointer.Position, 0)).Y;
}
