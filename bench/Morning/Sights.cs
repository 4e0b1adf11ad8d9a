using System.Diagnostics;
using System.Globalization;
using Morningline.Game;
using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Device;
using Stage.Drawing;
using Stage.Scene;

namespace Morning;

/// <summary>Looks along a track from the height of a driver's eyes, with the morning's trains in their places: a picture each stretch, and how long its frames take.</summary>
static class Sights
{
    const string Usage = "bench/run sights FOLDER TRACK FROM TO STEP [--at 7:30] [--back] [--up METRES] [--right METRES] [--turn DEGREES] [--tilt DEGREES]";

    const double Eyes = 2.9;

    const int FramesToMeasure = 20;

    public static void Print(string[] args)
    {
        if (args is not [string folder, string name, string from, string to, string step, .. string[] options])
        {
            Console.Error.WriteLine(Usage);
            return;
        }
        Directory.CreateDirectory(folder);
        using Window window = new("Morningline");
        World world = World.Load(landscape: true);
        Track track = world.Track(name);
        PassHours(world, TimeSpan.Parse(Option(options, "--at") ?? "7:30", CultureInfo.InvariantCulture));
        Camera eye = Camera.Main!;
        eye.Object.Transform.Position = default;
        (double up, double right) = (Number(options, "--up"), Number(options, "--right"));
        for (double pos = Parse(from); pos <= Parse(to); pos += Parse(step))
        {
            ZLocInfo place = new LineTrailer(new(track, pos)).LI;
            ZPoint eyes = new(right, Eyes + up, 0);
            ZVCoordinateUtil.pointTransform(ref eyes, place);
            GeneralManager.LI = new(eyes, ZPoint.zero);
            place.ang.y += Number(options, "--turn") * Math.PI / 180;
            place.ang.x += Number(options, "--tilt") * Math.PI / 180;
            eye.Transform.Rotation = place.ToQt(options.Contains("--back"));
            Loop.Screen = null;
            do
                Frame(world);
            while (!world.LandscapeStands);
            Loop.Screen = window;
            Frame(world);
            string file = Path.Combine(folder, $"{name}-{pos:00000}.png");
            window.Capture(file);
            (double whole, double cores) = Milliseconds(world);
            Console.WriteLine($"{file}: {whole:0.0} ms a frame, {cores:0.0} ms of all cores together");
        }
        Loop.Screen = null;
    }

    static void PassHours(World world, TimeSpan time)
    {
        world.Game.BeginDay();
        while (TimeManager.Skip((float)time.TotalSeconds, 4.1f))
            world.Game.LightStep();
        FFManager.mode = FFManager.Mode.Single;
        world.Game.paused = false;
    }

    static void Frame(World world)
    {
        world.Game.FrameUpdate();
        Loop.Frame();
    }

    /// <summary>What a frame takes, without waiting for the next one's time, and how long it keeps the cores busy: a machine with other work to do changes that less.</summary>
    static (double Whole, double Cores) Milliseconds(World world)
    {
        Clock.FrameRate = int.MaxValue;
        TimeSpan busy = Environment.CpuUsage.TotalTime;
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < FramesToMeasure; i++)
            Frame(world);
        Clock.FrameRate = 60;
        return (Stopwatch.GetElapsedTime(start).TotalMilliseconds / FramesToMeasure, (Environment.CpuUsage.TotalTime - busy).TotalMilliseconds / FramesToMeasure);
    }

    static double Number(string[] options, string name) => Option(options, name) is { } text ? Parse(text) : 0;

    static double Parse(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    static string? Option(string[] options, string name) => Array.IndexOf(options, name) is >= 0 and var at && at + 1 < options.Length ? options[at + 1] : null;
}
