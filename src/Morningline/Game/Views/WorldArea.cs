using Morningline.Country;
using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>The landscape, in tiles of a kilometre; only those around the view are shown.</summary>
public sealed class WorldArea : ZHasRootTransform
{
    /// <summary>How many tiles there can be to the east, and to the north.</summary>
    const int max = Survey.Side / Tile.Size;

    /// <summary>The tiles by their numbers; there is none where there is nothing to see.</summary>
    readonly Area?[,] list = new Area?[max, max];

    (int X, int Z) middle;

    /// <param name="root">Its children are the tiles, each in its place in the world.</param>
    public WorldArea(Transform root) : base(root)
    {
        foreach (SceneObject tile in root.Object.Children)
        {
            (int i, int j) = TileNumber(tile.Transform.Position);
            list[i, j] = new(tile.Transform, i, j);
        }
    }

    /// <summary>Hides every tile.</summary>
    public void Reset()
    {
        foreach (SceneObject tile in root.Object.Children)
            tile.Active = false;
    }

    /// <summary>Shows the tiles around the floating origin, each in its place.</summary>
    public void FrameUpdate()
    {
        (int X, int Z) now = TileNumber(GeneralManager.LI.pos.ToVect(false));
        if (now != middle)
            Reset();
        middle = now;
        for (int i = Math.Max(now.X - 1, 0); i <= Math.Min(now.X + 1, max - 1); i++)
            for (int j = Math.Max(now.Z - 1, 0); j <= Math.Min(now.Z + 1, max - 1); j++)
                if (list[i, j] is { } tile)
                {
                    tile.root.Object.Active = true;
                    tile.FrameUpdate();
                }
    }

    static (int X, int Z) TileNumber(Vector3 place) => ((int)MathF.Round(place.X / Tile.Size), (int)MathF.Round(place.Z / Tile.Size));

    /// <summary>One tile, by its number to the east and to the north.</summary>
    sealed class Area(Transform root, int i, int j) : ZHasRootTransform(root)
    {
        readonly ZPoint place = new(Tile.Size * i, 0, Tile.Size * j);

        /// <summary>Places the tile as seen from the floating origin.</summary>
        public void FrameUpdate() => (place - GeneralManager.LI.pos).SetToTransform(root);
    }
}
