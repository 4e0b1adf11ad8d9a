using System.Runtime.InteropServices;
using Stage.Device;
using Stage.Scene;

namespace Stage.Ui;

/// <summary>Finds what a canvas shows: its graphics from the back to the front, each with its place, its opacity and its mask.</summary>
sealed class DisplayList
{
    readonly List<DisplayItem> items = [];

    bool onScreen;

    /// <summary>What is to be seen now. The span holds until the next update.</summary>
    public ReadOnlySpan<DisplayItem> Update(Canvas canvas)
    {
        items.Clear();
        onScreen = canvas.OnScreen;
        Area screen = new(Vector2.Zero, new(Display.Width, Display.Height));
        Add(canvas.Object, PlaceOf(canvas.Object), screen, 1, true);
        return CollectionsMarshal.AsSpan(items);
    }

    void Add(SceneObject shown, in Matrix4x4 place, Area clip, float opacity, bool touchable)
    {
        if (shown.Has(out CanvasGroup? group) && group.Running)
        {
            opacity *= group.Alpha;
            touchable &= group.CatchesPointers;
        }
        if (shown.Has(out PressTint? tint) && tint.Shows)
            opacity *= PressTint.Opacity;
        Area area = shown.Rect.Area;
        for (int i = 0; i < shown.Components.Count; i++)
            if (shown.Components[i] is Graphic { Running: true } graphic)
                items.Add(new(graphic, area, graphic is Text && onScreen ? Snapped(place) : place, clip, opacity, touchable && graphic.CatchesPointers));
        if (shown.Has(out Mask? mask) && mask.Running)
            clip = clip.Within(area.Placed(place));
        for (int i = 0; i < shown.Children.Count; i++)
            if (shown.Children[i] is { Active: true } child)
                Add(child, InParent(child.Transform) * place, clip, opacity, touchable);
    }

    /// <summary>A text is crisp only where its glyphs cover whole pixels.</summary>
    static Matrix4x4 Snapped(Matrix4x4 place)
    {
        place.M41 = MathF.Round(place.M41);
        place.M42 = MathF.Round(place.M42);
        return place;
    }

    static Matrix4x4 PlaceOf(SceneObject placed) =>
        placed.Parent is { } parent ? InParent(placed.Transform) * PlaceOf(parent) : InParent(placed.Transform);

    static Matrix4x4 InParent(Transform transform) =>
        Matrix4x4.CreateScale(transform.LocalScale)
        * Matrix4x4.CreateFromQuaternion(transform.LocalRotation)
        * Matrix4x4.CreateTranslation(transform.LocalPosition);
}
