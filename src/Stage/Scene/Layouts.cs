namespace Stage.Scene;

/// <summary>Holds back the awakening of components until the outermost layout function has returned.</summary>
static class Layouts
{
    static readonly List<Component> sleepers = [];
    static int openLayouts;

    /// <summary>Whether objects without a parent are made as templates, outside the scene.</summary>
    public static bool MakingTemplate { get; private set; }

    public static Layout Open(bool template = false) => new(template);

    public static void WakeWhenLaidOut(Component component)
    {
        if (openLayouts > 0)
            sleepers.Add(component);
        else
            component.Wake();
    }

    static void WakeSleepers()
    {
        Component[] waking = [.. sleepers];
        sleepers.Clear();
        foreach (Component component in waking)
            component.Wake();
    }

    public readonly ref struct Layout
    {
        readonly bool wasMakingTemplate;

        public Layout(bool template)
        {
            wasMakingTemplate = MakingTemplate;
            MakingTemplate |= template;
            openLayouts++;
        }

        public void Dispose()
        {
            MakingTemplate = wasMakingTemplate;
            if (--openLayouts == 0)
                WakeSleepers();
        }
    }
}
