using Stage.Scene;

namespace Stage.Ui;

/// <summary>Tells of clicks on its object.</summary>
public sealed class Button : Component, IPointerClick
{
    public bool Interactable { get; set; } = true;

    /// <summary>The listener that the layout sets; code adds its own to <see cref="Clicked"/>.</summary>
    public Action? LayoutClick { get; set; }

    public event Action? Clicked;

    public void PointerClick(Pointer pointer)
    {
        if (!Interactable || !Running)
            return;
        LayoutClick?.Invoke();
        Clicked?.Invoke();
    }
}

/// <summary>Gives a text's rectangle the size of the text.</summary>
public sealed class ContentFitter : Component
{
    public bool FitsWidth { get; set; } = true;

    public bool FitsHeight { get; set; }

    /// <summary>Sets the size now.</summary>
    public void Fit() => throw new NotImplementedException();
}

/// <summary>Moves a content that is higher than its object under the pointer and the wheel, and keeps its ends in view.</summary>
public sealed class ScrollView : Component, IPointerDrag
{
    public UiRect Content { get; set; } = null!;

    public void PointerDrag(Pointer pointer) => throw new NotImplementedException();
}
