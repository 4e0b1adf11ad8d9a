using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Country;

/// <summary>A square kilometre of the landscape.</summary>
sealed class Tile
{
    public const int Size = 1000;

    /// <summary>How many plots it has each way.</summary>
    const int Plots = Size / PlotKey.Size;

    public Tile(SceneObject root, int x, int z)
    {
        Middle = new(x * Size, 0, z * Size);
        Object = new($"Tile {x} {z}", root) { Active = false };
        Object.Transform.LocalPosition = Middle.ToVect(false);
        Sites = new Site[Plots * Plots];
        for (int i = 0; i < Sites.Length; i++)
            Sites[i] = new(this, new(x * Plots + i / Plots, z * Plots + i % Plots));
    }

    public SceneObject Object { get; }

    /// <summary>The middle of the tile in the world.</summary>
    public ZPoint Middle { get; }

    public Site[] Sites { get; }

    /// <summary>Whether anything has been built here, or is being built.</summary>
    public bool Begun { get; set; }

    public bool Built => Array.TrueForAll(Sites, static site => site.Built);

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

    public void Hide()
    {
        foreach (Site site in Sites)
            site.Hide();
    }

    public void LookFrom(in ZPoint eye, bool buried, bool flies, bool arrives)
    {
        foreach (Site site in Sites)
            site.LookFrom(eye, buried, flies, arrives);
    }
}
