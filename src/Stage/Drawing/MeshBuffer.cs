using Stage.World;
using Rlgl = Raylib_cs.Rlgl;

namespace Stage.Drawing;

/// <summary>A mesh on the graphics card, and where it is to be seen in the picture being drawn.</summary>
sealed unsafe class MeshBuffer
{
    readonly DiscardedBuffers scrap;
    readonly uint[] arrays;
    readonly uint buffer;
    readonly int corners;

    /// <summary>In bytes. Not even an empty mesh weighs nothing.</summary>
    readonly long weight;

    public MeshBuffer(Mesh mesh, QuadIndices order, DiscardedBuffers scrap)
    {
        this.scrap = scrap;
        corners = mesh.Corners.Length;
        Vector3 min = new(float.PositiveInfinity);
        Vector3 max = -min;
        foreach (ref readonly MeshVertex corner in mesh.Corners.AsSpan())
            (min, max) = (Vector3.Min(min, corner.Position), Vector3.Max(max, corner.Position));
        Middle = corners > 0 ? (min + max) / 2 : default;
        float square = 0;
        foreach (ref readonly MeshVertex corner in mesh.Corners.AsSpan())
            square = MathF.Max(square, Vector3.DistanceSquared(corner.Position, Middle));
        Radius = MathF.Sqrt(square);

        fixed (MeshVertex* first = mesh.Corners)
            buffer = Rlgl.LoadVertexBuffer(first, corners * sizeof(MeshVertex), dynamic: false);
        arrays = new uint[(corners + QuadIndices.Corners - 1) / QuadIndices.Corners];
        for (int i = 0; i < arrays.Length; i++)
            arrays[i] = Describe(i * QuadIndices.Corners, order);
        weight = Math.Max(1, corners * sizeof(MeshVertex));
        GC.AddMemoryPressure(weight);
    }

    /// <summary>Nobody shows the mesh any more.</summary>
    ~MeshBuffer()
    {
        foreach (uint array in arrays)
            scrap.Add(array, 0);
        scrap.Add(0, buffer);
        GC.RemoveMemoryPressure(weight);
    }

    /// <summary>The ball that holds the whole mesh.</summary>
    public Vector3 Middle { get; }

    public float Radius { get; }

    /// <summary>How many solids show the mesh in this picture, and the last of them in the painter's list.</summary>
    public int Count { get; set; }

    public int Last { get; set; }

    /// <summary>How far from the eye the nearest of them begins.</summary>
    public float Away { get; set; }

    /// <summary>Draws the mesh at so many places, which follow each other in a buffer of matrices.</summary>
    /// <returns>The number of corners.</returns>
    public int Draw(uint places, int first, int count)
    {
        for (int i = 0; i < arrays.Length; i++)
        {
            Rlgl.EnableVertexArray(arrays[i]);
            Rlgl.EnableVertexBuffer(places);
            for (int row = 0; row < 4; row++)
                Rlgl.SetVertexAttribute((uint)(3 + row), 4, Rlgl.FLOAT, false, sizeof(Matrix4x4), first * sizeof(Matrix4x4) + row * sizeof(Vector4));
            QuadIndices.Draw(Math.Min(corners - i * QuadIndices.Corners, QuadIndices.Corners), count);
        }
        return corners * count;
    }

    uint Describe(int first, QuadIndices order)
    {
        uint array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(buffer);
        order.Use();
        Shader.Describe<MeshVertex>(0, 3, nameof(MeshVertex.Position), first: first);
        Shader.Describe<MeshVertex>(1, 4, nameof(MeshVertex.Normal), bytes: true, first);
        Shader.Describe<MeshVertex>(2, 4, nameof(MeshVertex.Color), bytes: true, first);
        for (uint row = 0; row < 4; row++)
        {
            Rlgl.EnableVertexAttribute(3 + row);
            Rlgl.SetVertexAttributeDivisor(3 + row, 1);
        }
        Rlgl.DisableVertexArray();
        return array;
    }
}
