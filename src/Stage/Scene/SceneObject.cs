using System.Diagnostics.CodeAnalysis;

namespace Stage.Scene;

/// <summary>A named thing in the scene: its place in the tree, its transform, and the components that make it act.</summary>
public sealed class SceneObject
{
    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];
    readonly Action<SceneObject>? layout;
    bool active = true;

    /// <summary>An object under <paramref name="parent"/>, or at the root of the scene.</summary>
    /// <param name="transform">Makes its transform, unless the parent asks for one of its own kind.</param>
    public SceneObject(string name, SceneObject? parent = null, Func<SceneObject, Transform?>? transform = null)
        : this(name, parent, transform, null) { }

    SceneObject(string name, SceneObject? parent, Func<SceneObject, Transform?>? transform, Action<SceneObject>? layout)
    {
        Name = name;
        this.layout = layout;
        Transform = parent?.Transform.SameKindFor(this) ?? transform?.Invoke(this) ?? new Transform(this);
        Parent = parent;
        if (parent is not null)
        {
            Layer = parent.Layer;
            parent.children.Add(this);
        }
        else if (!Layouts.MakingTemplate)
        {
            Scenes.AddRoot(this);
        }
        RefreshActiveInScene();
    }

    public string Name { get; set; }

    public int Layer { get; set; }

    public Transform Transform { get; }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    public IReadOnlyList<Component> Components => components;

    /// <summary>The object's own switch; it acts only while all its ancestors are active too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            active = value;
            RefreshActiveInScene();
        }
    }

    public bool ActiveInScene { get; private set; }

    public bool Destroyed { get; private set; }

    /// <summary>Whether the object belongs to the scene; a template and all under it don't.</summary>
    public bool InScene => Root.IsSceneRoot;

    /// <summary>The names from the root to this object, each followed by "/" but the last.</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    internal bool IsSceneRoot { get; set; }

    SceneObject Root => Parent?.Root ?? this;

    /// <summary>An object laid out by a function, which it remembers: a copy is made by running it again.</summary>
    public static SceneObject Build(string name, Action<SceneObject> layout, SceneObject? parent = null, Func<SceneObject, Transform?>? transform = null)
    {
        using (Layouts.Open())
        {
            SceneObject built = new(name, parent, transform, layout);
            layout(built);
            return built;
        }
    }

    /// <summary>Another object like this one, made by the function that laid this one out.</summary>
    public SceneObject Copy(SceneObject? parent = null, string? name = null)
    {
        if (layout is null)
            throw new InvalidOperationException($"{Path} was not laid out by a function, so it can't be copied.");
        return Build(name ?? Name, layout, parent, Transform.SameKindFor);
    }

    /// <summary>A child laid out by a function of its own, so that it can be copied alone.</summary>
    public SceneObject Child(string name, Action<SceneObject> layout) => Build(name, layout, this);

    public T Add<T>() where T : Component, new()
    {
        T component = new() { Object = this };
        components.Add(component);
        Layouts.WakeWhenLaidOut(component);
        return component;
    }

    public T? Get<T>() where T : class
    {
        foreach (Component component in components)
            if (component is T wanted)
                return wanted;
        return null;
    }

    public bool Has<T>([NotNullWhen(true)] out T? component) where T : class => (component = Get<T>()) is not null;

    /// <summary>The nearest T on this object or an ancestor.</summary>
    public T? GetUpwards<T>() where T : class
    {
        for (SceneObject? at = this; at is not null; at = at.Parent)
            if (at.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>Every T on this object and below it, in the order of the tree; only active objects unless asked otherwise.</summary>
    public IEnumerable<T> GetDownwards<T>(bool inactiveToo = false) where T : class
    {
        foreach (Component component in components)
            if (component is T wanted)
                yield return wanted;
        foreach (SceneObject child in children)
            if (inactiveToo || child.active)
                foreach (T wanted in child.GetDownwards<T>(inactiveToo))
                    yield return wanted;
    }

    /// <summary>The object at a path of names below this one, each followed by "/" but the last.</summary>
    public SceneObject? Find(string path)
    {
        SceneObject? at = this;
        foreach (string name in path.Split('/'))
            at = at?.children.Find(child => child.Name == name);
        return at;
    }

    /// <summary>Hangs the object under another parent; it keeps its place in the world unless told to keep its place under the parent.</summary>
    public void MoveUnder(SceneObject? parent, bool keepPlace = true)
    {
        for (SceneObject? at = parent; at is not null; at = at.Parent)
            if (at == this)
                throw new InvalidOperationException($"{Path} can't hang under itself.");
        (Vector3 position, Quaternion rotation) = (Transform.Position, Transform.Rotation);
        Detach();
        Parent = parent;
        if (parent is null)
            Scenes.AddRoot(this);
        else
            parent.children.Add(this);
        if (keepPlace)
            Transform.Place(position, rotation);
        RefreshActiveInScene();
    }

    public void Destroy()
    {
        if (Destroyed)
            return;
        Destroyed = true;
        // Whoever is told of the end may add to the object, take from it, or destroy its parent.
        for (int i = children.Count - 1; i >= 0; i--)
            if (i < children.Count)
                children[i].Destroy();
        foreach (Component component in components.ToArray())
            component.Destroy();
        Detach();
        RefreshActiveInScene();
    }

    /// <summary>Takes one component off its object.</summary>
    public void Remove(Component component)
    {
        if (components.Remove(component))
            component.Destroy();
    }

    public override string ToString() => Name;

    void Detach()
    {
        if (Parent is null)
            Scenes.RemoveRoot(this);
        else
            Parent.children.Remove(this);
        Parent = null;
    }

    void RefreshActiveInScene()
    {
        bool now = active && !Destroyed && (Parent?.ActiveInScene ?? IsSceneRoot);
        if (now == ActiveInScene)
            return;
        ActiveInScene = now;
        RefreshAll(components, static component => component.RefreshRunning());
        RefreshAll(children, static child => child.RefreshActiveInScene());
    }

    /// <summary>Whoever is switched may add others or take some away. Then it begins anew, and nobody who is switched already notices.</summary>
    static void RefreshAll<T>(List<T> members, Action<T> refresh) where T : class
    {
        for (int i = 0; i < members.Count; i++)
        {
            T member = members[i];
            refresh(member);
            if (i >= members.Count || members[i] != member)
                i = -1;
        }
    }
}
