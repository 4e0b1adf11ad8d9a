using Stage.Scene;

namespace Stage.Ui;

/// <summary>The transform of a UI object: a rectangle that hangs by its anchors in its parent's. Canvas units, y up.</summary>
public sealed class UiRect(SceneObject owner) : Transform(owner)
{
    static readonly Vector2 half = new(0.5f);

    float depth;

    /// <summary>The lower left and the upper right anchor, as parts of the parent's size.</summary>
    public Vector2 AnchorMin { get; set; } = half;

    public Vector2 AnchorMax { get; set; } = half;

    /// <summary>The point of the rectangle that is placed, and about which it turns and scales, as a part of its size.</summary>
    public Vector2 Pivot { get; set; } = half;

    /// <summary>Where the pivot lies, from its place between the anchors.</summary>
    public Vector2 AnchoredPosition { get; set; }

    /// <summary>How much larger the rectangle is than the space between its anchors.</summary>
    public Vector2 SizeDelta { get; set; } = new(100);

    /// <summary>The rectangle's size. Setting it keeps the anchors.</summary>
    public Vector2 Size
    {
        get => AnchorMin == AnchorMax ? SizeDelta : ParentSize * (AnchorMax - AnchorMin) + SizeDelta;
        set => SizeDelta = value - ParentSize * (AnchorMax - AnchorMin);
    }

    /// <summary>The rectangle as seen from its pivot.</summary>
    public Area Area
    {
        get
        {
            Vector2 size = Size;
            return new(-Pivot * size, (Vector2.One - Pivot) * size);
        }
    }

    /// <summary>The pivot as seen from the parent's pivot.</summary>
    public override Vector3 LocalPosition
    {
        get => new(AnchoredPosition + FromParentPivot, depth);
        set
        {
            AnchoredPosition = new Vector2(value.X, value.Y) - FromParentPivot;
            depth = value.Z;
        }
    }

    /// <summary>Makes the rectangle at the root of a UI: <c>new SceneObject("Menu", transform: UiRect.New)</c>. What lies below it has rectangles as well.</summary>
    public static UiRect New(SceneObject owner) => new(owner);

    /// <summary>Whether a pixel of the screen lies in the rectangle, seen or unseen.</summary>
    public bool Contains(Vector2 pixel)
    {
        Vector3 local = ToLocal(new(pixel, 0));
        return Area.Contains(new(local.X, local.Y));
    }

    protected internal override UiRect SameKindFor(SceneObject other) => new(other);

    UiRect? Parent => Object.Parent?.Transform as UiRect;

    Vector2 ParentSize => Parent?.Size ?? Vector2.Zero;

    Vector2 FromParentPivot => ParentSize * (AnchorMin + (AnchorMax - AnchorMin) * Pivot - (Parent?.Pivot ?? Vector2.Zero));
}
