using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>A square kilometre of the landscape.</summary>
sealed class Tile : Component
{
    public const int Size = 1000;

    /// <summary>How many plots it has each way.</summary>
    const int Plots = Size / Plot.Size;

    /// <summary>The middle of the tile in the world.</summary>
    public ZPoint Middle { get; private set; }

    public Site[] Sites { get; private set; } = [];

    /// <summary>Whether anything has been built here, or is being built.</summary>
    public bool Begun { get; set; }

    public bool Built => Array.TrueForAll(Sites, static site => site.Built);

    public static Tile Lay(SceneObject root, int x, int z)
    {
        Tile tile = new SceneObject($"Tile {x} {z}", root) { Active = false }.Add<Tile>();
        tile.Middle = new(x * Size, 0, z * Size);
        tile.Transform.LocalPosition = tile.Middle.ToVect(false);
        tile.Sites = new Site[Plots * Plots];
        for (int i = 0; i < tile.Sites.Length; i++)
            tile.Sites[i] = new(tile, x * Plots + i / Plots, z * Plots + i % Plots);
        return tile;
    }

    /// <summary>Whether one sees the tile from a place, or would if one went on for so many metres.</summary>
    public bool Shows(in ZPoint place, double further = 0) =>
        Math.Max(Math.Abs(Middle.x - place.x), Math.Abs(Middle.z - place.z)) <= 1.5 * Size + further;

    /// <summary>Lets go of all that has been built.</summary>
    public void Clear()
    {
        Begun = false;
        foreach (Site site in Sites)
            site.Clear();
    }

    protected override void Update()
    {
        foreach (Site site in Sites)
            site.LookFrom(-Transform.LocalPosition);
    }
}
