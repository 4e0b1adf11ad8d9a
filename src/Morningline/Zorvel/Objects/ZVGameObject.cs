using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Makes objects for the sake of one component on them.</summary>
public static class ZVGameObject
{
    public static T Create<T>(string name, Transform? parent) where T : Component, new() =>
        new SceneObject(name, parent?.Object).Add<T>();

    /// <summary>Another object like the component's, at a place in the world: with its parts and children as they were laid out, without what has changed since.</summary>
    public static T Instantiate<T>(T original, string name, Vector3 pos, Quaternion rot, Transform? parent) where T : Component
    {
        SceneObject copy = original.Object.Copy(parent?.Object, name);
        copy.Transform.Place(pos, rot);
        return copy.Get<T>()!;
    }

    public static T Instantiate<T>(T original, string name, Transform? parent) where T : Component =>
        Instantiate(original, name, Vector3.Zero, Quaternion.Identity, parent);

    public static T Instantiate<T>(T original, Transform? parent) where T : Component =>
        Instantiate(original, original.Object.Name, parent);

    /// <summary>Replaces a component that belongs to a template by a copy that belongs to the scene.</summary>
    public static void TryLoadPrefab<T>(ref T? component, Transform? parent) where T : Component
    {
        if (component is { Object.InScene: false })
            component = Instantiate(component, parent);
    }

    /// <summary>The names from the root to the object, such as Root/Panel/Button.</summary>
    public static string GetHierarchyPath(Transform transform) => transform.Object.Path;
}
