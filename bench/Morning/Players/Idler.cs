using Morningline.Game;
using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using static Morningline.Trains.MasconTBStandard;

namespace Morning;

/// <summary>One who takes his time: he stops somewhere on his way, and leaves the handle in any notch for up to ten minutes.</summary>
sealed class Idler : Player
{
    const float LongestRestSeconds = 600;

    readonly Beginner beginner;
    readonly Habits habits;

    public Idler(GeneralManager game, Random lots) : base(game, lots)
    {
        beginner = new(Seat, lots);
        habits = new(Seat, beginner, lots, Note);
    }

    double RearToSignalMetres
    {
        get
        {
            RouteTrailerWSect rear = Seat.Train.routeTrailerWSect[1];
            double pos = rear.routePos.pos;
            return rear.vDir == LineDir.FW ? rear.circuit!.end - pos : pos - rear.circuit!.begin;
        }
    }

    protected override IEnumerable<float> Live()
    {
        for (int rests = Lots.Next(3, 8); rests > 0; rests--)
        {
            foreach (float pause in FindPlace())
                yield return pause;
            // Some don't like to wait so long.
            if (Lots.Next(3) == 0)
                FFManager.mode = (FFManager.Mode)Lots.Next((int)FFManager.Mode.Fourth, (int)FFManager.Mode.Minutes4);
            foreach (float pause in habits.Forget(Handle(), Between(10, LongestRestSeconds)))
                yield return pause;
            FFManager.SetSpeed(0);
        }
        ObeysSince = TimeManager.Now;
        foreach (float pause in beginner.Follow(float.MaxValue, hurries: true))
            yield return pause;
    }

    /// <summary>He stops before any signal at stop, and else where he likes; on every other way only where it climbs.</summary>
    IEnumerable<float> FindPlace()
    {
        foreach (float pause in habits.WaitForDeparture())
            yield return pause;
        if (Lots.Next(2) == 0)
            foreach (float pause in beginner.DriveTo(0, LongestRestSeconds).TakeWhile(_ => !Seat.Climbs))
                yield return pause;
        foreach (float pause in beginner.DriveTo(Place(), LongestRestSeconds).TakeWhile(_ => !Seat.AtSignal))
            yield return pause;
    }

    /// <summary>So many metres before his mark he stops: near it, anywhere on the way, or where his rear has just passed a signal.</summary>
    double Place() => Lots.Next(4) switch
    {
        0 => Between(-15, 15),
        1 => Seat.Left * Lots.NextDouble(),
        _ => Math.Max(Seat.Left - RearToSignalMetres - Between(0.5f, 3), 0),
    };

    /// <summary>He leaves the handle in any notch, but mostly in one that hardly holds the train.</summary>
    Notch Handle() => Lots.Next(3) == 0 ? habits.AnyNotch : All[Lots.Next(B2.serial, P1.serial)];
}
