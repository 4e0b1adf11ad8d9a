using System.Collections;
using Stage.Device;
using Stage.Scene;

namespace Stage.Motion;

/// <summary>A routine waits this many scaled seconds, at least until the next frame. One object may serve many waits.</summary>
public sealed record WaitSeconds(float Seconds);

/// <summary>A running routine: a body that the main thread resumes after each wait that it yields.</summary>
public sealed class Routine
{
    internal Routine(Component host, IEnumerator body) => (Host, Body) = (host, body);

    public bool Finished { get; internal set; }

    internal Component Host { get; }

    internal IEnumerator Body { get; }

    internal double Due { get; set; }

    /// <summary>The frame in which it last ran; it never runs twice in one.</summary>
    internal long Frame { get; set; }

    internal Routine? Awaited { get; set; }
}

/// <summary>Runs the routines. A body yields null to wait for a frame, <see cref="WaitSeconds"/>, or another <see cref="Routine"/>.</summary>
public static class Routines
{
    static readonly List<Routine> running = [];

    /// <summary>Starts a routine; its first part, up to its first wait, runs at once.</summary>
    public static Routine Start(Component host, IEnumerator body)
    {
        Routine routine = new(host, body);
        if (Advance(routine))
            running.Add(routine);
        return routine;
    }

    public static void Stop(Routine? routine)
    {
        if (routine is not null)
            routine.Finished = true;
    }

    /// <summary>Stops the routine that runs this body.</summary>
    public static void Stop(IEnumerator body) => Stop(running.Find(routine => routine.Body == body));

    public static void StopAll(Component host)
    {
        foreach (Routine routine in running)
            if (routine.Host == host)
                routine.Finished = true;
    }

    internal static void Frame()
    {
        int end = running.Count;
        for (int i = 0; i < end; i++)
        {
            Routine routine = running[i];
            if (!routine.Finished && !routine.Host.Object.Destroyed && IsDue(routine))
                Advance(routine);
        }
        running.RemoveAll(static routine => routine.Finished || routine.Host.Object.Destroyed);
    }

    internal static void Clear() => running.Clear();

    static bool IsDue(Routine routine) =>
        routine.Frame < Clock.Frames && (routine.Awaited is { } awaited ? awaited.Finished : Clock.Time >= routine.Due);

    /// <summary>Runs a routine up to its next wait; false when it has ended.</summary>
    static bool Advance(Routine routine)
    {
        routine.Frame = Clock.Frames;
        try
        {
            if (!routine.Body.MoveNext())
            {
                routine.Finished = true;
                return false;
            }
        }
        catch (Exception fault)
        {
            Log.Error($"A routine of {routine.Host}: {fault}");
            routine.Finished = true;
            return false;
        }
        routine.Awaited = routine.Body.Current as Routine;
        routine.Due = routine.Body.Current is WaitSeconds wait ? Clock.Time + wait.Seconds : 0;
        return true;
    }
}
