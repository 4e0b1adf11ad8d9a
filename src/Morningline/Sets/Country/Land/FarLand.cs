using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Draws the land as one sees it from far away: coarse squares in the colours of what covers them, towers over the cities, and mountains beyond the map.</summary>
sealed class FarLand(Survey survey)
{
    /// <summary>Where squares of different sizes meet, a skirt hides the gap. It is so long, for each metre of a square.</summary>
    const float Skirt = 0.1f;

    /// <summary>Cities have a tower every so many metres, where they are dense enough.</summary>
    const int Block = 250;
    const float Downtown = 0.86f;

    /// <summary>Over so many metres the mountains begin to rise.</summary>
    const double Foothills = 2500;

    static readonly Color[] walls = [Color.Rgb(196, 194, 192), Color.Rgb(176, 182, 190), Color.Rgb(206, 198, 188), Color.Rgb(164, 170, 178)];

    /// <summary>The land from a place on, in so many squares each way.</summary>
    public Mesh Draw(double x, double z, int size, int squares)
    {
        Shape shape = new();
        float step = size / (float)squares;
        Vector3[,] places = new Vector3[squares + 1, squares + 1];
        for (int i = 0; i <= squares; i++)
            for (int j = 0; j <= squares; j++)
                places[i, j] = new(i * step, Height(x + i * step, z + j * step), j * step);
        for (int i = 0; i < squares; i++)
            for (int j = 0; j < squares; j++)
            {
                Color color = ColorAt(x + (i + 0.5) * step, z + (j + 0.5) * step);
                shape.Quad(places[i, j], places[i, j + 1], places[i + 1, j + 1], places[i + 1, j], color);
                if (i == 0)
                    Hem(places[i, j + 1], places[i, j], color);
                if (j == 0)
                    Hem(places[i, j], places[i + 1, j], color);
                if (i == squares - 1)
                    Hem(places[i + 1, j], places[i + 1, j + 1], color);
                if (j == squares - 1)
                    Hem(places[i + 1, j + 1], places[i, j + 1], color);
            }
        for (int i = 0; i < size / Block; i++)
            for (int j = 0; j < size / Block; j++)
                Tower(shape, x, z, i, j);
        return shape.Mesh();

        void Hem(Vector3 left, Vector3 right, Color color)
        {
            Vector3 down = new(0, -Skirt * step, 0);
            shape.Quad(left + down, left, right, right + down, color);
        }
    }

    void Tower(Shape shape, double x, double z, int i, int j)
    {
        uint chance = Noise.Of((int)(x / Block) + i, (int)(z / Block) + j);
        (float right, float ahead) = ((i + 0.2f + 0.6f * (chance & 15) / 15) * Block, (j + 0.2f + 0.6f * (chance >> 4 & 15) / 15) * Block);
        Patch patch = survey.Cover.At(x + right, z + ahead);
        if (patch.Cover != Cover.Town || patch.Density < Downtown)
            return;
        float height = 30 + (patch.Density - Downtown) / (1 - Downtown) * (chance >> 8 & 255) * (chance >> 16 & 255) / 255 * 0.8f;
        Vector3 foot = new(right, Height(x + right, z + ahead), ahead);
        Vector3 half = new(14 + (chance >> 24 & 15), 0, 12 + (chance >> 28));
        shape.Box(foot - half, foot + half + new Vector3(0, height, 0), walls[chance % walls.Length]);
    }

    Color ColorAt(double x, double z)
    {
        Patch patch = Mountain(x, z) > 40 ? new(Cover.Wood, 1) : survey.Cover.At(x, z);
        return patch.Cover == Cover.Field ? LandColors.Paddy(Noise.Of((int)x, (int)z)) : LandColors.Of(patch, x, z);
    }

    float Height(double x, double z) => survey.Ground.Land(x, z) + Mountain(x, z);

    static float Mountain(double x, double z)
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
        return (float)(height * Math.Min(outside / Foothills, 1) * (1 + 0.3 * Noise.At(x, z, 1300) + 0.12 * Noise.At(x, z, 500)));
    }
}
