namespace Morningline.Zorvel;

/// <summary>A state, and at most one change of it that takes effect when the game clock reaches its time.</summary>
public sealed class PhaseRequest<T>(T Def)
{
    const float Never = float.MaxValue;

    T now = Def;

    /// <summary>The state in force. Setting it leaves the time of a pending change as it is.</summary>
    public T Now
    {
        get => now;
        set => now = next = value;
    }

    /// <summary>The state to come; the one in force when no change is pending.</summary>
    public T next { get; private set; } = Def;

    public float time { get; private set; }

    /// <summary>Whether a change is still pending, so that a state machine has nothing to do yet. Reading it applies a change that is due.</summary>
    public bool ShouldReturn
    {
        get
        {
            if (time > TimeManager.Now)
                return true;
            now = next;
            return false;
        }
    }

    /// <summary>Asks for a change after some seconds, or never when they are negative. Asking again for the same one doesn't postpone it.</summary>
    public void Request(float delay, T next)
    {
        if (!EqualityComparer<T>.Default.Equals(next, this.next))
        {
            time = TimeManager.Now + delay;
            this.next = next;
        }
        if (delay < 0)
            time = Never;
    }

    /// <summary>Changes the state at once.</summary>
    public void Request(T next)
    {
        time = 0;
        Now = next;
    }

    /// <summary>Whether the clock has reached a time. Whatever was pending becomes due.</summary>
    public bool WaitUntil(float time)
    {
        this.time = 0;
        return time <= TimeManager.Now;
    }

    public override string ToString() => $"{now} → {next}";
}
