using System.Runtime.CompilerServices;
using Stage.Motion;
using Stage.Ui;

namespace Morningline.Zorvel;

/// <summary>Slides UI rectangles from one side of the screen to the other.</summary>
public static class RectExtention
{
    static readonly ConditionalWeakTable<UiRect, Slide> slides = [];

    /// <summary>Slides to the left edge (<paramref name="apx"/> 0) or the right one (1), as far from it as from the edge that it leaves.</summary>
    public static void DOLR(this UiRect rect, float apx, float duration)
    {
        float distance = MathF.Abs(rect.AnchoredPosition.X);
        // The device may turn back while the rectangle still slides: it is then nearer to the edge than it belongs.
        if (slides.TryGetValue(rect, out Slide? last) && !last.Tween.Finished)
        {
            last.Tween.Kill();
            distance = last.Distance;
        }
        Tween tween = Tween.Sequence(
            (0, Tween.To(() => rect.AnchorMin.X, x => rect.AnchorMin = rect.AnchorMin with { X = x }, apx, duration)),
            (0, Tween.To(() => rect.AnchorMax.X, x => rect.AnchorMax = rect.AnchorMax with { X = x }, apx, duration)),
            (0, Tween.To(() => rect.Pivot.X, x => rect.Pivot = rect.Pivot with { X = x }, apx, duration)),
            (0, Tween.To(() => rect.AnchoredPosition.X, x => rect.AnchoredPosition = rect.AnchoredPosition with { X = x }, apx < 0.5f ? distance : -distance, duration)));
        slides.AddOrUpdate(rect, new(tween, distance));
    }

    /// <summary>Slides all of them.</summary>
    public static void DOLR(this UiRect[] rects, float apx, float duration)
    {
        foreach (UiRect rect in rects)
            rect.DOLR(apx, duration);
    }

    sealed record Slide(Tween Tween, float Distance);
}
