using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Something whose scene objects all hang under one root, and that goes by the root's name.</summary>
public class ZHasRootTransform(Transform root)
{
    public Transform root { get; } = root;

    public override string ToString() => root.Object.Name;
}
