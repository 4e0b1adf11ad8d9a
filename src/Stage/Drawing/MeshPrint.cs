using Stage.Scene;
using Rlgl = Raylib_cs.Rlgl;

namespace Stage.Drawing;

/// <summary>A mesh on the graphics card, and where it is to be seen in the picture being drawn.</summary>
sealed unsafe class MeshPrint
{
    readonly MeshScrap scrap;
    readonly uint array;
    readonly uint buffer;
    readonly int corners;

    public MeshPrint(Mesh mesh, MeshScrap scrap)
    {
        this.scrap = scrap;
        corners = mesh.Corners.Length;
        Vector3 min = new(float.PositiveInfinity);
        Vector3 max = -min;
        MeshCorner[] small = new MeshCorner[corners];
        for (int i = 0; i < corners; i++)
        {
            Corner corner = mesh.Corners[i];
            (min, max) = (Vector3.Min(min, corner.Position), Vector3.Max(max, corner.Position));
            Vector3 normal = (corner.Normal + Vector3.One) / 2;
            small[i] = new()
            {
                Position = corner.Position,
                Normal = new(new(normal.X, normal.Y, normal.Z, corner.Exposure.Sky)),
                Color = new(corner.Color.WithAlpha(corner.Exposure.Lamps / Exposure.Brightest)),
            };
        }
        Middle = corners > 0 ? (min + max) / 2 : default;
        foreach (MeshCorner corner in small)
            Radius = MathF.Max(Radius, Vector3.Distance(corner.Position, Middle));

        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        fixed (MeshCorner* first = small)
            buffer = Rlgl.LoadVertexBuffer(first, corners * sizeof(MeshCorner), dynamic: false);
        Shader.Describe<MeshCorner>(0, 3, nameof(MeshCorner.Position));
        Shader.Describe<MeshCorner>(1, 4, nameof(MeshCorner.Normal), bytes: true);
        Shader.Describe<MeshCorner>(2, 4, nameof(MeshCorner.Color), bytes: true);
        for (uint row = 0; row < 4; row++)
        {
            Rlgl.EnableVertexAttribute(3 + row);
            Rlgl.SetVertexAttributeDivisor(3 + row, 1);
        }
        Rlgl.DisableVertexArray();
    }

    /// <summary>Nobody shows the mesh any more.</summary>
    ~MeshPrint() => scrap.Add(array, buffer);

    /// <summary>The ball that holds the whole mesh.</summary>
    public Vector3 Middle { get; }

    public float Radius { get; }

    /// <summary>How many solids show the mesh in this picture, and the last of them in the painter's list.</summary>
    public int Count { get; set; }

    public int Last { get; set; }

    /// <summary>Draws the mesh at so many places, which follow each other in a buffer of matrices.</summary>
    public void Draw(uint places, int first, int count)
    {
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(places);
        for (int row = 0; row < 4; row++)
            Rlgl.SetVertexAttribute((uint)(3 + row), 4, Rlgl.FLOAT, false, sizeof(Matrix4x4), first * sizeof(Matrix4x4) + row * sizeof(Vector4));
        Rlgl.DrawVertexArrayInstanced(0, corners, count);
    }
}
