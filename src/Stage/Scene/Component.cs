using Stage.Device;

namespace Stage.Scene;

/// <summary>Something that a scene object does; the loop calls it while it is enabled and its object is active.</summary>
public abstract class Component
{
    bool enabled = true;
    bool awake;

    internal Phases ListedIn;
    internal bool Started;

    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;

    /// <summary>Whether the component may act; its object must be active too.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            RefreshRunning();
        }
    }

    /// <summary>Whether the component acts now: awake, enabled, and its object active in the scene.</summary>
    public bool Running { get; private set; }

    /// <summary>Once, when every field that the layout sets is there, whether or not the object is active.</summary>
    protected internal virtual void Awake() { }

    /// <summary>Once, before the component's first step or frame.</summary>
    protected internal virtual void Start() { }

    protected internal virtual void Update() { }

    protected internal virtual void FixedUpdate() { }

    /// <summary>The component began to act or ceased to, by its own switch or with its object.</summary>
    protected internal virtual void OnRunning(bool running) { }

    protected internal virtual void OnDestroy() { }

    protected internal virtual void OnPause(bool paused) { }

    internal void Wake()
    {
        if (awake || Object.Destroyed || !Object.InScene)
            return;
        awake = true;
        Guard.Run(this, Awake);
        RefreshRunning();
    }

    internal void RefreshRunning()
    {
        bool running = awake && enabled && Object.ActiveInScene;
        if (running == Running)
            return;
        Running = running;
        if (running)
            Scheduler.Join(this);
        Guard.Run(this, running, static (component, running) => component.OnRunning(running));
    }

    internal void Destroy()
    {
        if (!awake)
            return;
        Enabled = false;
        Guard.Run(this, OnDestroy);
    }

    public override string ToString() => $"{Object?.Path} ({GetType().Name})";
}
