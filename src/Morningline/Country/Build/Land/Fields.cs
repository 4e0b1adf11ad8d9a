using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Parcels the fields: into rice paddies where they are flat, and into beds of vegetables and grain on slopes. Between them lie grassy bunds and ditches.</summary>
static class Fields
{
    /// <summary>From the highest corner of a large square to the lowest.</summary>
    const float MostFallForWater = 0.9f;
    const float MostFallForPlough = 3;

    /// <summary>Roads cover bunds and ditches: none is as high as they.</summary>
    const float HalfBund = 0.8f, BundHeight = 0.18f;

    const int FieldsPerDitch = 3;
    const float HalfDitch = 0.45f, KerbWidth = 0.3f, KerbHeight = 0.18f, WaterHeight = 0.1f;

    /// <summary>What grows on a large square, if a field lies there. Each field is two squares long.</summary>
    public static Crop? CropOn(GroundGrid grid, int x, int z)
    {
        if (grid.Patch(x, z).Cover != Cover.Field || Fall(grid, x, z) is var fall && fall > MostFallForPlough)
            return null;
        uint field = Field(grid.Number(x, z));
        return fall < MostFallForWater ? LandColors.Paddy(field) : LandColors.Bed(field);
    }

    /// <summary>Whether water stands on a field, if it is flat.</summary>
    public static bool IsFlooded(in ZPoint place) => LandColors.Paddy(Field(GroundGrid.Number(place))).Surface == Surface.Flooded;

    static uint Field((int East, int North) square) => Noise.Hash(square.East >> 1, square.North);

    /// <summary>Draws what bounds a large square in the south and in the west, as far as no track has changed the ground there.</summary>
    public static void DrawBounds(Plot plot, GroundGrid grid, int x, int z)
    {
        (int east, int north) = grid.Number(x, z);
        DrawAlong(1, 0, ditch: north % FieldsPerDitch == 0);
        if (east % 2 == 0)
            DrawAlong(0, 1, ditch: false);

        void DrawAlong(int right, int ahead, bool ditch)
        {
            int begin = 0;
            for (int i = 0; i <= GroundGrid.SmallInLarge; i++)
            {
                bool worked = grid.IsFine(x, z) && grid.IsWorked(x * GroundGrid.SmallInLarge + i * right, z * GroundGrid.SmallInLarge + i * ahead);
                int end = worked ? i - 1 : i;
                if ((worked || i == GroundGrid.SmallInLarge) && end > begin)
                    DrawBound(plot, At(begin), At(end), ditch);
                if (worked)
                    begin = i + 1;
            }

            SurfacePoint At(int i) => grid.SmallCorner(x * GroundGrid.SmallInLarge + i * right, z * GroundGrid.SmallInLarge + i * ahead);
        }
    }

    static void DrawBound(Plot plot, in SurfacePoint from, in SurfacePoint to, bool ditch)
    {
        if (!ditch)
        {
            Slopes(plot.Near, from.Place, to.Place, 0, HalfBund, BundHeight, from.Color);
            return;
        }
        Slopes(plot.Near, from.Place, to.Place, HalfDitch, HalfDitch + KerbWidth, KerbHeight, LandColors.Concrete);
        Vector3 beside = HalfDitch * Beside(from.Place, to.Place), up = new(0, WaterHeight, 0);
        plot.Ground.Surface = Surface.Water;
        plot.Ground.Quad(from.Place - beside + up, to.Place - beside + up, to.Place + beside + up, from.Place + beside + up, LandColors.Water);
        plot.Ground.Surface = Surface.Rough;
    }

    static float Fall(GroundGrid grid, int x, int z)
    {
        float a = grid.LargeCorner(x, z).Place.Y, b = grid.LargeCorner(x + 1, z).Place.Y, c = grid.LargeCorner(x, z + 1).Place.Y, d = grid.LargeCorner(x + 1, z + 1).Place.Y;
        return Math.Max(Math.Max(a, b), Math.Max(c, d)) - Math.Min(Math.Min(a, b), Math.Min(c, d));
    }

    /// <summary>Two slopes that fall to both sides of a line.</summary>
    static void Slopes(Shape shape, Vector3 from, Vector3 to, float top, float foot, float height, Color color)
    {
        Vector3 beside = Beside(from, to), up = new(0, height, 0);
        shape.Quad(from + top * beside + up, to + top * beside + up, to + foot * beside, from + foot * beside, color);
        shape.Quad(to - top * beside + up, from - top * beside + up, from - foot * beside, to - foot * beside, color);
    }

    static Vector3 Beside(Vector3 from, Vector3 to) => Vector3.Normalize(Vector3.Cross(Vector3.UnitY, to - from));
}
