using Morningline.Game;
using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using static Morningline.Trains.MasconTBStandard;

namespace Morning;

/// <summary>One who takes his time: he stops somewhere on his way, and leaves the handle in any notch for up to ten minutes.</summary>
sealed class Idler : Player
{
    /// <summary>The longest rest, in seconds.</summary>
    const float Longest = 600;

    readonly Beginner beginner;
    readonly Habits habits;

    public Idler(GeneralManager game, Random lots) : base(game, lots)
    {
        beginner = new(Seat, lots);
        habits = new(Seat, beginner, lots, Note);
    }

    /// <summary>How far the rear is from the end of its circuit.</summary>
    double Behind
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
        for (int rests = Lots.Next(2, 6); rests > 0; rests--)
        {
            foreach (float pause in habits.WaitForDeparture())
                yield return pause;
            foreach (float pause in beginner.DriveTo(Place(), Longest))
            {
                yield return pause;
                if (Seat.AtSignal)
                    break;
            }
            // Some don't like to wait so long.
            if (Lots.Next(3) == 0)
                FFManager.mode = (FFManager.Mode)Lots.Next((int)FFManager.Mode.Fourth, (int)FFManager.Mode.Minutes4);
            foreach (float pause in habits.Forget(Handle(), Between(10, Longest)))
                yield return pause;
            FFManager.SetSpeed(0);
        }
        Obeys = true;
        foreach (float pause in beginner.Follow(float.MaxValue, hurries: true))
            yield return pause;
    }

    /// <summary>He leaves it in any notch, but mostly in one that hardly holds the train.</summary>
    Notch Handle() => Lots.Next(3) == 0 ? habits.AnyNotch : All[Lots.Next(B2.serial, P1.serial)];

    /// <summary>So many metres before his mark he stops: near it, right behind a signal that his rear has passed, or anywhere.</summary>
    double Place() => Lots.Next(4) switch
    {
        0 => Between(-15, 15),
        1 => Seat.Left - Behind - Between(0, 2),
        _ => Seat.Left * Lots.NextDouble(),
    };
}
