using Morningline.Trains;
using Morningline.Zorvel;

namespace Morning;

/// <summary>The morning on which every train is driven as the player's is, with motors, brakes and the automatic stop.</summary>
sealed class WatchedFigures(bool listsRings) : ITrainWatcher
{
    const float Patience = 600;

    /// <summary>Who hears the bell again so soon can't have made out what it said, in seconds.</summary>
    const float TooSoon = 2;

    /// <summary>The trains that the automatic stop brakes, and when each one's bell has last rung.</summary>
    readonly HashSet<Train> stopped = [];
    readonly Dictionary<Train, float> rang = [];
    int interventions;
    int rings;
    int hurried;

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
        while (TimeManager.Now < to && TimeManager.Now - diary.Moved < Patience)
        {
            if (TimeManager.Now >= from)
                foreach (Train train in world.Trains.trainList)
                    if (!train.isPremire)
                        train.SetPremire(true);
            world.Game.CoarseStep(1);
            diary.Look();
            signals.Look();
        }
        Console.WriteLine($"calls: {diary.Calls.Count}");
        Console.WriteLine($"interventions: {watcher.interventions}");
        Console.WriteLine($"signals-passed: {signals.List.Count}");
        foreach (string signal in signals.List)
            Console.WriteLine($"  {signal}");
        Console.WriteLine($"bell-rings: {watcher.rings}");
        Console.WriteLine($"bell-rings-within-{TooSoon}-s: {watcher.hurried}");
    }

    public void Ran(Train train, double ds)
    {
        if (!train.ato.ApplyATS)
            stopped.Remove(train);
        else if (stopped.Add(train))
        {
            interventions++;
            Console.WriteLine($"{Place(train)}: stopped by {Intervention.Cause(train.ato)}");
        }
    }

    public void Rings(Train train)
    {
        rings++;
        if (TimeManager.Now - rang.GetValueOrDefault(train) < TooSoon)
        {
            hurried++;
            if (listsRings)
                Console.WriteLine($"{Place(train)}: bell again, {train.ato.limInfo.LimRef?.Text}, {train.ato.limInfo}");
        }
        rang[train] = TimeManager.Now;
    }

    static string Place(Train train) =>
        $"{TimeManager.NowStr} {train.StaffName} with {train.physics.velocity:0} km/h on {train.routeTrailerWSect[0].circuit}, its way ends in {train.ato.atsOP.calcDist:0} m, its stop is in {train.ato.stopOP.calcDist:0} m";

    public void Follow(Train before, Train after) { }

    public void Held(Train train) { }

    public void Arrived(Train train) { }

    public void Closes(Train train) { }

    public void Departs(Train train) { }

    public void Finished(Train train) { }

    public void Prohibited(Train train) { }
}
