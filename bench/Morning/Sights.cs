using System.Diagnostics;
using Stage;
using Stage.Device;
using Stage.Drawing;

namespace Morning;

/// <summary>Takes a picture along a track each stretch, and says how long its frames take.</summary>
static class Sights
{
    const string Usage = "bench/run sights FOLDER TRACK FROM TO STEP " + Lookout.Usage;

    const int FramesToMeasure = 20;

    public static void Print(string[] args)
    {
        if (args is not [string folder, string track, string from, string to, string step, .. string[] options])
        {
            Console.Error.WriteLine(Usage);
            return;
        }
        Directory.CreateDirectory(folder);
        using Window window = new("Morningline");
        Lookout lookout = new(track, Lookout.Parse(from), options);
        Loop.Screen = window;
        for (double pos = Lookout.Parse(from); pos <= Lookout.Parse(to); pos += Lookout.Parse(step))
        {
            lookout.GoTo(pos);
            lookout.Settle();
            lookout.Frame();
            string file = Path.Combine(folder, $"{track}-{pos:00000}.png");
            window.Capture(file);
            (double whole, double cores) = Milliseconds(lookout);
            Console.WriteLine($"{file}: {whole:0.0} ms a frame, {cores:0.0} ms of all cores together");
        }
        Loop.Screen = null;
    }

    /// <summary>What a frame takes, without waiting for the next one's time, and how long it keeps the cores busy: a machine with other work to do changes that less.</summary>
    static (double Whole, double Cores) Milliseconds(Lookout lookout)
    {
        Clock.FrameRate = int.MaxValue;
        TimeSpan busy = Environment.CpuUsage.TotalTime;
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < FramesToMeasure; i++)
            lookout.Frame();
        Clock.FrameRate = 60;
        return (Stopwatch.GetElapsedTime(start).TotalMilliseconds / FramesToMeasure, (Environment.CpuUsage.TotalTime - busy).TotalMilliseconds / FramesToMeasure);
    }
}
