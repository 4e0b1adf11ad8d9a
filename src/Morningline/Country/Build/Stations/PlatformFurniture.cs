namespace Morningline.Country;

/// <summary>Places what stands on a platform, in the same order on each, every fifty metres anew.</summary>
static class PlatformFurniture
{
    public const int StretchesARound = 10;
    const float ToRight = MathF.PI / 2;

    /// <summary>Masts stand in the fence at a platform's back: there must be room between.</summary>
    public const float BoardFromBack = 0.32f;
    const float SeatFromBack = 0.67f;

    const float LeastWidth = 3.5f, LeastIslandWidth = 4.9f, WideEnoughForWaitingRoom = 5.4f;

    public static void Build(Plot plot, in PlatformStretch stretch)
    {
        if (stretch.Shelter == Shelter.Sky || stretch.Width < LeastWidth)
            return;
        bool island = stretch.Platform.Island, inFirstRound = stretch.Number % (2 * StretchesARound) < StretchesARound;
        // On an island, people sit back to back between the posts.
        PlatformPlace place = island ? new(0.5f) : new(1, -SeatFromBack);
        switch (stretch.Number % StretchesARound)
        {
            case 0:
                PlatformClock.Hang(plot, stretch);
                break;
            case var _ when island && stretch.Width < LeastIslandWidth:
                break;
            case 1 when inFirstRound:
                Furniture.DrinksMachines.Stand(plot, stretch, place, ToRight);
                break;
            case 1 when stretch.Width > WideEnoughForWaitingRoom:
                // The clock hangs before it.
                Matrix4x4 room = stretch.Standing(place, ToRight, along: 0.1f);
                if (!PlatformStretch.HasMast(plot, room.Translation, Furniture.HalfWaitingRoom + 0.2f))
                    Furniture.WaitingRoom.StandAt(plot, stretch, room);
                break;
            case 3 or 7:
                PlaceBench(plot, stretch, island ? place with { Right = -0.4f } : place, ToRight);
                if (island)
                    PlaceBench(plot, stretch, place with { Right = 0.4f }, -ToRight);
                break;
            case 4 when inFirstRound:
                PlaceTimetable(plot, stretch, island ? place : new(1, -BoardFromBack));
                break;
            case 8 when !inFirstRound:
                // Between a post and the station's name.
                Furniture.DrinksMachines.Stand(plot, stretch, place, ToRight, along: 0.4f);
                break;
        }
    }

    static void PlaceBench(Plot plot, in PlatformStretch stretch, PlatformPlace place, float turn)
    {
        Matrix4x4 bench = stretch.Standing(place, turn);
        Furniture.Bench.StandAt(plot, stretch, bench);
        for (int seat = 0; seat < Furniture.SeatMiddles.Length; seat++)
            Passengers.Sit(plot, stretch, (turn > 0 ? 0 : Furniture.SeatMiddles.Length) + seat, Matrix4x4.CreateTranslation(Furniture.SeatMiddles[seat], 0, 0.12f) * bench);
    }

    /// <summary>Between two posts.</summary>
    static void PlaceTimetable(Plot plot, in PlatformStretch stretch, PlatformPlace place)
    {
        Matrix4x4 board = stretch.Standing(place, ToRight, along: 0.5f);
        Furniture.Timetable.StandAt(plot, stretch, board);
        plot.Write("時刻表", 0.13f, Furniture.White, board, Furniture.TimetableTitleMiddle);
        if (stretch.Platform.Island)
            plot.Write("時刻表", 0.13f, Furniture.White, Matrix4x4.CreateRotationY(MathF.PI) * board, Furniture.TimetableTitleMiddle);
    }
}
