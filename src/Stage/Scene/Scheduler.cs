using System.Reflection;
using Stage.Device;

namespace Stage.Scene;

/// <summary>The phases of the loop in which a component can be called.</summary>
[Flags]
enum Phases : byte
{
    None = 0,
    Start = 1,
    FixedUpdate = 2,
    Update = 4,
}

/// <summary>Knows which running components want which calls, and makes them.</summary>
static class Scheduler
{
    static readonly Dictionary<Type, Phases> wantedPhases = [];

    static readonly List<Component> newcomers = [];
    static readonly CallList fixedUpdates = new(Phases.FixedUpdate, component => component.FixedUpdate());
    static readonly CallList updates = new(Phases.Update, component => component.Update());

    public static void CallFixedUpdates()
    {
        StartNewcomers();
        fixedUpdates.CallAll();
    }

    public static void CallUpdates()
    {
        StartNewcomers();
        updates.CallAll();
    }

    public static void Join(Component component)
    {
        Phases wanted = WantedPhases(component.GetType());
        if ((wanted & Phases.Start) != 0 && !component.Started)
            newcomers.Add(component);
        if ((wanted & Phases.FixedUpdate) != 0)
            fixedUpdates.Join(component);
        if ((wanted & Phases.Update) != 0)
            updates.Join(component);
    }

    public static void Clear()
    {
        newcomers.Clear();
        fixedUpdates.Clear();
        updates.Clear();
    }

    static void StartNewcomers()
    {
        // By index: a start may bring further newcomers, which start at once as well.
        for (int i = 0; i < newcomers.Count; i++)
        {
            Component newcomer = newcomers[i];
            if (newcomer.Started || !newcomer.Running)
                continue;
            newcomer.Started = true;
            Guard.Run(newcomer, newcomer.Start);
        }
        newcomers.Clear();
    }

    /// <summary>What a type overrides is what it wants to be called for; ten thousand idle components cost nothing.</summary>
    static Phases WantedPhases(Type type)
    {
        if (wantedPhases.TryGetValue(type, out Phases wanted))
            return wanted;
        if (Overrides(type, nameof(Component.Start)))
            wanted |= Phases.Start;
        if (Overrides(type, nameof(Component.FixedUpdate)))
            wanted |= Phases.FixedUpdate;
        if (Overrides(type, nameof(Component.Update)))
            wanted |= Phases.Update;
        return wantedPhases[type] = wanted;
    }

    static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
}
