namespace Stage.Device;

/// <summary>Where seconds come from: the wall, or a test that turns the hands itself.</summary>
public abstract class TimeSource
{
    /// <summary>Seconds since the source began.</summary>
    public abstract double Now { get; }

    /// <summary>Returns at that time, or earlier when <paramref name="woken"/> is set.</summary>
    public abstract void WaitUntil(double time, ManualResetEventSlim woken);
}

/// <summary>Real time.</summary>
public sealed class WallTime : TimeSource
{
    readonly long start = System.Diagnostics.Stopwatch.GetTimestamp();

    public override double Now => System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalSeconds;

    public override void WaitUntil(double time, ManualResetEventSlim woken)
    {
        double wait = time - Now;
        if (wait > 0)
            woken.Wait(TimeSpan.FromSeconds(wait));
    }
}

/// <summary>Time that passes only by being waited for.</summary>
public sealed class ManualTime : TimeSource
{
    double now;

    public override double Now => now;

    public override void WaitUntil(double time, ManualResetEventSlim woken) => now = Math.Max(now, time);
}

/// <summary>The seconds of frames and steps, in real time and in the game's scaled time.</summary>
public static class Clock
{
    public const float StepSeconds = 1 / 60f;

    const double ExactStepSeconds = 1 / 60.0;

    static TimeSource source = new WallTime();
    static double frameStart;
    static double stepsDue;

    /// <summary>Real seconds since the game started.</summary>
    public static double Now => source.Now;

    /// <summary>Scaled seconds since the game started, as of this frame.</summary>
    public static double Time { get; private set; }

    /// <summary>Scaled seconds since the frame before.</summary>
    public static float Delta { get; private set; }

    /// <summary>Real seconds since the frame before.</summary>
    public static float RealDelta { get; private set; }

    /// <summary>How fast the game's time runs; 0 stops fixed steps, scaled waits and tweens.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>How many frames are drawn a second at the most.</summary>
    public static int FrameRate { get; set; } = 60;

    public static long Frames { get; private set; }

    /// <summary>How much of a step has passed since the last one that was run, 0 to 1. Who draws what moves by steps so far on its way from one to the next lets it move evenly, however long frames last.</summary>
    public static float StepShare => (float)Math.Clamp(stepsDue, 0, 1);

    internal static double NextFrame => frameStart + 1.0 / FrameRate;

    internal static void WaitUntil(double time, ManualResetEventSlim woken) => source.WaitUntil(time, woken);

    /// <summary>The first frame is due at once, and what went before it doesn't count as a frame's time.</summary>
    internal static void Start() => frameStart = source.Now - 1.0 / FrameRate;

    internal static void BeginFrame()
    {
        double now = source.Now;
        double passed = now - frameStart;
        frameStart = now;
        RealDelta = (float)passed;
        Delta = RealDelta * Scale;
        Time += passed * Scale;
        stepsDue += passed * Scale / ExactStepSeconds;
        Frames++;
    }

    internal static bool TakeStep()
    {
        // A frame that lasts exactly one step must not miss it by a rounding error.
        if (stepsDue < 1 - 1e-6 || Scale == 0)
            return false;
        stepsDue--;
        return true;
    }

    internal static void DropLateSteps() => stepsDue = Math.Min(stepsDue, 1);

    internal static void Reset(TimeSource time)
    {
        source = time;
        frameStart = time.Now;
        stepsDue = 0;
        Time = 0;
        Scale = 1;
        FrameRate = 60;
        Frames = 0;
    }
}
