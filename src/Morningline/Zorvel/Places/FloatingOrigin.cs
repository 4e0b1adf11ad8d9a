using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>The point of view from which the world is drawn: whatever moves is placed relative to it, so that nothing trembles far out.</summary>
public static class FloatingOrigin
{
    public static ZLocInfo LI;

    /// <summary>Places a transform at a world location as seen from here.</summary>
    public static void SetTrans(ZLocInfo li, Transform transform, bool reverse)
    {
        li.pos -= LI.pos;
        li.SetToTransform(transform, reverse);
    }
}
