using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Owns the game, and the point of view from which the world is drawn.</summary>
public static class GeneralManager
{
    /// <summary>The floating origin: whatever moves is placed relative to it, so that nothing trembles far out.</summary>
    public static ZLocInfo LI;

    /// <summary>Places a transform at a world location as seen from the floating origin.</summary>
    public static void SetTrans(ZLocInfo li, Transform transform, bool reverse)
    {
        li.pos -= LI.pos;
        li.SetToTransform(transform, reverse);
    }
}
