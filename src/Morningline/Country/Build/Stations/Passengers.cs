using Stage.World;

namespace Morningline.Country;

/// <summary>Lets people wait on a platform, behind the yellow line.</summary>
static class Passengers
{
    /// <summary>Of a hundred places, so many are taken.</summary>
    const int Crowded = 24, Quiet = 13;

    /// <summary>A station with so many cuts has the longest trains, and the most people.</summary>
    const int Large = 40;

    const int PlacesAStretch = 4;
    const float BehindEdge = 1.45f;
    /// <summary>Where a platform is narrower, nobody waits.</summary>
    const float Narrow = 2.5f;

    public static void Build(Plot plot, in PlatformStretch stretch)
    {
        int taken = stretch.Platform.Cuts.Length > Large ? Crowded : Quiet;
        if (stretch.Width < Narrow)
            return;
        for (int side = 0; side < (stretch.FarTrack ? 2 : 1); side++)
            for (int i = 0; i < PlacesAStretch; i++)
            {
                uint chance = Noise.Of(stretch.Seed + side, i);
                if (chance % 100 >= taken)
                    continue;
                float away = BehindEdge + (chance >> 8 & 7) * 0.06f;
                // They look at the track, more or less.
                float turn = (side == 0 ? -1 : 1) * MathF.PI / 2 + ((chance >> 12 & 15) - 7.5f) * 0.12f;
                Person.Any(chance >> 16).Stand(plot, stretch, side == 0 ? new(0, away, 0) : new(1, -away, 0), turn, i / (float)PlacesAStretch);
            }
    }
}
