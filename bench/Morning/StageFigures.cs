using System.Diagnostics;
using Morningline.Sets;
using Stage.Device;
using Stage.Drawing;
using Stage.Motion;
using Stage.Scene;

namespace Morning;

/// <summary>What the scene layer costs, and how soon the game is there.</summary>
static class StageFigures
{
    const int Objects = 10_000;
    const int Seconds = 3;

    sealed class Counter : Component
    {
        int frames;

        protected override void Update() => frames++;
    }

    public static void Print()
    {
        Console.WriteLine($"ms from process start to the first drawn frame: {FirstFrame():0}");
        MainThread.Claim();
        Console.WriteLine($"ms a frame with {Objects} active objects: {CrowdedFrame():0.000}");
        Console.WriteLine($"bytes allocated by {Seconds} seconds of the boot screen: {BootScreen()}");
    }

    /// <summary>The middle one of several starts.</summary>
    static double FirstFrame()
    {
        double[] starts = new double[5];
        for (int i = 0; i < starts.Length; i++)
        {
            long start = Stopwatch.GetTimestamp();
            using Process game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [Path.Combine(AppContext.BaseDirectory, "Morningline.dll"), "--one-frame"])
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

    static double CrowdedFrame()
    {
        const int frames = 1000;
        Clock.FrameRate = int.MaxValue;
        SceneObject crowd = new("Crowd");
        for (int i = 0; i < Objects; i++)
            new SceneObject("One of many", crowd).Add<Counter>();
        Run(frames);
        long start = Stopwatch.GetTimestamp();
        Run(frames);
        double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        crowd.Destroy();
        return time / frames;
    }

    static long BootScreen()
    {
        Clock.FrameRate = 60;
        Loop.Screen = new Window("Morningline");
        SceneObject.Build("Boot", BootScene.Lay, ui: true);
        Run(Seconds * Clock.FrameRate);
        long start = GC.GetAllocatedBytesForCurrentThread();
        Run(Seconds * Clock.FrameRate);
        return GC.GetAllocatedBytesForCurrentThread() - start;
    }

    static void Run(int frames)
    {
        for (int i = 0; i < frames; i++)
            Loop.Frame();
    }
}
