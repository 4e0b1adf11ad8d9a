using Morningline.Data;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws the land as one sees it from far away: coarse squares in the colours of what covers them, towers over the cities, and mountains beyond the map.</summary>
sealed class FarLand(Survey survey)
{
    /// <summary>Where squares of different sizes meet, a skirt hides the gap. Its length is this part of a square's side.</summary>
    const float SkirtShare = 0.1f;

    /// <summary>Squares this wide show no single rows of houses.</summary>
    const double RowsBlurFrom = 200;

    const double FoothillsWidth = 2500;

    /// <summary>The land from a place on, in so many squares each way.</summary>
    public Mesh Draw(double x, double z, int size, int squares)
    {
        using Shape shape = new();
        double step = size / (double)squares;
        SurfacePoint[,] corners = new SurfacePoint[squares + 1, squares + 1];
        for (int i = 0; i <= squares; i++)
            for (int j = 0; j <= squares; j++)
                corners[i, j] = Corner(x, z, i * step, j * step, (float)step);
        for (int i = 0; i < squares; i++)
            for (int j = 0; j < squares; j++)
            {
                SurfacePoint a = corners[i, j], b = corners[i, j + 1], c = corners[i + 1, j + 1], d = corners[i + 1, j];
                shape.Quad(a, b, c, d);
                if (i == 0)
                    Skirt(b, a);
                if (j == 0)
                    Skirt(a, d);
                if (i == squares - 1)
                    Skirt(d, c);
                if (j == squares - 1)
                    Skirt(c, b);
                if (step < RowsBlurFrom && TownDensity(x + (i + 0.5) * step, z + (j + 0.5) * step) is { } density)
                    FarTowns.Rows(shape, (a.Place + c.Place) / 2, (float)step, density, Noise.Hash((int)(x / step) + i, (int)(z / step) + j));
            }
        for (int i = 0; i < size / FarTowns.TowerSpacing; i++)
            for (int j = 0; j < size / FarTowns.TowerSpacing; j++)
                Tower(shape, x, z, i, j);
        return shape.Mesh();

        void Skirt(in SurfacePoint left, in SurfacePoint right)
        {
            Vector3 down = new(0, -SkirtShare * (float)step, 0);
            shape.Quad(left with { Place = left.Place + down }, left, right, right with { Place = right.Place + down });
        }
    }

    SurfacePoint Corner(double x, double z, double east, double north, float step)
    {
        (x, z) = (x + east, z + north);
        Patch patch = MountainHeight(x, z) > 40 ? new(Cover.Wood, 1) : survey.Cover.At(x, z);
        Vector3 place = new((float)east, Height(x, z) + (patch.Cover == Cover.Wood ? GroundGrid.CanopyHeight : 0), (float)north);
        Vector3 normal = new(Height(x - step, z) - Height(x + step, z), 2 * step, Height(x, z - step) - Height(x, z + step));
        Color color = patch.Cover == Cover.Field ? LandColors.Paddy(Noise.Hash((int)x, (int)z)).Color : LandColors.Of(patch, x, z);
        return new(place, Vector3.Normalize(normal), color);
    }

    /// <summary>The tower of a block stands somewhere on it.</summary>
    void Tower(Shape shape, double x, double z, int i, int j)
    {
        uint chance = Noise.Hash((int)(x / FarTowns.TowerSpacing) + i, (int)(z / FarTowns.TowerSpacing) + j);
        float right = (i + 0.2f + 0.6f * (chance & 15) / 15) * FarTowns.TowerSpacing, ahead = (j + 0.2f + 0.6f * (chance >> 4 & 15) / 15) * FarTowns.TowerSpacing;
        if (TownDensity(x + right, z + ahead) is { } density)
            FarTowns.Tower(shape, new(right, Height(x + right, z + ahead), ahead), density, chance);
    }

    /// <summary>How dense the town is at a place, if there is one.</summary>
    float? TownDensity(double x, double z) => MountainHeight(x, z) == 0 && survey.Cover.At(x, z) is { Cover: Cover.Town } town ? town.Density : null;

    float Height(double x, double z) => survey.Ground.Land(x, z) + MountainHeight(x, z);

    static float MountainHeight(double x, double z)
    {
        double outside = Math.Max(Relief.Beyond(x), Relief.Beyond(z));
        if (outside <= 0)
            return 0;
        double height = 0;
        foreach ((int east, int north, int top, int spread) in Skyline.Mountains)
        {
            double part = 1 - Math.Sqrt((x - east) * (x - east) + (z - north) * (z - north)) / spread;
            if (part > 0)
                height = Math.Max(height, top * part * (1.6 - 0.6 * part));
        }
        return (float)(height * Math.Min(outside / FoothillsWidth, 1) * (1 + 0.3 * Noise.Waves(x, z, 1300) + 0.12 * Noise.Waves(x, z, 500)));
    }
}
