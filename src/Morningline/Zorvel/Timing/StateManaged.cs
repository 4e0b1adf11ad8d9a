namespace Morningline.Zorvel;

/// <summary>A state machine that rests while a change of its state is pending.</summary>
public abstract class StateManaged<T>(T def)
{
    public readonly PhaseRequest<T> pm = new(def);

    /// <summary>Called whenever the machine may advance.</summary>
    public virtual void RunSuper()
    {
        if (!pm.ShouldReturn)
            Run();
    }

    /// <summary>One step in the present state.</summary>
    protected abstract void Run();
}
