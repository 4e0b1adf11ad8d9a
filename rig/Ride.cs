using System.Diagnostics;
using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Device;

namespace Rig;

/// <summary>A stretch of one track between two stop marks.</summary>
public sealed record Stretch(Track Track, LineDir Dir, Stop From, Stop To)
{
    /// <summary>The stretches from one passenger stop to the next on a track, as a train of so many cars stops.</summary>
    public static IEnumerable<Stretch> Along(LoadedGame world, Track track, LineDir dir, int cars)
    {
        Stop[] marks =
        [
            .. world.Railway.lsm.list
                .Select(station => station.stopList.FirstOrDefault(mark =>
                    mark.routePos.route.line == track && mark.door != Door.N && (int)mark.dir == (int)dir && mark.CarNum >= cars))
                .OfType<Stop>()
                .OrderBy(mark => TrackPos(mark) * (int)dir),
        ];
        return marks.Zip(marks.Skip(1), (from, to) => new Stretch(track, dir, from, to));
    }

    public static double TrackPos(Stop mark) => mark.routePos.route.begin + mark.routePos.pos;
}

/// <summary>One train driven by its automatic operation from a stop to the next.</summary>
public sealed class Ride
{
    const float LongestSeconds = 600;

    readonly LoadedGame world;
    readonly float start;

    /// <param name="clearBeyond">How many metres beyond the next stop the signals are clear.</param>
    public Ride(LoadedGame world, Stretch stretch, Formation set, double clearBeyond = 200)
    {
        this.world = world;
        TimeManager.Reset();
        world.OpenWay(stretch.Track, stretch.Dir, Stretch.TrackPos(stretch.To) + clearBeyond * (int)stretch.Dir);
        Train = new(world.Trains, Run(stretch), new(stretch.Track, Stretch.TrackPos(stretch.From)), stretch.Dir, [set]);
        foreach (Train before in world.Trains.trainList)
            before.SetPremire(false);
        world.Trains.trainList.Clear();
        world.Trains.trainList.Add(Train);
        Train.SetPremire(true);
        // Whoever drove the set last may have left it in manual operation.
        Train.ato.mode = ATO.Mode.Auto;
        stretch.Track.LoadSignal();
        while (Train.conductor.State != Conductor.RunState.Run)
            Step();
        Distance = Train.ato.stopOP.calcDist;
        start = TimeManager.Now;
    }

    public Train Train { get; }

    public double Distance { get; }

    public float Seconds => TimeManager.Now - start;

    public float TopSpeed { get; private set; }

    public float HardestBraking { get; private set; }

    /// <summary>How far from its mark the automatic stop first acted; null when it never did.</summary>
    public double? Intervention { get; private set; }

    /// <summary>Centimetres before the mark; negative beyond it.</summary>
    public double StopError { get; private set; }

    public double NanosecondsAStep { get; private set; }

    public double BytesAStep { get; private set; }

    /// <summary>Drives until the train stands at its next stop.</summary>
    public Ride ToTheEnd(Action? eachStep = null)
    {
        int steps = 0;
        long ticks = 0;
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        while (Train.conductor.State == Conductor.RunState.Run && Seconds < LongestSeconds)
        {
            long before = Stopwatch.GetTimestamp();
            Step();
            ticks += Stopwatch.GetTimestamp() - before;
            steps++;
            TopSpeed = Math.Max(TopSpeed, Train.physics.velocity);
            if (Train.physics.velocity > 0)
                HardestBraking = Math.Max(HardestBraking, -Train.physics.accel);
            if (Train.ato.ApplyATS)
                Intervention ??= Train.ato.stopOP.calcDist;
            eachStep?.Invoke();
        }
        BytesAStep = (GC.GetAllocatedBytesForCurrentThread() - bytes) / (double)steps;
        StopError = Train.ato.stopOP.calcDist * 100;
        NanosecondsAStep = ticks * 1e9 / Stopwatch.Frequency / steps;
        return this;
    }

    /// <summary>Lets so many seconds pass.</summary>
    public void Pass(float seconds, Action eachStep)
    {
        for (float end = TimeManager.Now + seconds; TimeManager.Now < end;)
        {
            eachStep();
            Step();
        }
    }

    void Step()
    {
        TimeManager.FixedStep(Clock.StepSeconds);
        world.Trains.FixedStep(Clock.StepSeconds);
    }

    Staff Run(Stretch stretch)
    {
        int[] routes = [.. stretch.Track.routeList.Select(route => world.Railway.routeList.FindIndex(row => row.Loaded == route))];
        if (stretch.Dir == LineDir.RV)
            Array.Reverse(routes);
        LStaff row = new(0, "1", "local", stretch.Dir, [], routes, [Call(stretch.From, StopState.DEP), Call(stretch.To, StopState.ARR)]);
        return new LLStaff([row], world.Stock.rl, world.Stock.typeList).list[0];
    }

    LStopInfo Call(Stop mark, StopState state) =>
        new(state, Array.IndexOf(world.Railway.lsm.list, mark.station), [Array.IndexOf(mark.station.stopList, mark)], -1, -1);
}
