using System.Runtime.CompilerServices;
using Stage.World;

namespace Stage.Drawing;

/// <summary>Hands meshes and instances to the graphics card when they are first shown, and clears away what nobody shows any more.</summary>
sealed class MeshBuffers
{
    readonly ConditionalWeakTable<Mesh, MeshBuffer> meshes = [];
    readonly ConditionalWeakTable<Matrix4x4[], InstanceBuffer> instances = [];
    readonly DiscardedBuffers discarded = new();
    readonly QuadIndices indices = new();

    public MeshBuffer Of(Mesh mesh)
    {
        if (!meshes.TryGetValue(mesh, out MeshBuffer? buffer))
            meshes.Add(mesh, buffer = new(mesh, indices, discarded));
        return buffer;
    }

    /// <param name="mesh">What stands at the places.</param>
    public InstanceBuffer Of(InstancedMesh instanced, MeshBuffer mesh)
    {
        if (!instances.TryGetValue(instanced.Places, out InstanceBuffer? buffer))
            instances.Add(instanced.Places, buffer = new(instanced.Places, mesh, discarded));
        return buffer;
    }

    public void DeleteDiscarded() => discarded.DeleteSome();
}
