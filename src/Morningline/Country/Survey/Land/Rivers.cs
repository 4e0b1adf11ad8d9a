using Morningline.Data;

namespace Morningline.Country;

/// <summary>Where rivers flow.</summary>
static class Rivers
{
    /// <summary>From a place in a river to the nearest bank; negative on land.</summary>
    public static float MetresWithin(double x, double z)
    {
        double most = double.NegativeInfinity;
        foreach ((int width, (int East, int North)[] course) in LandUse.Rivers)
            for (int i = 1; i < course.Length; i++)
                most = Math.Max(most, width / 2.0 - Away(x, z, course[i - 1], course[i]));
        return (float)most;
    }

    static double Away(double x, double z, (int East, int North) from, (int East, int North) to)
    {
        (double east, double north) = (to.East - from.East, to.North - from.North);
        (double thereX, double thereZ) = (x - from.East, z - from.North);
        double part = Math.Clamp((thereX * east + thereZ * north) / (east * east + north * north), 0, 1);
        (thereX, thereZ) = (thereX - part * east, thereZ - part * north);
        return Math.Sqrt(thereX * thereX + thereZ * thereZ);
    }
}
