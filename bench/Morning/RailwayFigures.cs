using System.Diagnostics;
using Morningline.Game;
using Morningline.Railway;
using Morningline.Sets;
using Stage.Scene;

namespace Morning;

/// <summary>What the railway holds, what loading it costs, and how well its routes meet.</summary>
static class RailwayFigures
{
    const int Loads = 10;
    const int Steps = 10_000_000;

    public static void Print()
    {
        MainThread.Claim();
        MainScene.Register();
        LRailway railway = Load(out double first, out long allocated);
        double warm = double.MaxValue;
        for (int i = 0; i < Loads; i++)
        {
            railway = Load(out double time, out _);
            warm = Math.Min(warm, time);
        }
        Console.WriteLine($"lines: {railway.lineList.Count - railway.trackList.Count}");
        Console.WriteLine($"tracks: {railway.trackList.Count}");
        Console.WriteLine($"routes: {railway.routeList.Count}");
        Console.WriteLine($"circuits: {railway.circuitList.Count}");
        Console.WriteLine($"signals: {railway.circuitList.Sum(circuit => circuit.Signals.Count)}");
        Console.WriteLine($"turnouts: {railway.pointList.Length}");
        Console.WriteLine($"stations: {railway.lsm.list.Length}");
        Console.WriteLine($"route-controllers: {railway.lsm.rcList.Length}");
        Console.WriteLine($"first-load-ms: {first:0}");
        Console.WriteLine($"warm-load-ms: {warm:0}");
        Console.WriteLine($"allocated-MiB: {allocated / 1048576.0:0.0}");
        Console.WriteLine($"live-MiB: {LiveBytes(railway) / 1048576.0:0.0}");
        StepAlong(railway);
        foreach (Gap gap in Gap.All(railway.pointList).OrderByDescending(gap => gap.Sideways).Take(10))
            Console.WriteLine($"worst-gap: {gap.Turnout}, {gap.Sideways:0.000} m sideways, {gap.Lengthwise:0.000} m lengthwise, {gap.Height:0.000} m in height");
    }

    static LRailway Load(out double milliseconds, out long bytes)
    {
        LoadedGame.Wait(Scenes.Load("Main"));
        LBGeneralManager general = Scenes.Find("General")!.Get<LBGeneralManager>()!;
        GC.Collect();
        long before = GC.GetAllocatedBytesForCurrentThread();
        long start = Stopwatch.GetTimestamp();
        LRailway railway = new(general);
        milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        return railway;
    }

    static long LiveBytes(LRailway railway)
    {
        LRailway.LCRailway kept = new(railway);
        long live = GC.GetTotalMemory(forceFullCollection: true);
        GC.KeepAlive(kept);
        return live;
    }

    /// <summary>One end of a train, step by step along the longest track and back.</summary>
    static void StepAlong(LRailway railway)
    {
        foreach (Point turnout in railway.pointList)
            turnout.Reset();
        Track longest = railway.trackList.MaxBy(track => track.length)!;
        RouteTrailer4Head end = new(new(longest, 0), LineDir.FW);
        int there = (int)longest.length;
        long before = GC.GetAllocatedBytesForCurrentThread();
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < Steps; i++)
            end.RunSuper(i / there % 2 == 0 ? 1 : -1);
        Console.WriteLine($"ns-per-step: {Stopwatch.GetElapsedTime(start).TotalNanoseconds / Steps:0}");
        Console.WriteLine($"bytes-per-step: {(GC.GetAllocatedBytesForCurrentThread() - before) / Steps}");
    }
}
