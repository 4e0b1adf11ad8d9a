using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Country;

/// <summary>A square kilometre of the landscape.</summary>
sealed class Tile
{
    public const int Size = 1000;

    public const int PlotsASide = Size / PlotKey.Size;

    public Tile(SceneObject root, int x, int z, IBuilder[] builders)
    {
        Middle = new(x * Size, 0, z * Size);
        Object = new($"Tile {x} {z}", root) { Active = false };
        Object.Transform.LocalPosition = Middle.ToVect(false);
        Sites = new Site[PlotsASide * PlotsASide];
        for (int i = 0; i < Sites.Length; i++)
            Sites[i] = new(this, new(x * PlotsASide + i / PlotsASide, z * PlotsASide + i % PlotsASide), builders);
    }

    public SceneObject Object { get; }

    /// <summary>The middle of the tile in the world.</summary>
    public ZPoint Middle { get; }

    public Site[] Sites { get; }

    /// <summary>Whether anything has been built here, or is being built.</summary>
    public bool Begun { get; set; }

    /// <summary>Whether all has been built that one sees from a place, if one sees the tile at all.</summary>
    public bool IsBuiltFor(in ZPoint place, bool flies)
    {
        foreach (Site site in Sites)
            if (!site.IsBuiltFor(place, flies))
                return !Shows(place);
        return true;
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

    public void Hide()
    {
        foreach (Site site in Sites)
            site.Hide();
    }

    public void Show(in Onlooker onlooker)
    {
        foreach (Site site in Sites)
            site.Show(onlooker);
    }
}
