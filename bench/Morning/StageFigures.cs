using System.Diagnostics;
using Morningline.Sets;
using Stage;
using Stage.Device;
using Stage.Drawing;
using Stage.Scene;
using Stage.Ui;

namespace Morning;

/// <summary>What the scene layer costs, and how soon the game is there.</summary>
static class StageFigures
{
    sealed class Counter : Component
    {
        int frames;

        protected internal override void Update() => frames++;
    }

    public static void Print()
    {
        Console.WriteLine($"first-frame-ms: {UntilItQuits("--until-frame"):0}");
        Console.WriteLine($"menu-ms: {UntilItQuits("--until-menu"):0}");
        MainThread.Claim();
        Console.WriteLine($"ms-per-frame-of-10000-objects: {CrowdedFrame(10_000):0.000}");
        Console.WriteLine($"bytes-per-frame-of-boot: {BootFrame():0.##}");
        StartFigures.Print();
    }

    /// <summary>From the start of the game's process to the picture after which it is to quit: the middle one of several starts.</summary>
    static double UntilItQuits(string option)
    {
        double[] starts = new double[5];
        for (int i = 0; i < starts.Length; i++)
        {
            long start = Stopwatch.GetTimestamp();
            using Process game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [Path.Combine(AppContext.BaseDirectory, "Morningline.dll"), option])
            {
                RedirectStandardOutput = true,
            })!;
            game.StandardOutput.ReadLine();
            starts[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            game.WaitForExit();
        }
        Array.Sort(starts);
        return starts[starts.Length / 2];
    }

    static double CrowdedFrame(int objects)
    {
        const int frames = 1000;
        Clock.FrameRate = int.MaxValue;
        SceneObject idlers = new("Idlers");
        for (int i = 0; i < objects; i++)
            new SceneObject("One of many", idlers).Add<Counter>();
        RunFrames(frames);
        long start = Stopwatch.GetTimestamp();
        RunFrames(frames);
        double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        idlers.Destroy();
        return time / frames;
    }

    static double BootFrame()
    {
        const int frames = 180;
        Clock.FrameRate = 60;
        Loop.Screen = new Window("Morningline");
        SceneObject.Build("Boot", BootScene.Lay, transform: UiRect.New);
        RunFrames(frames);
        long start = GC.GetAllocatedBytesForCurrentThread();
        RunFrames(frames);
        return (GC.GetAllocatedBytesForCurrentThread() - start) / (double)frames;
    }

    static void RunFrames(int frames)
    {
        for (int i = 0; i < frames; i++)
            Loop.Frame();
    }
}
