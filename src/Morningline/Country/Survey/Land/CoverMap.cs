using Morningline.Data;
using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>Tells what lies on the land at any place.</summary>
sealed class CoverMap(Relief relief)
{
    const float LeastTownDensity = 0.22f;

    /// <summary>Where it is steeper, woods begin.</summary>
    const float SteepestMeadow = 0.07f;

    const float WoodDensityPerSlope = 5;

    /// <summary>The slope is measured so far each way.</summary>
    const double SlopeReach = 40;

    public Cover Of(in ZPoint place) => At(place.x, place.z).Cover;

    public Patch At(double x, double z)
    {
        if (Waters.IsWater(x, z))
            return new(Cover.Water, 1);
        if (Waters.IsTomb(x, z))
            return new(Cover.Wood, 1);
        if (IsWithin(LandUse.Parks, x, z))
            return new(Cover.Park, 0.4f);
        if (IsWithin(LandUse.Meadows, x, z))
            return new(Cover.Field, 1);
        float town = TownDensity(x, z) + 0.1f * Noise.Waves(x, z, 420) + 0.06f * Noise.Waves(x, z, 130);
        float wood = (Slope(x, z) - SteepestMeadow) * WoodDensityPerSlope + 0.25f * Noise.Waves(z, x, 350);
        // Where a river may rise, towns leave their banks to walkers.
        if (town > LeastTownDensity && town > wood)
            return Waters.BelowLand(x, z) is null ? new(Cover.Town, Math.Min(town, 1)) : new(Cover.Park, 0.4f);
        return wood > 0.1f ? new(Cover.Wood, Math.Min(0.4f + wood, 1)) : new(Cover.Field, 1);
    }

    static bool IsWithin((int East, int North, int Radius)[] areas, double x, double z)
    {
        foreach ((int east, int north, int radius) in areas)
            if (Length(x - east, z - north) < radius)
                return true;
        return false;
    }

    static float TownDensity(double x, double z)
    {
        float densest = 0;
        foreach ((int east, int north, int radius, float density) in LandUse.Towns)
            densest = Math.Max(densest, density * Math.Min(2 * (1 - Length(x - east, z - north) / radius), 1));
        return densest;
    }

    static float Length(double x, double z) => (float)Math.Sqrt(x * x + z * z);

    float Slope(double x, double z)
    {
        float right = relief.Dry(x + SlopeReach, z) - relief.Dry(x - SlopeReach, z);
        float ahead = relief.Dry(x, z + SlopeReach) - relief.Dry(x, z - SlopeReach);
        return MathF.Sqrt(right * right + ahead * ahead) / (float)(2 * SlopeReach);
    }
}
