using Morningline.Railway;
using Morningline.Trains;

namespace Morning;

/// <summary>How a train of each series runs from one station to the next, driven by its automatic operation.</summary>
static class DriveFigures
{
    const int Yaenosato = 20;

    /// <summary>After these the runtime has compiled the steps for good.</summary>
    const int WarmUpRuns = 60;

    static readonly string[] series = ["KT1252", "KT22000", "KT50000", "KT8600", "KT9020"];

    static readonly (string Track, LineDir Dir)[] lines =
        [("奈良下", LineDir.FW), ("奈良上", LineDir.RV), ("大阪下", LineDir.FW), ("京都下", LineDir.FW), ("京都上", LineDir.RV)];

    /// <param name="options">"--csv FOLDER" also writes each tenth of a second of each run to a file there; "--all" drives every stretch of the main lines instead.</param>
    public static void Print(string[] options)
    {
        LoadedGame world = LoadedGame.Load();
        foreach (string name in series)
        {
            Formation set = world.Stock.formList.First(set => set.model.train.name == name && set.list.Length >= 4);
            if (options is ["--all"])
                PrintAll(world, set);
            else
                PrintOne(world, set, options is ["--csv", string folder] ? folder : null);
        }
    }

    static void PrintOne(LoadedGame world, Formation set, string? folder)
    {
        Stretch stretch = Stretch.Along(world, world.Track("奈良下"), LineDir.FW, set.list.Length).First(stretch => stretch.From.station == world.Railway.lsm.list[Yaenosato]);
        for (int i = 0; i < WarmUpRuns; i++)
            new Ride(world, stretch, set).ToTheEnd();
        Ride ride = new(world, stretch, set);
        if (folder is null)
            ride.ToTheEnd();
        else
            WriteSteps(ride, Path.Combine(folder, set.model.train.name + ".csv"));
        Console.WriteLine(
            $"{set.model.train.name}: {ride.Distance:0} m, {ride.Seconds:0} s, top speed {ride.TopSpeed:0.0} km/h, strongest braking {ride.HardestBraking:0.0} km/h/s, "
            + $"stop error {ride.StopError:0.0} cm, automatic stop {(ride.Intervention is null ? "never" : $"at {ride.Intervention:0.0} m")}, {ride.NanosecondsAStep:0} ns and {ride.BytesAStep:0.#} bytes a step");
    }

    static void PrintAll(LoadedGame world, Formation set)
    {
        Ride[] rides =
        [
            .. lines.SelectMany(line => Stretch.Along(world, world.Track(line.Track), line.Dir, set.list.Length))
                .Select(stretch => new Ride(world, stretch, set).ToTheEnd()),
        ];
        double[] errors = [.. rides.Select(ride => Math.Abs(ride.StopError)).Order()];
        Console.WriteLine(
            $"{set.model.train.name}: {rides.Length} stops, median error {errors[errors.Length / 2]:0.0} cm, 90 % within {errors[errors.Length * 9 / 10]:0} cm, "
            + $"automatic stop at {rides.Count(ride => ride.Intervention is not null)}");
    }

    static void WriteSteps(Ride ride, string file)
    {
        using StreamWriter csv = new(file);
        csv.WriteLine("time s,position m,speed km/h,notch,acceleration km/h/s,current,pressure");
        int step = 0;
        ride.ToTheEnd(() =>
        {
            if (step++ % 6 != 0)
                return;
            Train train = ride.Train;
            float pressure = train.fm.headForm.brake is KOBrake brake ? brake.pressure4Disp : 0;
            csv.WriteLine(FormattableString.Invariant(
                $"{ride.Seconds:0.0},{ride.Distance - train.ato.stopOP.calcDist:0.00},{train.physics.velocity:0.00},{train.ato.notch},{train.physics.accel:0.00},{train.fm.headForm.motor.current:0},{pressure:0}"));
        });
    }
}
