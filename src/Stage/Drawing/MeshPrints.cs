using System.Runtime.CompilerServices;
using Stage.Scene;

namespace Stage.Drawing;

/// <summary>Hands meshes and crowds to the graphics card when they are first shown, and clears away what nobody shows any more.</summary>
sealed class MeshPrints
{
    readonly ConditionalWeakTable<Mesh, MeshPrint> meshes = [];
    readonly ConditionalWeakTable<Matrix4x4[], CrowdPrint> crowds = [];
    readonly MeshScrap scrap = new();
    readonly PieceOrder order = new();

    public MeshPrint Of(Mesh mesh)
    {
        if (!meshes.TryGetValue(mesh, out MeshPrint? print))
            meshes.Add(mesh, print = new(mesh, order, scrap));
        return print;
    }

    /// <param name="mesh">What stands at the crowd's places.</param>
    public CrowdPrint Of(Crowd crowd, MeshPrint mesh)
    {
        if (!crowds.TryGetValue(crowd.Places, out CrowdPrint? print))
            crowds.Add(crowd.Places, print = new(crowd.Places, mesh.Middle.Length() + mesh.Radius, scrap));
        return print;
    }

    public void Clear() => scrap.Clear();
}
