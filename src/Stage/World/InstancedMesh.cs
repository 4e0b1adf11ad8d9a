using Stage.Scene;

namespace Stage.World;

/// <summary>Shows one mesh at many places around its object: trees, masts, bricks. The object may move, but not turn.</summary>
public sealed class InstancedMesh : Tracked<InstancedMesh>
{
    public Mesh? Mesh { get; set; }

    /// <summary>Where the mesh stands, as seen from the object. They are handed to the graphics card once, so they never change.</summary>
    public Matrix4x4[] Places { get; set; } = [];

    /// <summary>From half of it on they fade. What fades throws no shadow.</summary>
    public float SightDistance { get; set; } = float.PositiveInfinity;

    /// <summary>As that of a <see cref="Solid"/>.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>Makes an object that shows a mesh at many places.</summary>
    public static InstancedMesh Place(string name, SceneObject parent, Mesh mesh, Matrix4x4[] places, float sightDistance = float.PositiveInfinity)
    {
        InstancedMesh instanced = new SceneObject(name, parent).Add<InstancedMesh>();
        (instanced.Mesh, instanced.Places, instanced.SightDistance) = (mesh, places, sightDistance);
        return instanced;
    }
}
