using Silk.NET.OpenGL;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>An instanced mesh's places on the graphics card, in clusters of neighbours: most pictures need only some of them.</summary>
sealed class InstanceBuffer
{
    /// <summary>Fewer aren't worth being divided.</summary>
    const int LargestClusterVertices = 1500;

    readonly DiscardedBuffers discarded;
    readonly Vector3 meshMiddle;
    readonly int largestCluster;

    public InstanceBuffer(Matrix4x4[] places, MeshBuffer mesh, DiscardedBuffers discarded)
    {
        this.discarded = discarded;
        (meshMiddle, largestCluster) = (mesh.Middle, LargestClusterVertices / Math.Max(mesh.VertexCount, 1) + 1);
        Matrix4x4[] marked = [.. places];
        float largest = 0;
        foreach (ref Matrix4x4 place in marked.AsSpan())
        {
            largest = MathF.Max(largest, SolidRenderer.LargestScale(place));
            (place.M14, place.M24, place.M34) = (1, 1, 1);
        }
        LargestRadius = mesh.Radius * largest;
        Divide(marked);
        Buffer = Gl.GenBuffer();
        Gl.BindBuffer(BufferTargetARB.ArrayBuffer, Buffer);
        Gl.BufferData<Matrix4x4>(BufferTargetARB.ArrayBuffer, marked, BufferUsageARB.StaticDraw);
    }

    /// <summary>Nobody shows the instances any more.</summary>
    ~InstanceBuffer() => discarded.Add(0, Buffer);

    public uint Buffer { get; }

    /// <summary>In the order of the places.</summary>
    public List<Cluster> Clusters { get; } = [];

    public float LargestRadius { get; }

    /// <summary>Halves the places, until few are left together.</summary>
    void Divide(Span<Matrix4x4> places)
    {
        Vector3 min = new(float.PositiveInfinity);
        Vector3 max = -min;
        foreach (ref readonly Matrix4x4 place in places)
        {
            Vector3 middle = Vector3.Transform(meshMiddle, place);
            (min, max) = (Vector3.Min(min, middle), Vector3.Max(max, middle));
        }
        if (places.Length <= largestCluster)
        {
            Clusters.Add(new(places.Length, (min + max) / 2, Vector3.Distance(min, max) / 2 + LargestRadius));
            return;
        }
        if (max.X - min.X > max.Z - min.Z)
            places.Sort(static (one, other) => one.M41.CompareTo(other.M41));
        else
            places.Sort(static (one, other) => one.M43.CompareTo(other.M43));
        int half = places.Length / 2;
        Divide(places[..half]);
        Divide(places[half..]);
    }

    /// <summary>Some places that follow each other, and the ball that holds their instances, as seen from the object.</summary>
    public readonly record struct Cluster(int Count, Vector3 Middle, float Radius);
}
