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
    /// <summary>So long the doors stay open where nobody has to wait for the timetable, in seconds.</summary>
    const float Stay = 15;

    /// <summary>The distance between two rail joints, in metres.</summary>
    const double Rail = 25;

    /// <summary>How fast a train gathers speed, in km/h/s.</summary>
    const float Gain = 2.5f;

    /// <summary>In km/h; and how far around a speed one still remembers how loud it was.</summary>
    const int Fastest = 100, Around = 8;

    /// <summary>In km/h.</summary>
    static readonly float[] speeds = [20, 50, 85];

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
        ride.ToTheEnd(Frame);
        ride.Pass(Stay, Frame);
        Vector2[] sound = recording.Stop().Sound;
        (double height, double frequency) = Ear.Whistle(sound);
        Console.WriteLine(
            $"{Path.GetFileNameWithoutExtension(file)}: {Ear.Loudness(sound):0.0} LUFS, peak {20 * Math.Log10(recording.Peak):0.0} dB, longest silence {recording.LongestSilence:0.0} s, "
            + $"swing below 20 Hz {Ear.Swing(sound):0.000}, strongest tone {height:0} dB at {frequency:0} Hz");
        Console.WriteLine($"  in power:  {string.Join(", ", speeds.Select(speed => Level(speed, Around(speed))))}");

        void Frame()
        {
            world.Trains.FrameUpdate();
            recording.Frame(awaited: true);
            powered.Add(ride.Train.fm.headForm.motor.current > 0 ? ride.Train.physics.velocity : 0);
        }

        // The second in which the motors bring the train nearest to a speed.
        Vector2[] Around(float speed)
        {
            int start = powered.IndexOf(powered.MinBy(v => Math.Abs(v - speed))) * (sound.Length / powered.Count) - Clip.StandardRate / 2;
            return sound[start..(start + Clip.StandardRate)];
        }
    }

    static void PrintRolling(LoadedGame world, Train train, string file)
    {
        Vector2[][] rolling = [.. speeds.Select(speed => Roll(speed))];
        double knocks = Ear.Knocks(rolling[^1], Rail / (speeds[^1] / 3.6));
        TrainSound horn = ((CockpitTB)train.fm.Cockpit).sounds.KTHorn;
        double above = Ear.Level(Roll(speeds[^1], horn)) - Ear.Level(rolling[^1]);
        Console.WriteLine($"  rolling:   {string.Join(", ", speeds.Zip(rolling, Level))}; rail joints {knocks:0.0} dB and the horn {above:0} dB above that");

        Vector2[] Roll(float speed, TrainSound? horn = null)
        {
            train.physics.velocity = speed;
            Recording recording = new(file);
            for (float time = 0; time < 10; time += Clock.Step)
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
            (double depth, int speed) = Hole(Sweep(set, power, file)[1..]);
            Console.WriteLine($"  motors in {(power ? "power" : "braking")}: {depth:0.0} dB softer at {speed + 1} km/h than just before and after");
        }
    }

    /// <summary>How loud the motors are at each km/h while the train gathers speed, or loses it.</summary>
    static double[] Sweep(Formation set, bool power, string file)
    {
        TrainSounds motors = set.model.series.MotorSounds(set.transform);
        float current = set.model.train.perform.CutoffCurtP[0];
        Recording recording = new(file);
        for (float gained = Gain * Clock.Step; gained < Fastest; gained += Gain * Clock.Step)
        {
            TimeManager.FixedStep(Clock.Step);
            motors.UpdateSuper(power ? current : -current, power ? gained : Fastest - gained);
            recording.Frame(awaited: true);
        }
        motors.Reset();
        Vector2[] sound = recording.Stop().Sound;
        double[] levels = [.. sound.Chunk(sound.Length / Fastest).Select(part => Ear.Level(part))];
        return power ? levels : [.. levels.Reverse()];
    }

    /// <summary>Where a level lies deepest below what is around it.</summary>
    static (double Depth, int At) Hole(double[] levels) =>
        Enumerable.Range(Around, levels.Length - 2 * Around)
            .Max(at => (Math.Min(levels[(at - Around)..at].Max(), levels[(at + 1)..(at + Around)].Max()) - levels[at], at));

    static string Level(float speed, Vector2[] sound) => $"{Ear.Level(sound):0.0} dB(A) at {speed} km/h";
}
