using System.Collections.Concurrent;
using Stage.Device;

namespace Morningline.Country;

/// <summary>Has other threads build things, and puts up on this one what they have finished.</summary>
sealed class Workers
{
    /// <summary>For putting things up.</summary>
    const double SecondsAFrame = 0.002;

    const int WaitMilliseconds = 50;

    /// <summary>So that no core runs out of work while a scenario loads, when frames are rare.</summary>
    const int UrgentPiecesACore = 8;

    readonly ConcurrentQueue<Action> finished = [];
    readonly AutoResetEvent progress = new(false);
    int atWork;

    /// <summary>Whether anyone takes more work before the next frame. What is urgent every core builds; otherwise one does, and the others draw.</summary>
    public bool TakesMore(bool urgent) => atWork < (urgent ? UrgentPiecesACore * Environment.ProcessorCount : 1);

    /// <summary>Whether everything has been built and put up.</summary>
    public bool Done => atWork == 0;

    /// <param name="putUp">Gets nothing if it could not be built.</param>
    public void Build<T>(Func<T> build, Action<T?> putUp) where T : class
    {
        atWork++;
        Task.Run(() =>
        {
            T? built = null;
            try
            {
                built = build();
            }
            catch (Exception fault)
            {
                Log.Error($"A part of the landscape is missing: {fault}");
            }
            finished.Enqueue(() => putUp(built));
            progress.Set();
        });
    }

    /// <summary>Gives the others a moment to finish something, unless they have.</summary>
    public void Wait()
    {
        if (finished.IsEmpty)
            progress.WaitOne(WaitMilliseconds);
    }

    public void PutUp()
    {
        double end = Clock.Now + SecondsAFrame;
        while (Clock.Now < end && finished.TryDequeue(out Action? putUp))
        {
            atWork--;
            putUp();
        }
    }
}
