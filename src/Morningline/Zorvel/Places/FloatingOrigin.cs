using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>The point of view from which the world is drawn: whatever moves is placed relative to it, so that nothing trembles far out.</summary>
public static class FloatingOrigin
{
    public static ZLocInfo LI;

    static ZPoint lag;

    /// <summary>Where the last step has taken the vehicle that one looks out of. Steps go by this, so that they don't depend on the frames between them.</summary>
    public static ZPoint Place => LI.pos + lag;

    /// <summary>Looks out of a vehicle at some place that one sees on its way there.</summary>
    public static void Follow(in ZPoint place, in ZPoint seen) => (LI, lag) = (new(seen, ZPoint.zero), place - seen);

    /// <summary>Places a transform at a world location as seen from here.</summary>
    public static void SetTrans(ZLocInfo li, Transform transform, bool reverse)
    {
        li.pos -= LI.pos;
        li.SetToTransform(transform, reverse);
    }
}
