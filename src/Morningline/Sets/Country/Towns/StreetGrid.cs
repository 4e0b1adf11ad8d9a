using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>The streets of the country: a net of long and short ones that bends with the land. Places in it count along the long streets, and across them.</summary>
static class StreetGrid
{
    /// <summary>From one street to the next, in metres, and how much that differs.</summary>
    const double Length = 66, LengthOff = 9;
    const double Depth = 35, DepthOff = 2.5;

    /// <summary>Every so manieth street is a main road.</summary>
    const int MainAcross = 6;
    const int MainAlong = 9;

    const float Lane = 4.6f;
    const float MainRoad = 10;

    /// <summary>The net is bent by no more than this, in metres.</summary>
    const double Bent = 48;

    /// <summary>Where the short street with a number crosses the long ones.</summary>
    public static double Across(int number) => number * Length + LengthOff * Noise.Of(number, 71) / uint.MaxValue;

    public static double Along(int number) => number * Depth + DepthOff * Noise.Of(number, 72) / uint.MaxValue;

    public static float AcrossWidth(int number) => number % MainAcross == 0 ? MainRoad : Lane;

    public static float AlongWidth(int number) => IsMainRoad(number) ? MainRoad : Lane;

    /// <summary>Whether a long street is one.</summary>
    public static bool IsMainRoad(int number) => number % MainAlong == 0;

    public static ZPoint Place(double along, double across) => new(along + BendEast(across), 0, across + BendNorth(along));

    /// <summary>The direction of a long street.</summary>
    public static Vector3 Direction(double along) =>
        Vector3.Normalize(new(1, 0, (float)(BendNorth(along + 0.5) - BendNorth(along - 0.5))));

    /// <summary>The blocks whose middle lies on a plot, by the numbers of the streets before them.</summary>
    public static IEnumerable<Block> In(Plot plot)
    {
        double east = plot.X * Plot.Size + TrackMap.Origin, north = plot.Z * Plot.Size + TrackMap.Origin;
        for (int i = (int)((east - Bent) / Length) - 2; i * Length < east + Plot.Size + Bent; i++)
            for (int j = (int)((north - Bent) / Depth) - 2; j * Depth < north + Plot.Size + Bent; j++)
            {
                Block block = new(i, j);
                ZPoint middle = block.Middle;
                if (middle.x >= east && middle.x < east + Plot.Size && middle.z >= north && middle.z < north + Plot.Size)
                    yield return block;
            }
    }

    /// <summary>How many metres it is from a place beside a line to the nearest street that crosses it.</summary>
    /// <param name="heading">The direction of the line.</param>
    public static double ToCrossStreet(in ZPoint place, double heading)
    {
        (double along, double across) = Find(place);
        return RunsEast(heading)
            ? Nearest(along, Length, Across, AcrossWidth)
            : Nearest(across, Depth, Along, static number => ReachesLine(number) ? AlongWidth(number) : float.NegativeInfinity);
    }

    /// <summary>Where a street crosses a piece of a line, as a part of the way between its ends, and how wide the street is.</summary>
    public static (double Part, float Width)? Meeting(in ZPoint from, in ZPoint to, double heading)
    {
        ((double Along, double Across) begin, (double Along, double Across) end) = (Find(from), Find(to));
        bool east = RunsEast(heading);
        (double first, double last) = east ? (begin.Along, end.Along) : (begin.Across, end.Across);
        int number = (int)Math.Floor(Math.Min(first, last) / (east ? Length : Depth));
        for (int i = number - 1; i <= number + 1; i++)
        {
            double part = ((east ? Across(i) : Along(i)) - first) / (last - first);
            if (part is >= 0 and < 1 && (east ? i % 2 == 0 : ReachesLine(i)))
                return (part, east ? AcrossWidth(i) : AlongWidth(i));
        }
        return null;
    }

    /// <summary>Whether a line runs as the long streets do rather than across them.</summary>
    public static bool RunsEast(double heading) => Math.Abs(Math.Sin(heading)) > 0.7;

    /// <summary>Long streets are close to each other: only some of them go up to a line that they meet.</summary>
    public static bool ReachesLine(int along) => along % 3 == 0;

    /// <summary>Where a place lies in the net.</summary>
    static (double Along, double Across) Find(in ZPoint place)
    {
        // The bends are gentle: this comes to within centimetres.
        (double along, double across) = (place.x, place.z);
        for (int i = 0; i < 4; i++)
            (along, across) = (place.x - BendEast(across), place.z - BendNorth(along));
        return (along, across);
    }

    /// <summary>How far the nearest edge of a street is.</summary>
    static double Nearest(double place, double spacing, Func<int, double> middle, Func<int, float> width)
    {
        int number = (int)Math.Floor(place / spacing);
        double least = double.PositiveInfinity;
        for (int i = number - 1; i <= number + 1; i++)
            least = Math.Min(least, Math.Abs(middle(i) - place) - width(i) / 2);
        return least;
    }

    static double BendEast(double across) => 30 * Math.Sin(across / 230) + 18 * Math.Sin(across / 137 + 1);

    static double BendNorth(double along) => 30 * Math.Sin(along / 290 + 2) + 18 * Math.Sin(along / 149);
}
