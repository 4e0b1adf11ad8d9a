using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>Lays its children side by side, from left to right, and takes their size.</summary>
public sealed class ZLayoutGroup : Component
{
    /// <param name="first">Whether the children must take the size of their contents before.</param>
    public void Layout(bool first)
    {
        Vector2 size = Vector2.Zero;
        foreach (SceneObject child in Object.Children)
        {
            UiRect rect = child.Rect;
            rect.AnchoredPosition = rect.AnchoredPosition with { X = size.X };
            if (first)
                child.Get<ContentFitter>()?.FitOnce();
            size = new(size.X + rect.Size.X, Math.Max(size.Y, rect.Size.Y));
        }
        Object.Rect.SizeDelta = size;
    }
}
