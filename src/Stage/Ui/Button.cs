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
