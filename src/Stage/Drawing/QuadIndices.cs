using Silk.NET.OpenGL;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>Tells the graphics card how two triangles make a flat piece of four vertices. All meshes share the list.</summary>
sealed unsafe class QuadIndices
{
    /// <summary>As many as the list's numbers can tell apart.</summary>
    public const int MostVertices = 1 << 16;

    readonly uint buffer = Gl.GenBuffer();

    public QuadIndices()
    {
        ushort[] indices = new ushort[MostVertices / 4 * 6];
        for (int i = 0, vertex = 0; i < indices.Length; vertex += 4)
            foreach (int next in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3])
                indices[i++] = (ushort)(vertex + next);
        Gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        Gl.BufferData<ushort>(BufferTargetARB.ArrayBuffer, indices, BufferUsageARB.StaticDraw);
    }

    /// <summary>The current array's vertices are drawn in this order from now on.</summary>
    public void Bind() => Gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, buffer);

    /// <summary>Draws so many vertices of the current array at so many places.</summary>
    public static void Draw(int vertices, int places) =>
        Gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)(vertices / 4 * 6), DrawElementsType.UnsignedShort, null, (uint)places);
}
