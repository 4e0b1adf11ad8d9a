using System.Buffers;

namespace Stage.World;

/// <summary>The vertices of a mesh in the making. Their memory is borrowed, since a landscape that grows as one moves on would keep the garbage collector busy; whoever makes many meshes gives it back.</summary>
sealed class VertexList : IDisposable
{
    const int LeastCapacity = 256;

    MeshVertex[] borrowed = [];

    public int Count { get; private set; }

    public ReadOnlySpan<MeshVertex> All => borrowed.AsSpan(0, Count);

    public void Add(in MeshVertex vertex)
    {
        if (Count == borrowed.Length)
            Grow(Count + 1);
        borrowed[Count++] = vertex;
    }

    public void AddRange(ReadOnlySpan<MeshVertex> vertices)
    {
        if (Count + vertices.Length > borrowed.Length)
            Grow(Count + vertices.Length);
        vertices.CopyTo(borrowed.AsSpan(Count));
        Count += vertices.Length;
    }

    public void Dispose()
    {
        if (borrowed.Length > 0)
            ArrayPool<MeshVertex>.Shared.Return(borrowed);
        (borrowed, Count) = ([], 0);
    }

    void Grow(int least)
    {
        MeshVertex[] larger = ArrayPool<MeshVertex>.Shared.Rent(Math.Max(least, Math.Max(LeastCapacity, 2 * Count)));
        All.CopyTo(larger);
        if (borrowed.Length > 0)
            ArrayPool<MeshVertex>.Shared.Return(borrowed);
        borrowed = larger;
    }
}
