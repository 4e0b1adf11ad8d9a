using Stage.Scene;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>A row of texts side by side, as wide as they are together.</summary>
public sealed class ZVNumText : Component
{
    UiRect rect = null!;
    UiRect[] children = [];
    ContentFitter[] mutableWidthTexts = [];

    /// <summary>Places the texts; the first time, those with a fitter take the width of what they show.</summary>
    public void Layout(bool first)
    {
        if (first)
            foreach (ContentFitter fitter in mutableWidthTexts)
                fitter.Fit();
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
        children = [.. Object.GetDownwards<Text>().Where(text => text.Object != Object).Select(text => text.Object.Rect)];
        mutableWidthTexts = [.. Object.GetDownwards<ContentFitter>()];
        Layout(true);
    }
}
