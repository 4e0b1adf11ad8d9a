using System.Runtime.CompilerServices;
using Stage.World;

namespace Stage.Drawing;

/// <summary>Hands meshes and crowds to the graphics card when they are first shown, and clears away what nobody shows any more.</summary>
sealed class MeshBuffers
{
    readonly ConditionalWeakTable<Mesh, MeshBuffer> meshes = [];
    readonly ConditionalWeakTable<Matrix4x4[], InstanceBuffer> crowds = [];
    readonly DiscardedBuffers scrap = new();
    readonly QuadIndices order = new();

    public MeshBuffer Of(Mesh mesh)
    {
        if (!meshes.TryGetValue(mesh, out MeshBuffer? print))
            meshes.Add(mesh, print = new(mesh, order, scrap));
        return print;
    }

    /// <param name="mesh">What stands at the crowd's places.</param>
    public InstanceBuffer Of(InstancedMesh crowd, MeshBuffer mesh)
    {
        if (!crowds.TryGetValue(crowd.Places, out InstanceBuffer? print))
            crowds.Add(crowd.Places, print = new(crowd.Places, mesh.Middle.Length() + mesh.Radius, scrap));
        return print;
    }

    public void Clear() => scrap.Clear();
}
