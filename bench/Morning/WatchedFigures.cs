using Morningline.Trains;
using Morningline.Zorvel;

namespace Morning;

/// <summary>The morning on which every train is driven as the player's is, with motors, brakes and the automatic stop.</summary>
sealed class WatchedFigures(bool listsRings) : ITrainWatcher
{
    /// <summary>Who hears the bell again so soon can't have made out what it said.</summary>
    const float TooSoonSeconds = 2;

    readonly HashSet<Train> stoppedTrains = [];
    readonly Dictionary<Train, float> lastRings = [];
    int interventions;
    int rings;
    int hurriedRings;

    /// <param name="options">"--from H" and "--to H" give the hours between which all trains are driven, "--rings" names each ring that follows too soon after another.</param>
    public static void Print(string[] options)
    {
        int from = (options.Number("--from") ?? 0) * 3600, to = (options.Number("--to") ?? 24) * 3600;
        LoadedGame world = LoadedGame.Load();
        world.Game.BeginDay();
        FFManager.mode = FFManager.Mode.Minute;
        WatchedFigures watcher = new(listsRings: options.Contains("--rings"));
        world.Trains.Watcher = watcher;
        Diary diary = new(world.Trains);
        PassedSignals signals = new(world.Trains);
        while (TimeManager.Now < to && TimeManager.Now - diary.LastMoved < Diary.JamSeconds)
        {
            if (TimeManager.Now >= from)
                foreach (Train train in world.Trains.trainList)
                    if (!train.isPremire)
                        train.SetPremire(true);
            world.Game.CoarseStep(1);
            diary.NoteStep();
            signals.NoteStep();
        }
        Console.WriteLine($"calls: {diary.Calls.Count}");
        Console.WriteLine($"interventions: {watcher.interventions}");
        Console.WriteLine($"signals-passed: {signals.Found.Count}");
        foreach (string signal in signals.Found)
            Console.WriteLine($"  {signal}");
        Console.WriteLine($"bell-rings: {watcher.rings}");
        Console.WriteLine($"bell-rings-within-{TooSoonSeconds}-s: {watcher.hurriedRings}");
    }

    public void Ran(Train train, double ds)
    {
        if (!train.ato.ApplyATS)
            stoppedTrains.Remove(train);
        else if (stoppedTrains.Add(train))
        {
            interventions++;
            Console.WriteLine($"{Place(train)}: stopped by {Intervention.Cause(train.ato)}");
        }
    }

    public void BellRings(Train train)
    {
        rings++;
        if (TimeManager.Now - lastRings.GetValueOrDefault(train) < TooSoonSeconds)
        {
            hurriedRings++;
            if (listsRings)
                Console.WriteLine($"{Place(train)}: bell again, {train.ato.limInfo.LimRef?.Text}, {train.ato.limInfo}");
        }
        lastRings[train] = TimeManager.Now;
    }

    static string Place(Train train) =>
        $"{TimeManager.NowStr} {train.StaffName} with {train.physics.velocity:0} km/h on {train.routeTrailerWSect[0].circuit}, its way ends in {train.ato.atsOP.calcDist:0} m, its stop is in {train.ato.stopOP.calcDist:0} m";

    public void GoesOnAs(Train before, Train after) { }

    public void Held(Train train) { }

    public void Arrived(Train train) { }

    public void DoorsClose(Train train) { }

    public void Departs(Train train) { }

    public void Finished(Train train) { }

    public void BacksIntoCircuit(Train train) { }
}
