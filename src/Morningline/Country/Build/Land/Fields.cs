using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Parcels the flat fields into rice paddies, with grass on the bunds between them.</summary>
static class Fields
{
    /// <summary>How much the ground may fall from one corner of a large square to another, in metres.</summary>
    const float Level = 0.9f;

    const float Bund = 0.6f;
    const float BundHeight = 0.35f;

    /// <summary>The colour of the paddy to which a large square belongs, if one lies there. Each is two squares long.</summary>
    public static Color? Paddy(Plot plot, GroundGrid grid, int x, int z)
    {
        if (grid.Patch(x, z).Cover != Cover.Field || !IsLevel(grid, x, z))
            return null;
        return LandColors.Paddy(Noise.Of((plot.Key.X * GroundGrid.Squares + x) >> 1, plot.Key.Z * GroundGrid.Squares + z));
    }

    /// <summary>The bunds in the south and the west of a large square.</summary>
    public static void Bunds(Plot plot, GroundGrid grid, int x, int z)
    {
        (SurfacePoint a, SurfacePoint b, SurfacePoint c) = (grid.Top(x, z), grid.Top(x + 1, z), grid.Top(x, z + 1));
        Ridge(plot.Near, a.Place, b.Place, a.Color);
        if ((plot.Key.X * GroundGrid.Squares + x) % 2 == 0)
            Ridge(plot.Near, c.Place, a.Place, a.Color);
    }

    static bool IsLevel(GroundGrid grid, int x, int z)
    {
        float a = grid.Top(x, z).Place.Y, b = grid.Top(x + 1, z).Place.Y, c = grid.Top(x, z + 1).Place.Y, d = grid.Top(x + 1, z + 1).Place.Y;
        return Math.Max(Math.Max(a, b), Math.Max(c, d)) - Math.Min(Math.Min(a, b), Math.Min(c, d)) < Level;
    }

    static void Ridge(Shape shape, Vector3 from, Vector3 to, Color color)
    {
        Vector3 beside = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, to - from)) * Bund, up = new(0, BundHeight, 0);
        shape.Quad(from + up, to + up, to + beside, from + beside, color).Quad(to + up, from + up, from - beside, to - beside, color);
    }
}
