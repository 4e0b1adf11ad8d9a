using Stage.Device;

namespace Stage.Scene;

/// <summary>The address of a template or a scene, as a layout names it.</summary>
public readonly record struct Address(string Name);

/// <summary>The one registry of what can be copied onto the stage, by address or by resource name, and of the texts that ship with the program.</summary>
public static class Templates
{
    static readonly Dictionary<string, (Action<SceneObject> Layout, Func<SceneObject, Transform?>? Transform)> layouts = [];
    static readonly Dictionary<string, SceneObject> templates = [];
    static readonly Dictionary<string, Func<string>> texts = [];

    public static void Register(string name, Action<SceneObject> layout, Func<SceneObject, Transform?>? transform = null)
    {
        layouts[name] = (layout, transform);
        templates.Remove(name);
    }

    public static void RegisterText(string name, Func<string> read) => texts[name] = read;

    public static bool Has(string name) => layouts.ContainsKey(name);

    /// <summary>The template of that name, an inactive object outside the scene; null, with a line in the log, when there is none.</summary>
    public static SceneObject? Find(string name)
    {
        if (templates.TryGetValue(name, out SceneObject? template))
            return template;
        if (!layouts.TryGetValue(name, out var entry))
        {
            Log.Error($"No template is registered as {name}.");
            return null;
        }
        using (Layouts.Open(template: true))
            return templates[name] = SceneObject.Build(name, entry.Layout, null, entry.Transform);
    }

    /// <summary>As <see cref="Find"/>, at the main thread's next turn.</summary>
    public static async Task<SceneObject?> Load(Address address)
    {
        await MainThread.NextTurn();
        return Find(address.Name);
    }

    /// <summary>The text of that name; null, with a line in the log, when there is none.</summary>
    public static string? Text(string name)
    {
        if (texts.TryGetValue(name, out Func<string>? read))
            return read();
        Log.Error($"No text is registered as {name}.");
        return null;
    }

    internal static void Clear()
    {
        layouts.Clear();
        templates.Clear();
        texts.Clear();
    }
}
