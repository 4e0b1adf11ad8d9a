using Morningline.Railway;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>Everything along the tracks that stands still, in tiles of a kilometre.</summary>
static class Landscape
{
    /// <summary>Builds the tiles as children of their root, once the railway is there. Each tile makes its meshes when it is first shown.</summary>
    public static void Build(LRailway.LCRailway railway, SceneObject root) { }
}
