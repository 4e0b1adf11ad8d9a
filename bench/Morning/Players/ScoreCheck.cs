using Morningline.Game;
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Trains.MasconTBStandard;

namespace Morning;

/// <summary>Counts the points once more, by what the score sheet says of them and by what one sees of the train.</summary>
sealed class ScoreCheck(ScenarioInfo drive, Findings findings)
{
    /// <summary>A train that seems to have run farther in a frame has another mark instead.</summary>
    const double LongestWayMetres = 130;

    /// <summary>Each stop is counted in one of these.</summary>
    static readonly ScoreItem[] zones =
        [ScoreItem.Excellent, ScoreItem.GreatUnder, ScoreItem.GreatOver, ScoreItem.GoodUnder, ScoreItem.GoodOver, ScoreItem.OtherUnder, ScoreItem.OtherOver];

    /// <summary>The way that earns points.</summary>
    double safely;

    /// <summary>The train as it was last seen, how far it then was from which mark, and whether it has come up to another one.</summary>
    Train? seen;
    StopInfo? towards;
    double before;
    bool calledOn;

    /// <summary>The stops that have been rated, what they have earned, and whether the train has left since.</summary>
    int rated;
    int earned;
    bool left;

    public void Check(Train train)
    {
        double metres = train.ato.stopOP.calcDist;
        // The stop that ends a run is rated as the train goes on as the next one.
        bool same = train == seen;
        CountWay(train, same && train.staffInfo.stopInfo == towards ? before - metres : 0);
        CountStops(train, same ? metres : before, coupled: !same && calledOn);
        calledOn = calledOn && same || train.conductor.State == Conductor.RunState.CallOn;
        (seen, towards, before) = (train, train.staffInfo.stopInfo, metres);
    }

    void CountWay(Train train, double metres)
    {
        bool braked = !train.Omission && train.ato.notch == EB && train.ato.ApplyATS;
        if (train.isPremire && !braked && Math.Abs(metres) < LongestWayMetres)
            safely += metres;
        int points = drive.score[ScoreItem.Safely];
        if (Math.Abs(points - safely / 10) > 10 + safely / 200)
            findings.Add("the points for the way are wrong", $"({points} for {safely:0} m)");
    }

    void CountStops(Train train, double place, bool coupled)
    {
        bool rests = train.conductor.State is Conductor.RunState.Stop or Conductor.RunState.Fin or Conductor.RunState.Waiting;
        int now = zones.Sum(zone => drive.score[zone]);
        int points = drive.score[ScoreItem.Stop];
        if (rests && now != rated)
        {
            if (now != rated + 1 || !left)
                findings.Add("a stop is rated twice");
            if (!coupled && points - earned != Math.Max(100 - (int)Math.Abs(place * 100), 0))
                findings.Add("the points for a stop are wrong", $"({points - earned} for {place * 100:0} cm)");
            left = false;
        }
        left |= !rests;
        (rated, earned) = (now, points);
    }
}
