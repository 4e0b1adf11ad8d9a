using Silk.NET.OpenGL;
using Stage.World;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>A mesh on the graphics card, and where it is to be seen in the picture being drawn.</summary>
sealed unsafe class MeshBuffer
{
    readonly DiscardedBuffers discarded;
    readonly uint[] arrays;
    readonly uint buffer;

    /// <summary>Not even an empty mesh weighs nothing.</summary>
    readonly long bytes;

    public MeshBuffer(Mesh mesh, QuadIndices indices, DiscardedBuffers discarded)
    {
        this.discarded = discarded;
        VertexCount = mesh.Vertices.Length;
        (LineWidth, Material) = (mesh.LineWidth, mesh.Material);
        Vector3 min = new(float.PositiveInfinity);
        Vector3 max = -min;
        foreach (ref readonly MeshVertex vertex in mesh.Vertices.AsSpan())
            (min, max) = (Vector3.Min(min, vertex.Position), Vector3.Max(max, vertex.Position));
        Middle = VertexCount > 0 ? (min + max) / 2 : default;
        HalfSize = VertexCount > 0 ? (max - min) / 2 : default;
        float square = 0;
        foreach (ref readonly MeshVertex vertex in mesh.Vertices.AsSpan())
            square = MathF.Max(square, Vector3.DistanceSquared(vertex.Position, Middle));
        Radius = MathF.Sqrt(square);

        buffer = Gl.GenBuffer();
        Gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        Gl.BufferData<MeshVertex>(BufferTargetARB.ArrayBuffer, mesh.Vertices, BufferUsageARB.StaticDraw);
        arrays = new uint[(VertexCount + QuadIndices.MostVertices - 1) / QuadIndices.MostVertices];
        for (int i = 0; i < arrays.Length; i++)
            arrays[i] = NewArray(i * QuadIndices.MostVertices, indices);
        bytes = Math.Max(1, VertexCount * sizeof(MeshVertex));
        GC.AddMemoryPressure(bytes);
    }

    /// <summary>Nobody shows the mesh any more.</summary>
    ~MeshBuffer()
    {
        foreach (uint array in arrays)
            discarded.Add(array, 0);
        discarded.Add(0, buffer);
        GC.RemoveMemoryPressure(bytes);
    }

    public int VertexCount { get; }

    public float LineWidth { get; }

    public Material Material { get; }

    /// <summary>The ball that holds the whole mesh.</summary>
    public Vector3 Middle { get; }

    public float Radius { get; }

    /// <summary>Of the box that holds it.</summary>
    public Vector3 HalfSize { get; }

    /// <summary>Those that show the mesh in this picture, and the last one's index in the renderer's list.</summary>
    public int SolidCount { get; set; }

    public int LastSolid { get; set; }

    /// <summary>Where the nearest of them begins.</summary>
    public float NearestMetres { get; set; }

    /// <summary>Draws the mesh at so many places, which follow each other in a buffer of matrices.</summary>
    /// <returns>The number of vertices.</returns>
    public int Draw(uint places, int first, int count)
    {
        for (int i = 0; i < arrays.Length; i++)
        {
            Gl.BindVertexArray(arrays[i]);
            Gl.BindBuffer(BufferTargetARB.ArrayBuffer, places);
            for (int row = 0; row < 4; row++)
                Gl.VertexAttribPointer((uint)(3 + row), 4, VertexAttribPointerType.Float, false, (uint)sizeof(Matrix4x4), (void*)(first * sizeof(Matrix4x4) + row * sizeof(Vector4)));
            QuadIndices.Draw(Math.Min(VertexCount - i * QuadIndices.MostVertices, QuadIndices.MostVertices), count);
        }
        return VertexCount * count;
    }

    uint NewArray(int first, QuadIndices indices)
    {
        uint array = Gl.GenVertexArray();
        Gl.BindVertexArray(array);
        Gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        indices.Bind();
        Shader.DescribeInput<MeshVertex>(0, 3, nameof(MeshVertex.Position), first: first);
        Shader.DescribeInput<MeshVertex>(1, 4, nameof(MeshVertex.Normal), bytes: true, first);
        Shader.DescribeInput<MeshVertex>(2, 4, nameof(MeshVertex.Color), bytes: true, first);
        for (uint row = 0; row < 4; row++)
        {
            Gl.EnableVertexAttribArray(3 + row);
            Gl.VertexAttribDivisor(3 + row, 1);
        }
        Gl.BindVertexArray(0);
        return array;
    }
}
