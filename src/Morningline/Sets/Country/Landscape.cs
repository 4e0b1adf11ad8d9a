using Morningline.Railway;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>Everything along the tracks that stands still, in tiles of a kilometre.</summary>
static class Landscape
{
    const int TilesASide = 40;

    /// <summary>Builds the tiles as children of their root, once the railway is there. Each tile makes its meshes when it is first shown.</summary>
    public static void Build(LRailway.LCRailway railway, SceneObject root)
    {
        Survey survey = new(railway.mainLineList, railway.trackList, railway.lsm.list);
        IBuilder[] builders = [new GroundBuilder(), new TrackBuilder(), new PlatformBuilder(), new HouseBuilder()];
        for (int x = 0; x < TilesASide; x++)
            for (int z = 0; z < TilesASide; z++)
            {
                SceneObject tile = new($"Tile {x} {z}", root) { Active = false };
                tile.Transform.LocalPosition = new(x * Tile.Size, 0, z * Tile.Size);
                Tile made = tile.Add<Tile>();
                (made.Survey, made.Builders, made.Number) = (survey, builders, (x, z));
            }
    }
}
