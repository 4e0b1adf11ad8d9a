using Stage.World;

namespace Morningline.Country;

/// <summary>Lets people wait on a platform: behind the yellow line, where many look for the train, and on benches.</summary>
static class Passengers
{
    const int PlacesAStretch = 4;
    const int CrowdedPercent = 24, QuietPercent = 13, SeatedPercent = 30;
    const int MostCutsOfQuiet = 40;

    /// <summary>In the middle of an island are the benches.</summary>
    const float BehindEdge = 1.4f, Spread = 0.45f, FromIslandMiddle = 1.25f;

    /// <summary>On a narrower island, people would stand back to back.</summary>
    const float NarrowestIsland = 3.5f;
    const float NarrowestSide = 2.5f, NarrowestBesideStairs = 2.2f;

    public static void Build(Plot plot, in PlatformStretch stretch)
    {
        int takenPercent = stretch.Platform.Cuts.Length > MostCutsOfQuiet ? CrowdedPercent : QuietPercent;
        if (stretch.Width < (stretch.FarTrack ? NarrowestIsland : NarrowestSide) || stretch.AtStairs && Stairs.RoomBeside(stretch) < NarrowestBesideStairs)
            return;
        float spread = stretch.FarTrack ? Math.Clamp(stretch.Width / 2 - FromIslandMiddle - BehindEdge, 0, Spread) : Spread;
        for (int side = 0; side < (stretch.FarTrack ? 2 : 1); side++)
            for (int i = 0; i < PlacesAStretch; i++)
            {
                uint chance = Noise.Hash(stretch.Seed + side, i);
                if (chance % 100 >= takenPercent)
                    continue;
                float away = BehindEdge + (chance >> 8 & 7) / 7f * spread;
                Matrix4x4 place = stretch.Standing(side == 0 ? new(0, away) : new(1, -away), Turn(stretch.Platform, side, chance), (i + 0.5f) / PlacesAStretch);
                if (StopBoards.Hide(stretch.Platform.Station, plot.ToWorld(place.Translation)))
                    continue;
                float size = 0.92f + (chance >> 20 & 7) * 0.016f;
                Person.Standing(chance >> 16).StandAt(plot, stretch, Matrix4x4.CreateScale(size) * place);
            }
    }

    /// <summary>Lets someone sit down on a bench, or nobody.</summary>
    /// <param name="seat">The ground below the seat's back, and the direction of the bench.</param>
    public static void Sit(Plot plot, in PlatformStretch stretch, int seatNumber, in Matrix4x4 seat)
    {
        uint chance = Noise.Hash(stretch.Seed, seatNumber);
        if (chance % 100 < SeatedPercent)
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
