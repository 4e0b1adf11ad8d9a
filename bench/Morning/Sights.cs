using System.Diagnostics;
using Stage;
using Stage.Device;
using Stage.Drawing;

namespace Morning;

/// <summary>Takes a picture along a track each stretch, or of each place in a list, and says how long its frames take.</summary>
static class Sights
{
    const string Usage = $"""
        bench/run sights FOLDER TRACK FROM TO STEP {Lookout.Usage}
        bench/run sights FOLDER FILE [--at 7:30] [--trains]
        Each line of the file has a name, a track, a metre on it, and how one looks from there.
        """;

    const int FramesToMeasure = 20;

    public static void Print(string[] args)
    {
        List<(string Name, string Track, double Pos, string[] View)> places = [];
        string[] options;
        if (args is [string folder, string file, ..] && File.Exists(file))
        {
            options = args[2..];
            places.AddRange(from line in File.ReadLines(file)
                            let words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries)
                            where words.Length > 2
                            select (words[0], words[1], Lookout.Parse(words[2]), words[3..]));
        }
        else if (args is [_, string track, string from, string to, string step, ..])
        {
            (folder, options) = (args[0], args[5..]);
            for (double pos = Lookout.Parse(from); pos <= Lookout.Parse(to); pos += Lookout.Parse(step))
                places.Add(($"{track}-{pos:00000}", track, pos, options));
        }
        else
        {
            Console.Error.WriteLine(Usage);
            return;
        }
        Directory.CreateDirectory(folder);
        using Window window = new("Morningline");
        Lookout lookout = new(places[0].Track, places[0].Pos, options);
        Loop.Screen = window;
        foreach ((string name, string track, double pos, string[] view) in places)
        {
            lookout.LookAlong(track, view);
            lookout.GoTo(pos);
            lookout.Settle();
            // Only now it is known how high everything there is.
            lookout.GoTo(pos);
            lookout.Frame();
            string picture = Path.Combine(folder, $"{name}.png");
            window.Capture(picture);
            (double whole, double cores) = Milliseconds(lookout);
            Console.WriteLine($"{picture}: {whole:0.0} ms a frame, {cores:0.0} ms of all cores together");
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
