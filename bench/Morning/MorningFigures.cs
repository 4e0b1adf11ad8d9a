using System.Diagnostics;
using Morningline.Railway;
using Morningline.Zorvel;

namespace Morning;

/// <summary>The whole morning by itself, in steps of a second, until nothing has moved for ten minutes.</summary>
static class MorningFigures
{
    /// <param name="options">"--seed N" draws other lots, "--stuck" also names each run that has not finished, "--calls FILE" writes every arrival and departure, to be compared after a change.</param>
    public static void Print(string[] options)
    {
        if (options.Number("--seed") is { } seed)
            ListExtension.Lots = new(seed);
        LoadedGame world = LoadedGame.Load();
        world.Game.BeginDay();
        FFManager.mode = FFManager.Mode.Minute;
        Diary diary = new(world.Trains);
        PassedSignals signals = new(world.Trains);
        Clashes clashes = new(world.Trains);
        long updates = 0;
        long bytes = 0;
        int steps = 0;
        int mostTrains = 0;
        Stopwatch watch = new();
        while (TimeManager.Now - diary.LastMoved < Diary.JamSeconds)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            watch.Start();
            world.Game.CoarseStep(1);
            watch.Stop();
            bytes += GC.GetAllocatedBytesForCurrentThread() - before;
            steps++;
            updates += world.Trains.trainList.Count;
            mostTrains = Math.Max(mostTrains, world.Trains.trainList.Count);
            diary.NoteStep();
            signals.NoteStep();
            clashes.NoteStep();
        }
        if (options.Value("--calls") is { } path)
            File.WriteAllLines(path, [
                .. diary.Calls.Select(call => $"{call.Run} arrives at {call.Info.name}: {call.Time}"),
                .. diary.Departures.Select(call => $"{call.Run} leaves {call.Info.name}: {call.Time}"),
            ]);
        Staff[] runs = world.Stock.staffList;
        HashSet<Staff> finished = diary.Finished();
        float[] late = [.. diary.Calls.Where(call => call.Info.arr >= 0).Select(call => call.SecondsLate).Order()];
        Console.WriteLine($"runs: {runs.Length}");
        Console.WriteLine($"finished: {finished.Count}");
        Console.WriteLine($"stuck: {runs.Length - finished.Count}");
        Console.WriteLine($"late-50-s: {late[late.Length / 2]:0}");
        Console.WriteLine($"late-95-s: {late[late.Length * 95 / 100]:0}");
        Console.WriteLine($"late-max-s: {late[^1]:0}");
        PrintFaults("signals-passed", signals.Found);
        PrintFaults("clashes", clashes.Found);
        Console.WriteLine($"trains-at-once: {mostTrains}");
        Console.WriteLine($"train-updates-per-s: {updates / watch.Elapsed.TotalSeconds:0}");
        Console.WriteLine($"wall-s: {watch.Elapsed.TotalSeconds:0.00}");
        Console.WriteLine($"live-MiB: {GC.GetTotalMemory(forceFullCollection: true) / 1048576.0:0.0}");
        Console.WriteLine($"bytes-per-step: {bytes / steps}");
        if (options.Contains("--stuck"))
            foreach (Staff run in runs.Except(finished))
                Console.WriteLine($"{run.name}: {Obstacle.Of(run, world)}");
    }
    static void PrintFaults(string figure, List<string> faults)
    {
        Console.WriteLine($"{figure}: {faults.Count}");
        foreach (string fault in faults)
            Console.WriteLine($"  {fault}");
    }
}
