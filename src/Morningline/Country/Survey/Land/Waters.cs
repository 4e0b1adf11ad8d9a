using Morningline.Data;

namespace Morningline.Country;

/// <summary>Where rivers flow and ponds lie, and the old tombs within their moats.</summary>
static class Waters
{
    /// <summary>Below the land.</summary>
    const float RiverBedDepth = 4.8f, PondBedDepth = 2.8f;

    const float WaterDepth = 1.5f;

    /// <summary>So gentle that even the low sun of the morning reaches the water.</summary>
    const float BankWidth = 12;

    /// <summary>Within the shore.</summary>
    const float BankMiddle = 3.5f;

    /// <summary>There the water's level is known, so that all corners of a wet square of the ground have one, and nobody builds there.</summary>
    const double ShoreWidth = 24;

    /// <summary>From a tomb to the land around it.</summary>
    const double MoatWidth = 26;

    const float MoundSlope = 0.5f;
    const float MoundHeight = 11;

    /// <summary>The middle of each pond, and of each tomb within its moat, and how far it is from there to the farthest shore.</summary>
    public static IEnumerable<(int East, int North, double Reach)> Still =>
        [.. LandUse.Ponds.Select(pond => (pond.East, pond.North, (double)pond.Radius)), .. LandUse.Tombs.Select(tomb => (tomb.East, tomb.North, tomb.Length / 2 + MoatWidth))];

    /// <summary>How far the land is lowered for a bed, or raised for a mound.</summary>
    public static float HeightChange(double x, double z)
    {
        (double pond, double tomb) = MetresWithin(x, z);
        return -RiverBedDepth * BedShare(Rivers.MetresWithin(x, z)) - PondBedDepth * BedShare(pond) + Math.Clamp((float)tomb * MoundSlope, 0, MoundHeight);
    }

    /// <summary>How far below the land water stands, if there is any within a few steps.</summary>
    public static float? BelowLand(double x, double z) =>
        Rivers.MetresWithin(x, z) > -ShoreWidth ? RiverBedDepth - WaterDepth : MetresWithin(x, z).Pond > -ShoreWidth ? PondBedDepth - WaterDepth : null;

    /// <summary>Whether a bank lies within a few steps.</summary>
    public static bool IsShore(double x, double z) =>
        Math.Abs(Rivers.MetresWithin(x, z) - BankMiddle) < ShoreWidth || Math.Abs(MetresWithin(x, z).Pond - BankMiddle) < ShoreWidth;

    /// <summary>Whether one gets wet here.</summary>
    public static bool IsWater(double x, double z) => Rivers.MetresWithin(x, z) > BankMiddle || MetresWithin(x, z).Pond > BankMiddle;

    /// <summary>Whether an old tomb rises here.</summary>
    public static bool IsTomb(double x, double z) => MetresWithin(x, z).Tomb > 0;

    static float BedShare(double within) => Math.Clamp(((float)within - BankMiddle) / BankWidth + 0.5f, 0, 1);

    /// <summary>From a place in a pond or a moat to its shore, and from one on a tomb; negative outside.</summary>
    static (double Pond, double Tomb) MetresWithin(double x, double z)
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
