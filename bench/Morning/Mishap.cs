using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;

namespace Morning;

/// <summary>What makes a train late: it stands for a while on its way to a stop, and may roll back a little before it goes on, or it runs past the mark there.</summary>
/// <param name="Stop">The number of the stop in the run.</param>
/// <param name="MetresBeforeMark">How far before the mark the train stands; where the stop before is nearer, it leaves that one late. A negative number lets it run past the mark.</param>
/// <param name="AtJoint">Whether it comes to a stand only where its rear has just left a circuit, to whose very end the next train may then come up.</param>
/// <param name="MetresBack">How many metres it rolls back, unless a train stands right behind it.</param>
sealed record Mishap(Staff Run, int Stop, double MetresBeforeMark, bool AtJoint, float Seconds, double MetresBack)
{
    /// <summary>A train stands so far from a joint at least. One exactly on it would count on both sides, which no brake brings about.</summary>
    const double FromJointMetres = 0.1;

    float heldUntil;
    bool over;

    /// <summary>Draws one that befalls any run of the timetable.</summary>
    public static Mishap Draw(Staff[] runs, Random lots)
    {
        Staff run = lots.GetItems(runs, 1)[0];
        double metres = lots.Next(6) switch
        {
            0 => -lots.Next(1, 60),
            1 or 2 => lots.Next(3, 3000),
            _ => double.PositiveInfinity,
        };
        return new(run, lots.Next(1, run.stopInfoList.Length), metres, lots.Next(3) == 0, lots.Next(120, 1800), Math.Max(0, lots.Next(-4, 3)));
    }

    /// <summary>Holds the train when it has come there, and lets it go when its time is up.</summary>
    /// <param name="trains">All trains.</param>
    /// <returns>Whether the train is held.</returns>
    public bool Befalls(Train train, List<Train> trains)
    {
        if (over || train.staffInfo.count != Stop)
            return false;
        if (MetresBeforeMark < 0)
        {
            if (over = train.conductor.State == Conductor.RunState.Stop)
                Advance(train, Math.Clamp(train.ato.atsOP.calcDist - FromJointMetres, 0, -MetresBeforeMark));
            return false;
        }
        // Who is held may be called on meanwhile.
        if (heldUntil == 0)
        {
            if (train.conductor.State != Conductor.RunState.Run || train.ato.stopOP.calcDist > MetresBeforeMark)
                return false;
            if (AtJoint && !LeavesCircuit(train))
                return false;
            heldUntil = TimeManager.Now + Seconds;
        }
        over = TimeManager.Now >= heldUntil;
        if (over && !trains.Exists(other => IsRightBehind(other, train)))
            Advance(train, -MetresBack);
        return train.ato.applyStop = !over;
    }

    public override string ToString() => $"{Run.name} {MetresBeforeMark:0} m before {Run.stopInfoList[Stop].name} for {Seconds:0} s";

    /// <summary>Lets a train whose rear is about to leave a circuit run on until it has.</summary>
    static bool LeavesCircuit(Train train)
    {
        const double aStep = 30;
        RouteTrailerWSect rear = train.routeTrailerWSect[1];
        if (rear.circuit is not { } circuit)
            return false;
        double pos = rear.routePos.pos;
        double left = FromJointMetres + (rear.vDir == LineDir.FW ? circuit.end - pos : pos - circuit.begin);
        if (left > Math.Min(aStep, train.ato.atsOP.calcDist))
            return false;
        Advance(train, left);
        return true;
    }

    /// <summary>Whether a train stands there with its front, or with its rear if it has turned round.</summary>
    static bool IsRightBehind(Train other, Train train)
    {
        return other != train && (IsThere(other.routeTrailer4Head) || IsThere(other.routeTrailer4Tail));

        bool IsThere(RouteTrailer4Head end)
        {
            const double near = 4;
            return ZVCoordinateUtil.distXZ2D(end.Pos, train.routeTrailer4Tail.Pos) < near * near;
        }
    }

    static void Advance(Train train, double metres)
    {
        train.physics.velocity = (float)metres * 3.6f;
        train.Run(1);
        train.physics.velocity = 0;
    }
}
