using System.Collections.Concurrent;
using Stage.Device;

namespace Stage.Scene;

/// <summary>The one thread of the game: whatever is awaited resumes here, as soon as it is due.</summary>
public sealed class MainThread : SynchronizationContext
{
    static readonly ConcurrentQueue<(SendOrPostCallback Act, object? State)> posted = new();
    static readonly PriorityQueue<TaskCompletionSource, (double Due, long Order)> delays = new();
    static readonly ManualResetEventSlim woken = new();
    static long order;

    /// <summary>Makes the calling thread the game's.</summary>
    public static void Claim() => SetSynchronizationContext(new MainThread());

    /// <summary>Resumes after so many real milliseconds, whatever the frame rate and the time scale.</summary>
    public static Task Delay(double milliseconds)
    {
        TaskCompletionSource delay = new();
        delays.Enqueue(delay, (Clock.Now + milliseconds / 1000, order++));
        return delay.Task;
    }

    /// <summary>Resumes once whatever runs now has returned to the loop.</summary>
    public static Task NextTurn() => Delay(0);

    public override void Post(SendOrPostCallback act, object? state)
    {
        posted.Enqueue((act, state));
        woken.Set();
    }

    public override void Send(SendOrPostCallback act, object? state) => Post(act, state);

    /// <summary>Resumes everything that falls due before that time, each in its turn, and then returns.</summary>
    internal static void RunUntil(double time)
    {
        while (true)
        {
            woken.Reset();
            while (posted.TryDequeue(out var work))
                Resume(work.Act, work.State);
            if (delays.TryPeek(out _, out var next) && next.Due <= Clock.Now)
            {
                delays.Dequeue().SetResult();
                if (Clock.Now >= time)
                    return;
                continue;
            }
            if (Clock.Now >= time)
                return;
            Clock.WaitUntil(delays.Count > 0 ? Math.Min(next.Due, time) : time, woken);
        }
    }

    /// <summary>A fault of something that nobody awaits ends here; it must not end the game.</summary>
    static void Resume(SendOrPostCallback act, object? state)
    {
        try
        {
            act(state);
        }
        catch (Exception fault)
        {
            Log.Error($"A task on the main thread: {fault}");
        }
    }

    internal static void Clear()
    {
        posted.Clear();
        delays.Clear();
    }
}
