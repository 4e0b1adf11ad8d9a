namespace Morningline.Zorvel;

/// <summary>Passes values on a fixed time after they were first asked for, as a long brake pipe does.</summary>
public sealed class DelayQueue<T>
{
    readonly List<Elem> list = [];

    /// <summary>The value in force.</summary>
    public T Current { get; set; } = default!;

    public void Reset(T current)
    {
        list.Clear();
        Current = current;
    }

    /// <summary>Takes the value asked for now, and lets at most one earlier value take effect.</summary>
    public void Run(in Elem elem)
    {
        T asked = list.Count > 0 ? list[^1].next : Current;
        if (!EqualityComparer<T>.Default.Equals(elem.next, asked))
            list.Add(elem);
        if (list.Count == 0 || list[0].time > TimeManager.Now)
            return;
        Current = list[0].next;
        list.RemoveAt(0);
    }

    /// <summary>A value asked for now, which may take effect after some seconds.</summary>
    public readonly struct Elem(T next, float delay)
    {
        public readonly T next = next;
        public readonly float time = TimeManager.Now + delay;
    }
}
