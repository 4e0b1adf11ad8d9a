namespace Stage.Scene;

/// <summary>A component that can be found among all running ones of its kind, for who goes through them each frame.</summary>
public abstract class Tracked<T> : Component where T : Tracked<T>
{
    static readonly List<T> all = [];

    int index;

    /// <summary>Every running one, in no order.</summary>
    internal static IReadOnlyList<T> All => all;

    protected internal sealed override void OnRunning(bool running)
    {
        if (running)
        {
            index = all.Count;
            all.Add((T)this);
            return;
        }
        // The last one takes the free place: whole landscapes come and go.
        T last = all[^1];
        all[last.index = index] = last;
        all.RemoveAt(all.Count - 1);
    }
}
