using System.Collections;
using Stage.Device;
using Stage.Scene;

namespace Stage.Motion;

/// <summary>A coroutine waits this many scaled seconds, at least until the next frame. One object may serve many waits.</summary>
public sealed record WaitSeconds(float Seconds);

/// <summary>A running coroutine: a body that the main thread resumes after each wait that it yields.</summary>
public sealed class Coroutine
{
    internal Coroutine(Component host, IEnumerator body) => (Host, Body) = (host, body);

    public bool Finished { get; internal set; }

    internal Component Host { get; }

    internal IEnumerator Body { get; }

    internal double Due { get; set; }

    /// <summary>It never runs twice in one frame.</summary>
    internal long LastFrame { get; set; }

    internal Coroutine? Awaited { get; set; }
}

/// <summary>Runs the coroutines. A body yields null to wait for a frame, <see cref="WaitSeconds"/>, or another <see cref="Coroutine"/>.</summary>
public static class Coroutines
{
    static readonly List<Coroutine> running = [];

    /// <summary>Starts a coroutine, which ends with its host's object; its first part, up to its first wait, runs at once.</summary>
    public static Coroutine Start(Component host, IEnumerator body)
    {
        Coroutine coroutine = new(host, body);
        // It is among them already while its first part runs, which may stop it.
        running.Add(coroutine);
        Advance(coroutine);
        return coroutine;
    }

    public static void Stop(Coroutine? coroutine)
    {
        if (coroutine is not null)
            coroutine.Finished = true;
    }

    /// <summary>Stops the coroutine that runs this body.</summary>
    public static void Stop(IEnumerator body) => Stop(running.Find(coroutine => coroutine.Body == body));

    public static void StopAll(Component host)
    {
        foreach (Coroutine coroutine in running)
            if (coroutine.Host == host)
                coroutine.Finished = true;
    }

    internal static void ResumeDue()
    {
        int end = running.Count;
        for (int i = 0; i < end; i++)
        {
            Coroutine coroutine = running[i];
            coroutine.Finished |= coroutine.Host.Object.Destroyed;
            if (!coroutine.Finished && IsDue(coroutine))
                Advance(coroutine);
        }
        running.RemoveAll(static coroutine => coroutine.Finished);
    }

    internal static void Clear() => running.Clear();

    static bool IsDue(Coroutine coroutine) =>
        coroutine.LastFrame < Clock.Frames && (coroutine.Awaited is { } awaited ? awaited.Finished : Clock.Time >= coroutine.Due);

    /// <summary>Runs a coroutine up to its next wait, or to its end.</summary>
    static void Advance(Coroutine coroutine)
    {
        coroutine.LastFrame = Clock.Frames;
        try
        {
            if (!coroutine.Body.MoveNext())
            {
                coroutine.Finished = true;
                return;
            }
        }
        catch (Exception fault)
        {
            Log.Error($"A coroutine of {coroutine.Host}: {fault}");
            coroutine.Finished = true;
            return;
        }
        coroutine.Awaited = coroutine.Body.Current as Coroutine;
        coroutine.Due = coroutine.Body.Current is WaitSeconds wait ? Clock.Time + wait.Seconds : 0;
    }
}
