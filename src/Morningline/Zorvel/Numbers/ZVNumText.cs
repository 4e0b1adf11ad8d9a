using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>Texts and whatever else lies below, side by side in a row that is as wide as they are together.</summary>
public sealed class ZVNumText : Component
{
    UiRect rect = null!;
    UiRect[] children = [];
    ContentFitter[] mutableWidthTexts = [];

    /// <summary>Places them; the first time, those with a fitter take the width of what they show.</summary>
    public void Layout(bool first)
    {
        if (first)
            foreach (ContentFitter fitter in mutableWidthTexts)
                fitter.FitOnce();
        float x = 0;
        foreach (UiRect child in children)
        {
            child.AnchoredPosition = child.AnchoredPosition with { X = x };
            x += child.Size.X;
        }
        rect.SizeDelta = rect.SizeDelta with { X = x };
    }

    protected override void Start()
    {
        rect = Object.Rect;
        children = [.. Below(Object)];
        mutableWidthTexts = [.. Object.GetDownwards<ContentFitter>()];
        Layout(true);
    }

    static IEnumerable<UiRect> Below(SceneObject above) =>
        above.Children.Where(child => child.Active).SelectMany(child => Below(child).Prepend(child.Rect));
}
