using Morningline.Data;
using Morningline.Railway;
using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>How high the land lies without the railway: a smooth surface through all heights that are known, with small hills on it.</summary>
sealed class Relief
{
    /// <summary>Metres from one height to the next.</summary>
    const int Step = 50;

    const int Size = Survey.Side / Step + 1;

    /// <summary>How far below the rails the land lies where a line keeps to it.</summary>
    const double Depth = 1.2;

    /// <summary>A line is followed in steps of so many metres, so that no height along it is missed.</summary>
    const double Walk = Step / 2;

    /// <summary>Water stands level, and so does the land for so many metres around it.</summary>
    const double Shore = 95;

    /// <summary>How often the surface is smoothed each time that it becomes finer.</summary>
    const int Rounds = 3;

    readonly float[] heights;

    public Relief(IEnumerable<Line> lines)
    {
        float[] known = new float[Size * Size];
        bool[] firm = new bool[Size * Size];
        Array.Fill(known, float.NaN);
        foreach ((int east, int north, int height) in LandHeights.Spots)
            known[Corner(north) * Size + Corner(east)] = height;
        foreach ((string name, double from, double to) in LandHeights.Lines)
            foreach (Line line in lines.Where(line => line.name == name))
                Follow(known, firm, line, from, to);
        heights = Surface(known, Size);
        Hills.Raise(heights, firm, Size);
        foreach ((int east, int north, double reach) in Waters.Still)
            Level(firm, east, north, reach + Shore);
    }

    /// <summary>How high the land lies, with the beds of its waters.</summary>
    public float At(double x, double z) => Dry(x, z) + Waters.HeightChange(x, z);

    /// <summary>How high it would lie without them.</summary>
    public float Dry(double x, double z)
    {
        float right = (float)Math.Clamp((x - Survey.Origin) / Step, 0, Size - 1.001);
        float ahead = (float)Math.Clamp((z - Survey.Origin) / Step, 0, Size - 1.001);
        int at = (int)ahead * Size + (int)right;
        (right, ahead) = (right - (int)right, ahead - (int)ahead);
        return Grid.Between(heights[at], heights[at + 1], heights[at + Size], heights[at + Size + 1], right, ahead);
    }

    /// <summary>How many metres a place lies beyond the map, to the east or to the north; negative on it.</summary>
    public static double Beyond(double metres) => Math.Max(Survey.Origin - metres, metres - (Survey.Origin + Survey.Side));

    static void Follow(float[] known, bool[] firm, Line line, double from, double to)
    {
        LineTrailer trailer = new(new(line, from));
        for (double pos = from; pos < to; pos += Walk)
        {
            ZPoint rails = trailer.LI.pos;
            (int x, int z) = (Corner(rails.x), Corner(rails.z));
            if ((uint)x < Size && (uint)z < Size)
                (known[z * Size + x], firm[z * Size + x]) = ((float)(rails.y - Depth), true);
            trailer.Run(Walk);
        }
    }

    /// <summary>Levels the land around a place, but for the lines there.</summary>
    void Level(bool[] firm, int east, int north, double reach)
    {
        float level = Dry(east, north);
        for (int z = Corner(north - reach); z <= Corner(north + reach); z++)
            for (int x = Corner(east - reach); x <= Corner(east + reach); x++)
                if (!firm[z * Size + x] && double.Hypot(x * Step + Survey.Origin - east, z * Step + Survey.Origin - north) < reach)
                    heights[z * Size + x] = level;
    }

    static int Corner(double metres) => (int)Math.Round((metres - Survey.Origin) / Step);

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
        for (int round = 0; round < Rounds; round++)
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
