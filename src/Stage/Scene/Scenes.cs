using Stage.Device;

namespace Stage.Scene;

/// <summary>The objects at the root of the scene, and the scenes that can replace them.</summary>
public static class Scenes
{
    static readonly List<SceneObject> roots = [];
    static readonly HashSet<SceneObject> kept = [];
    static readonly Dictionary<string, Action> layouts = [];

    public static IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>Of the scene on stage; empty before the first one.</summary>
    public static string ActiveAddress { get; private set; } = "";

    /// <summary>Makes a scene known under an address; the function creates its root objects.</summary>
    public static void Register(string address, Action layout) => layouts[address] = layout;

    /// <summary>Replaces what is on stage by the scene at an address; true once its objects exist and are awake.</summary>
    public static async Task<bool> Load(string address)
    {
        await MainThread.NextTurn();
        if (!layouts.TryGetValue(address, out Action? layout))
        {
            Log.Error($"No scene is registered at {address}.");
            return false;
        }
        foreach (SceneObject root in roots.ToArray())
            if (!kept.Contains(root))
                root.Destroy();
        ActiveAddress = address;
        using (Layouts.Open())
            layout();
        return true;
    }

    /// <summary>Lets a root object outlive the scene that it was made in.</summary>
    public static void Keep(SceneObject root) => kept.Add(root);

    /// <summary>The first active object of that name, in the order of the tree.</summary>
    public static SceneObject? Find(string name) => Find(roots, name);

    /// <summary>Every component of a kind on the active objects of the scene.</summary>
    public static IEnumerable<T> All<T>() where T : class =>
        roots.Where(root => root.Active).SelectMany(root => root.GetDownwards<T>());

    internal static void AddRoot(SceneObject root)
    {
        root.IsSceneRoot = true;
        roots.Add(root);
    }

    internal static void RemoveRoot(SceneObject root)
    {
        root.IsSceneRoot = false;
        roots.Remove(root);
        kept.Remove(root);
    }

    /// <summary>Empties the stage, and forgets the scenes that could stand on it.</summary>
    internal static void Clear()
    {
        layouts.Clear();
        ActiveAddress = "";
        while (roots.Count > 0)
            roots[^1].Destroy();
    }

    static SceneObject? Find(IReadOnlyList<SceneObject> among, string name)
    {
        foreach (SceneObject candidate in among)
        {
            if (!candidate.Active)
                continue;
            if (candidate.Name == name)
                return candidate;
            if (Find(candidate.Children, name) is { } below)
                return below;
        }
        return null;
    }
}
