using Stage.Scene;

namespace Stage.Ui;

/// <summary>The way of a bar that shows which part of a list is in view. The bar can be dragged, and comes to a pointer that presses beside it.</summary>
public sealed class ScrollBar : Component, IPointerDown, IPointerDrag
{
    /// <summary>However long the list is, its bar can be taken hold of.</summary>
    const float ShortestBar = 32;

    const float EndMargin = 8;

    /// <summary>How far below its upper end the bar is held.</summary>
    float grip;

    public ScrollView List { get; set; } = null!;

    /// <summary>A child that hangs by its upper end.</summary>
    public UiRect Bar { get; set; } = null!;

    /// <summary>Seen while the mouse is on the way, or somebody holds the bar.</summary>
    public SceneObject Light { get; set; } = null!;

    float BarLength => Bar.SizeDelta.Y;

    float BarTravel => Object.Rect.Size.Y - 2 * EndMargin - BarLength;

    public void PointerDown(Pointer pointer)
    {
        float held = BelowTop(pointer) + Bar.AnchoredPosition.Y;
        grip = held >= 0 && held <= BarLength ? held : BarLength / 2;
        PointerDrag(pointer);
    }

    public void PointerDrag(Pointer pointer) => List.Offset = (BelowTop(pointer) - grip - EndMargin) / BarTravel * List.HiddenHeight;

    /// <summary>Once a frame, when the list has its place.</summary>
    internal void FollowList()
    {
        Object.Active = List.HiddenHeight > 0;
        if (!Object.Active)
            return;
        float part = List.Object.Rect.Size.Y / List.Content.Size.Y;
        Bar.SizeDelta = Bar.SizeDelta with { Y = MathF.Max(part * (Object.Rect.Size.Y - 2 * EndMargin), ShortestBar) };
        Bar.AnchoredPosition = Bar.AnchoredPosition with { Y = -EndMargin - List.Offset / List.HiddenHeight * BarTravel };
        Light.Active = Pointers.IsOver(Object) || Pointers.IsHeld(Object);
    }

    float BelowTop(Pointer pointer) => Object.Rect.Area.Max.Y - Object.Rect.ToLocal(new(pointer.Position, 0)).Y;
}
