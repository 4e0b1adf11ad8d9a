using System.Reflection;
using Stage.Device;

namespace Stage.Scene;

/// <summary>The phases of the loop in which a component can be called.</summary>
[Flags]
enum Phases : byte
{
    None = 0,
    Start = 1,
    Step = 2,
    Frame = 4,
}

/// <summary>Knows which running components want which calls, and makes them.</summary>
static class Scheduler
{
    static readonly Dictionary<Type, Phases> wishes = [];

    static readonly List<Component> newcomers = [];
    static readonly CallList steps = new(Phases.Step, component => component.FixedUpdate());
    static readonly CallList frames = new(Phases.Frame, component => component.Update());

    public static void Step()
    {
        StartNewcomers();
        steps.CallAll();
    }

    public static void Frame()
    {
        StartNewcomers();
        frames.CallAll();
    }

    public static void Join(Component component)
    {
        Phases wanted = WishesOf(component.GetType());
        if ((wanted & Phases.Start) != 0 && !component.Started)
            newcomers.Add(component);
        if ((wanted & Phases.Step) != 0)
            steps.Join(component);
        if ((wanted & Phases.Frame) != 0)
            frames.Join(component);
    }

    public static void Clear()
    {
        newcomers.Clear();
        steps.Clear();
        frames.Clear();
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
    static Phases WishesOf(Type type)
    {
        if (wishes.TryGetValue(type, out Phases wanted))
            return wanted;
        if (Overrides(type, nameof(Component.Start)))
            wanted |= Phases.Start;
        if (Overrides(type, nameof(Component.FixedUpdate)))
            wanted |= Phases.Step;
        if (Overrides(type, nameof(Component.Update)))
            wanted |= Phases.Frame;
        return wishes[type] = wanted;
    }

    static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
}
