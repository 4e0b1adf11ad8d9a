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

    /// <summary>How far the land is lowered for a bed, or raised for a mound.</summary>
    public static float HeightChange(double x, double z) =>
        -RiverBed * Part(Rivers.Within(x, z)) - PondBed * Part(Pond(x, z, out float mound)) + Math.Clamp(mound * Mound, 0, Top);

    /// <summary>How far below the land water stands, if there is any within a few steps.</summary>
    public static float? BelowLand(double x, double z) =>
        Rivers.Within(x, z) > -Shore ? RiverBed - Depth : Pond(x, z, out _) > -Shore ? PondBed - Depth : null;

    /// <summary>Whether a bank lies within a few steps.</summary>
    public static bool IsShore(double x, double z) =>
        Math.Abs(Rivers.Within(x, z) - Middle) < Shore || Math.Abs(Pond(x, z, out _) - Middle) < Shore;

    /// <summary>Whether one gets wet here.</summary>
    public static bool IsWater(double x, double z) => Rivers.Within(x, z) > Middle || Pond(x, z, out _) > Middle;

    /// <summary>Whether an old tomb rises here.</summary>
    public static bool IsTomb(double x, double z) => Pond(x, z, out float mound) is var _ && mound > 0;

    static float Part(double within) => Math.Clamp(((float)within - Middle) / Bank + 0.5f, 0, 1);

    /// <summary>How many metres it is to the shore of a pond or a moat in which a place lies; negative on land.</summary>
    /// <param name="mound">How many metres it is to the shore of a tomb; negative away from it.</param>
    static double Pond(double x, double z, out float mound)
    {
        double most = double.NegativeInfinity;
        mound = float.NegativeInfinity;
        foreach ((int east, int north, int radius) in LandUse.Ponds)
            most = Math.Max(most, radius - Length(x - east, z - north));
        foreach ((int east, int north, int length, int heading) in LandUse.Tombs)
        {
            if (Length(x - east, z - north) > length)
                continue;
            (double sin, double cos) = Math.SinCos(heading * Math.PI / 180);
            (double ahead, double beside) = ((x - east) * sin + (z - north) * cos, Math.Abs((x - east) * cos - (z - north) * sin));
            double tomb = IsTomb(ahead, beside, length, 0);
            mound = Math.Max(mound, (float)tomb);
            most = Math.Max(most, Math.Min(IsTomb(ahead, beside, length, MoatWidth), -tomb));
        }
        return most;
    }

    /// <summary>Seen from above a tomb is a keyhole: a round mound, and a wedge that widens away from it.</summary>
    static double IsTomb(double ahead, double beside, int length, double wider)
    {
        double round = 0.28 * length + wider - Length(ahead - 0.22 * length, beside);
        double half = wider > 0 ? 0.29 : 0.2 - 0.18 * ahead / length;
        double wedge = Math.Min(half * length + wider - beside, Math.Min(0.5 * length + wider + ahead, 0.22 * length - ahead));
        return Math.Max(round, wedge);
    }

    static double Length(double x, double z) => Math.Sqrt(x * x + z * z);
}
