using Rlgl = Raylib_cs.Rlgl;

namespace Stage.Drawing;

/// <summary>Tells the graphics card how two triangles make a flat piece of four corners. All meshes share the list.</summary>
sealed unsafe class QuadIndices
{
    /// <summary>As many corners as the list's numbers can tell apart.</summary>
    public const int Corners = 1 << 16;

    readonly uint buffer;

    public QuadIndices()
    {
        ushort[] order = new ushort[Corners / 4 * 6];
        for (int i = 0, corner = 0; i < order.Length; corner += 4)
            foreach (int next in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3])
                order[i++] = (ushort)(corner + next);
        fixed (ushort* first = order)
            buffer = Rlgl.LoadVertexBufferElement(first, order.Length * sizeof(ushort), dynamic: false);
    }

    /// <summary>The current array's corners are drawn in this order from now on.</summary>
    public void Use() => Rlgl.EnableVertexBufferElement(buffer);

    /// <summary>Draws so many corners of the current array at so many places.</summary>
    public static void Draw(int corners, int places) => Rlgl.DrawVertexArrayElementsInstanced(0, corners / 4 * 6, null, places);
}
