using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Loads templates by address, and keeps those that are asked for by name.</summary>
public sealed class LPrefab
{
    readonly Dictionary<string, SceneObject?> list = [];

    /// <summary>The template of that name; null when there is none. Asked for again before it has come, it is loaded again.</summary>
    public async Task<SceneObject?> Prefab(string name)
    {
        if (list.TryGetValue(name, out SceneObject? kept) && kept is { Destroyed: false })
            return kept;
        return list[name] = await Templates.Load(new(name));
    }

    /// <summary>The T on the template of that name; null when it has none.</summary>
    public async Task<T?> Prefab<T>(string name) where T : class => (await Prefab(name))?.Get<T>();

    /// <summary>The T on the template at an address, which isn't kept.</summary>
    public async Task<T?> Prefab<T>(Address reference) where T : class => (await Templates.Load(reference))?.Get<T>();

    /// <summary>The T on a new copy of the template at an address.</summary>
    public async Task<T?> Instantiate<T>(Address reference, Vector3 pos, Quaternion rot) where T : class
    {
        SceneObject? copy = (await Templates.Load(reference))?.Copy();
        copy?.Transform.Place(pos, rot);
        return copy?.Get<T>();
    }

    public void Clear() => list.Clear();

    public override string ToString() => $"{list.Count} : Prefab Cash Count, {string.Join(", ", list)}";
}
