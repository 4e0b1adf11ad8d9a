using Stage.Scene;

namespace Morningline.Game;

/// <summary>The landscape, in tiles of a kilometre; only those around the view are shown.</summary>
public sealed class WorldArea(Transform root)
{
    readonly Transform root = root;

    /// <summary>Hides every tile.</summary>
    public void Reset() { }

    /// <summary>Shows the tiles around the floating origin, each in its place.</summary>
    public void FrameUpdate() { }
}
