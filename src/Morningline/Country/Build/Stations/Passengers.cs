using Stage.World;

namespace Morningline.Country;

/// <summary>Lets people wait on a platform: behind the yellow line, where many look for the train, and on benches.</summary>
static class Passengers
{
    /// <summary>Of a hundred places, so many are taken.</summary>
    const int Crowded = 24, Quiet = 13, Seated = 30;

    /// <summary>A station with so many cuts has the longest trains, and the most people.</summary>
    const int Large = 40;

    const int PlacesAStretch = 4;

    /// <summary>People stand so far behind the edge, and some a little farther, unless they would come too near to the middle of an island, where the benches are.</summary>
    const float BehindEdge = 1.4f, Farther = 0.45f, Middle = 1.25f;

    /// <summary>Where a platform is narrower, nobody waits, nor on an island where people would stand back to back.</summary>
    const float Narrow = 2.5f, BackToBack = 3.5f;

    /// <summary>Beside stairs, people leave a narrower way free.</summary>
    const float Way = 2.2f;

    public static void Build(Plot plot, in PlatformStretch stretch)
    {
        int taken = stretch.Platform.Cuts.Length > Large ? Crowded : Quiet;
        if (stretch.Width < (stretch.FarTrack ? BackToBack : Narrow) || stretch.AtStairs && Stairs.RoomBeside(stretch) < Way)
            return;
        float farther = stretch.FarTrack ? Math.Clamp(stretch.Width / 2 - Middle - BehindEdge, 0, Farther) : Farther;
        for (int side = 0; side < (stretch.FarTrack ? 2 : 1); side++)
            for (int i = 0; i < PlacesAStretch; i++)
            {
                uint chance = Noise.Hash(stretch.Seed + side, i);
                if (chance % 100 >= taken)
                    continue;
                float away = BehindEdge + (chance >> 8 & 7) / 7f * farther;
                Matrix4x4 place = stretch.Stand(side == 0 ? new(0, away) : new(1, -away), Turn(stretch.Platform, side, chance), (i + 0.5f) / PlacesAStretch);
                float size = 0.92f + (chance >> 20 & 7) * 0.016f;
                Person.Standing(chance >> 16).StandAt(plot, stretch, Matrix4x4.CreateScale(size) * place);
            }
    }

    /// <summary>Lets someone sit down on a bench, or nobody.</summary>
    /// <param name="seat">The ground below the seat's back, and the direction of the bench.</param>
    public static void Sit(Plot plot, in PlatformStretch stretch, int number, in Matrix4x4 seat)
    {
        uint chance = Noise.Hash(stretch.Seed, number);
        if (chance % 100 < Seated)
            Person.Sitting(chance >> 8).StandAt(plot, stretch, seat);
    }

    /// <summary>Some look across the track, and others more or less to where the train comes from.</summary>
    static float Turn(Platform platform, int side, uint chance)
    {
        int from = platform.Arrivals(far: side == 1);
        if (from == 0)
            from = (chance >> 11 & 1) == 0 ? 1 : -1;
        float aside = (chance >> 12 & 7) * 0.16f - 0.1f;
        return (side == 0 ? 1 : -1) * (MathF.PI / 2 + from * aside);
    }
}
