using Morningline.Game;
using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage;
using Stage.Device;
using Stage.Sound;

namespace Morning;

/// <summary>What a train of each series sounds like from one station to the next, in its cab.</summary>
static class SoundFigures
{
    /// <summary>Where nobody has to wait for the timetable.</summary>
    const float DoorsOpenSeconds = 15;

    const double RailLength = 25;
    const float GainKmhPerSecond = 2.5f;
    const int FastestKmh = 100;

    /// <summary>So far around a speed one still remembers how loud it was.</summary>
    const int AroundKmh = 8;

    static readonly float[] speedsKmh = [20, 50, 85];

    public static void Print(string[] options)
    {
        if (options is not [string folder])
        {
            Console.Error.WriteLine("bench/run sounds FOLDER");
            return;
        }
        Directory.CreateDirectory(folder);
        // On a clock of its own, the journey takes no longer than its computing.
        Loop.Reset();
        LoadedGame world = LoadedGame.Load();
        FFManager.mode = FFManager.Mode.Single;
        foreach (IGrouping<string, Formation> series in world.Stock.formList.Where(set => set.list.Length >= 4).GroupBy(set => set.model.train.name).OrderBy(series => series.Key))
        {
            Formation set = series.First();
            Ride ride = new(world, Stretch.Along(world, world.Track("奈良下"), LineDir.FW, set.list.Length).First(), set);
            PrintRide(world, ride, Path.Combine(folder, series.Key + ".wav"));
            PrintRolling(world, ride.Train, Path.Combine(folder, series.Key + " rolling.wav"));
            PrintMotors(set, Path.Combine(folder, series.Key + " motors.wav"));
        }
    }

    static void PrintRide(LoadedGame world, Ride ride, string file)
    {
        Recording recording = new(file);
        List<float> powered = [];
        ride.ToTheEnd(RecordFrame);
        ride.Pass(DoorsOpenSeconds, RecordFrame);
        Vector2[] sound = recording.Stop().Sound;
        (double height, double frequency) = Ear.Whistle(sound);
        Console.WriteLine(
            $"{Path.GetFileNameWithoutExtension(file)}: {Ear.Loudness(sound):0.0} LUFS, peak {20 * Math.Log10(recording.Peak):0.0} dB, longest silence {recording.LongestSilence:0.0} s, "
            + $"swing below 20 Hz {Ear.Swing(sound):0.000}, strongest tone {height:0} dB at {frequency:0} Hz");
        Console.WriteLine($"  in power:  {string.Join(", ", speedsKmh.Select(speed => Level(speed, SecondAround(speed))))}");

        void RecordFrame()
        {
            world.Trains.FrameUpdate();
            recording.Frame(awaited: true);
            powered.Add(ride.Train.fm.headForm.motor.current > 0 ? ride.Train.physics.velocity : 0);
        }

        // The second in which the motors bring the train nearest to a speed.
        Vector2[] SecondAround(float speed)
        {
            int start = powered.IndexOf(powered.MinBy(v => Math.Abs(v - speed))) * (sound.Length / powered.Count) - Clip.StandardRate / 2;
            return sound[start..(start + Clip.StandardRate)];
        }
    }

    static void PrintRolling(LoadedGame world, Train train, string file)
    {
        Vector2[][] rolling = [.. speedsKmh.Select(speed => Roll(speed))];
        double knocks = Ear.Knocks(rolling[^1], RailLength / (speedsKmh[^1] / 3.6));
        TrainSound horn = ((CockpitTB)train.fm.Cockpit).sounds.KTHorn;
        double above = Ear.Level(Roll(speedsKmh[^1], horn)) - Ear.Level(rolling[^1]);
        Console.WriteLine($"  rolling:   {string.Join(", ", speedsKmh.Zip(rolling, Level))}; rail joints {knocks:0.0} dB and the horn {above:0} dB above that");

        Vector2[] Roll(float speed, TrainSound? horn = null)
        {
            train.physics.velocity = speed;
            Recording recording = new(file);
            for (float time = 0; time < 10; time += Clock.StepSeconds)
            {
                world.Trains.FrameUpdate();
                horn?.Playing(true);
                horn?.Update();
                recording.Frame(awaited: true);
            }
            horn?.Update();
            train.fm.headForm.Silence();
            return recording.Stop().Sound;
        }
    }

    /// <summary>The motors alone, with one current at all speeds: they may get louder and softer, but must not fall silent in between.</summary>
    static void PrintMotors(Formation set, string file)
    {
        foreach (bool power in (bool[])[true, false])
        {
            // In the first moment, what sounded before dies away.
            (double depth, int speed) = DeepestHole(Sweep(set, power, file)[1..]);
            Console.WriteLine($"  motors in {(power ? "power" : "braking")}: {depth:0.0} dB softer at {speed + 1} km/h than just before and after");
        }
    }

    /// <summary>How loud the motors are at each km/h while the train gathers speed, or loses it.</summary>
    static double[] Sweep(Formation set, bool power, string file)
    {
        TrainSounds motors = set.model.series.MotorSounds(set.transform);
        float current = set.model.train.perform.CutoffCurtP[0];
        Recording recording = new(file);
        for (float gained = GainKmhPerSecond * Clock.StepSeconds; gained < FastestKmh; gained += GainKmhPerSecond * Clock.StepSeconds)
        {
            TimeManager.FixedStep(Clock.StepSeconds);
            motors.UpdateSuper(power ? current : -current, power ? gained : FastestKmh - gained);
            recording.Frame(awaited: true);
        }
        motors.Reset();
        Vector2[] sound = recording.Stop().Sound;
        double[] levels = [.. sound.Chunk(sound.Length / FastestKmh).Select(part => Ear.Level(part))];
        return power ? levels : [.. levels.Reverse()];
    }

    /// <summary>Where a level lies deepest below what is around it.</summary>
    static (double Depth, int At) DeepestHole(double[] levels) =>
        Enumerable.Range(AroundKmh, levels.Length - 2 * AroundKmh)
            .Max(at => (Math.Min(levels[(at - AroundKmh)..at].Max(), levels[(at + 1)..(at + AroundKmh)].Max()) - levels[at], at));

    static string Level(float speed, Vector2[] sound) => $"{Ear.Level(sound):0.0} dB(A) at {speed} km/h";
}
