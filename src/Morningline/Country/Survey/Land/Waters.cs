using Morningline.Data;

namespace Morningline.Country;

/// <summary>Where rivers flow and ponds lie, and the old tombs within their moats.</summary>
static class Waters
{
    /// <summary>How deep the bed of a river lies below the land, and that of a pond.</summary>
    const float RiverBed = 4.8f;
    const float PondBed = 2.8f;

    /// <summary>How deep the water is.</summary>
    const float Depth = 1.5f;

    /// <summary>How wide the banks are, so gentle that even the low sun of the morning reaches the water, and how far within the shore their middle lies.</summary>
    const float Bank = 12;
    const float Middle = 3.5f;

    /// <summary>So far around a water its level is known, so that all corners of a wet square of the ground have one, and nobody builds there.</summary>
    const double Shore = 24;

    /// <summary>From a tomb to the land around it.</summary>
    const double MoatWidth = 26;

    /// <summary>A tomb's mound gets so much higher with each metre from its shore, up to its top.</summary>
    const float Mound = 0.5f;
    const float Top = 11;

    /// <summary>The middle of each pond, and of each tomb within its moat, and how far it is from there to the farthest shore.</summary>
    public static IEnumerable<(int East, int North, double Reach)> Still =>
        [.. LandUse.Ponds.Select(pond => (pond.East, pond.North, (double)pond.Radius)), .. LandUse.Tombs.Select(tomb => (tomb.East, tomb.North, tomb.Length / 2 + MoatWidth))];

    /// <summary>How far the land is lowered for a bed, or raised for a mound.</summary>
    public static float HeightChange(double x, double z)
    {
        (double pond, double tomb) = Within(x, z);
        return -RiverBed * Part(Rivers.Within(x, z)) - PondBed * Part(pond) + Math.Clamp((float)tomb * Mound, 0, Top);
    }

    /// <summary>How far below the land water stands, if there is any within a few steps.</summary>
    public static float? BelowLand(double x, double z) =>
        Rivers.Within(x, z) > -Shore ? RiverBed - Depth : Within(x, z).Pond > -Shore ? PondBed - Depth : null;

    /// <summary>Whether a bank lies within a few steps.</summary>
    public static bool IsShore(double x, double z) =>
        Math.Abs(Rivers.Within(x, z) - Middle) < Shore || Math.Abs(Within(x, z).Pond - Middle) < Shore;

    /// <summary>Whether one gets wet here.</summary>
    public static bool IsWater(double x, double z) => Rivers.Within(x, z) > Middle || Within(x, z).Pond > Middle;

    /// <summary>Whether an old tomb rises here.</summary>
    public static bool IsTomb(double x, double z) => Within(x, z).Tomb > 0;

    static float Part(double within) => Math.Clamp(((float)within - Middle) / Bank + 0.5f, 0, 1);

    /// <summary>How many metres it is to the shore from a place in a pond or a moat, and from one on a tomb; negative outside.</summary>
    static (double Pond, double Tomb) Within(double x, double z)
    {
        (double pond, double tomb) = (double.NegativeInfinity, double.NegativeInfinity);
        foreach ((int east, int north, int radius) in LandUse.Ponds)
            pond = Math.Max(pond, radius - Length(x - east, z - north));
        foreach ((int east, int north, int length, int heading) in LandUse.Tombs)
        {
            if (Length(x - east, z - north) > length)
                continue;
            (double sin, double cos) = Math.SinCos(heading * Math.PI / 180);
            (double ahead, double beside) = ((x - east) * sin + (z - north) * cos, Math.Abs((x - east) * cos - (z - north) * sin));
            // The wedge widens away from the mound, but its moat has straight sides.
            double within = WithinKeyhole(ahead, beside, length, 0.2 - 0.18 * ahead / length, 0);
            tomb = Math.Max(tomb, within);
            pond = Math.Max(pond, Math.Min(WithinKeyhole(ahead, beside, length, 0.29, MoatWidth), -within));
        }
        return (pond, tomb);
    }

    /// <summary>How many metres it is from a place to the edge of a tomb or its moat. Seen from above both are keyholes: a round mound, and behind it a wedge.</summary>
    /// <param name="half">Half the wedge's width, as a part of the tomb's length.</param>
    /// <param name="wider">So many metres farther out the edge lies all round.</param>
    static double WithinKeyhole(double ahead, double beside, int length, double half, double wider)
    {
        const double radius = 0.28, middle = 0.22, foot = 0.5;
        double round = radius * length + wider - Length(ahead - middle * length, beside);
        double wedge = Math.Min(half * length + wider - beside, Math.Min(foot * length + wider + ahead, middle * length - ahead));
        return Math.Max(round, wedge);
    }

    static double Length(double x, double z) => Math.Sqrt(x * x + z * z);
}
