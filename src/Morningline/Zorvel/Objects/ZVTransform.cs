using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Makes, finds and empties the objects that hold others.</summary>
public static class ZVTransform
{
    public static Transform Create(string name, Transform? parent) => Create(name, Vector3.Zero, parent);

    /// <summary>An object at a place under its parent, not turned in the world.</summary>
    public static Transform Create(string name, Vector3 localPos, Transform? parent)
    {
        Transform created = new SceneObject(name, parent?.Object).Transform;
        created.Rotation = Quaternion.Identity;
        created.LocalPosition = localPos;
        return created;
    }

    /// <summary>The active object of that name, wherever it is in the scene; a new one under the parent when there is none.</summary>
    public static Transform FindOrCreate(string name, Transform? parent) => Scenes.Find(name)?.Transform ?? Create(name, parent);

    /// <summary>The object at a path under the parent, without its children; a new one when there is none.</summary>
    public static Transform ClearAndCreate(string name, Transform? parent)
    {
        SceneObject? found = parent is null ? Scenes.Find(name) : parent.Object.Find(name);
        if (found is null)
            return Create(name, parent);
        while (found.Children.Count > 0)
            found.Children[0].Destroy();
        return found.Transform;
    }

    /// <summary>A copy that has the same place under its parent as the original has under its own.</summary>
    public static Transform Instantiate(string name, Transform original, Transform? parent)
    {
        Transform copy = original.Object.Copy(parent?.Object, name).Transform;
        copy.LocalPosition = original.LocalPosition;
        return copy;
    }

    /// <summary>A copy named after the original and its own number under the parent, such as Light_3.</summary>
    public static Transform Instantiate(Transform original, Transform parent) =>
        Instantiate($"{original.Object.Name}_{parent.Object.Children.Count}", original, parent);
}
