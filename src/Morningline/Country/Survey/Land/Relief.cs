using Morningline.Data;
using Morningline.Railway;
using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>How high the land lies without the railway: a smooth surface through all heights that are known, with small hills on it.</summary>
sealed class Relief
{
    /// <summary>From one height to the next.</summary>
    const int Spacing = 50;

    const int HeightsASide = Survey.Side / Spacing + 1;
    const double LandBelowRails = 1.2;

    /// <summary>So short that no height along a line is missed.</summary>
    const double LineStep = Spacing / 2;

    /// <summary>Water stands level, and so does the land around it.</summary>
    const double LevelShoreWidth = 95;

    /// <summary>Each time that the surface becomes finer.</summary>
    const int SmoothingRounds = 3;

    readonly float[] heights;

    public Relief(IEnumerable<Line> lines)
    {
        float[] known = new float[HeightsASide * HeightsASide];
        bool[] firm = new bool[HeightsASide * HeightsASide];
        Array.Fill(known, float.NaN);
        foreach ((int east, int north, int height) in LandHeights.Spots)
            known[GridIndex(north) * HeightsASide + GridIndex(east)] = height;
        foreach ((string name, double from, double to) in LandHeights.Lines)
            foreach (Line line in lines.Where(line => line.name == name))
                KeepToRails(known, firm, line, from, to);
        heights = Surface(known, HeightsASide);
        Hills.Raise(heights, firm, HeightsASide);
        (int East, int North, double Reach)[] waters = [.. Waters.Still];
        foreach ((int east, int north, double reach) in waters)
        {
            // Waters that share a shore share its level: the first one's.
            (int firstEast, int firstNorth, _) = Array.Find(waters, other => double.Hypot(other.East - east, other.North - north) < other.Reach + reach + LevelShoreWidth);
            Level(firm, east, north, reach + LevelShoreWidth, Dry(firstEast, firstNorth));
        }
    }

    /// <summary>How high the land lies, with the beds of its waters.</summary>
    public float At(double x, double z) => Dry(x, z) + Waters.HeightChange(x, z);

    /// <summary>How high it would lie without them.</summary>
    public float Dry(double x, double z)
    {
        float right = (float)Math.Clamp((x - Survey.Origin) / Spacing, 0, HeightsASide - 1.001);
        float ahead = (float)Math.Clamp((z - Survey.Origin) / Spacing, 0, HeightsASide - 1.001);
        int at = (int)ahead * HeightsASide + (int)right;
        (right, ahead) = (right - (int)right, ahead - (int)ahead);
        return Grid.Between(heights[at], heights[at + 1], heights[at + HeightsASide], heights[at + HeightsASide + 1], right, ahead);
    }

    /// <summary>How many metres a place lies beyond the map, to the east or to the north; negative on it.</summary>
    public static double Beyond(double metres) => Math.Max(Survey.Origin - metres, metres - (Survey.Origin + Survey.Side));

    static void KeepToRails(float[] known, bool[] firm, Line line, double from, double to)
    {
        LineTrailer trailer = new(new(line, from));
        for (double pos = from; pos < to; pos += LineStep)
        {
            ZPoint rails = trailer.LI.pos;
            (int x, int z) = (GridIndex(rails.x), GridIndex(rails.z));
            if ((uint)x < HeightsASide && (uint)z < HeightsASide)
                (known[z * HeightsASide + x], firm[z * HeightsASide + x]) = ((float)(rails.y - LandBelowRails), true);
            trailer.Run(LineStep);
        }
    }

    /// <summary>Levels the land around a place, but for the lines there.</summary>
    void Level(bool[] firm, int east, int north, double reach, float level)
    {
        for (int z = GridIndex(north - reach); z <= GridIndex(north + reach); z++)
            for (int x = GridIndex(east - reach); x <= GridIndex(east + reach); x++)
                if (!firm[z * HeightsASide + x] && double.Hypot(x * Spacing + Survey.Origin - east, z * Spacing + Survey.Origin - north) < reach)
                    heights[z * HeightsASide + x] = level;
    }

    static int GridIndex(double metres) => (int)Math.Round((metres - Survey.Origin) / Spacing);

    /// <summary>A surface through the known heights. It begins with one half as fine, and keeps what is known at each fineness.</summary>
    static float[] Surface(float[] known, int size)
    {
        if (size <= 2)
            return Array.ConvertAll(known, static height => float.IsNaN(height) ? 0 : height);
        int half = (size + 1) / 2;
        float[] coarse = new float[half * half];
        for (int z = 0; z < half; z++)
            for (int x = 0; x < half; x++)
                coarse[z * half + x] = Mean(known, size, 2 * x, 2 * z);
        coarse = Surface(coarse, half);
        float[] surface = new float[size * size];
        for (int z = 0; z < size; z++)
            for (int x = 0; x < size; x++)
                surface[z * size + x] = known[z * size + x] is var height && !float.IsNaN(height) ? height : Between(coarse, half, x, z);
        for (int round = 0; round < SmoothingRounds; round++)
            Smooth(surface, known, size);
        return surface;
    }

    /// <summary>Moves every unknown height to the mean of its neighbours.</summary>
    static void Smooth(float[] surface, float[] known, int size)
    {
        for (int z = 1; z < size - 1; z++)
            for (int at = z * size + 1; at < (z + 1) * size - 1; at++)
                if (float.IsNaN(known[at]))
                    surface[at] = (surface[at - 1] + surface[at + 1] + surface[at - size] + surface[at + size]) / 4;
    }

    /// <summary>The mean of the known ones among the heights around one that is numbered half as finely; unknown if there are none.</summary>
    static float Mean(float[] heights, int size, int middleX, int middleZ)
    {
        float sum = 0;
        int known = 0;
        for (int z = Math.Max(middleZ - 1, 0); z <= Math.Min(middleZ + 1, size - 1); z++)
            for (int x = Math.Max(middleX - 1, 0); x <= Math.Min(middleX + 1, size - 1); x++)
                if (heights[z * size + x] is var height && !float.IsNaN(height))
                {
                    sum += height;
                    known++;
                }
        return sum / known;
    }

    static float Between(float[] coarse, int half, int x, int z)
    {
        int left = x / 2, near = z / 2;
        int right = Math.Min(left + x % 2, half - 1), far = Math.Min(near + z % 2, half - 1);
        return (coarse[near * half + left] + coarse[near * half + right] + coarse[far * half + left] + coarse[far * half + right]) / 4;
    }
}
