using System.Runtime.InteropServices;
using Stage.Scene;

namespace Stage.Drawing;

/// <summary>One corner of a triangle, as <see cref="TriangleBatch"/> hands it to the graphics card.</summary>
[StructLayout(LayoutKind.Sequential)]
struct Vertex
{
    public Vector3 Position;

    /// <summary>On a character the place in the glyph atlas; on a panel the distance from its middle.</summary>
    public Vector2 Place;

    /// <summary>Of the panel; zero on a character.</summary>
    public Vector2 HalfSize;

    public float CornerRadius;
    public float BorderWidth;
    public Color32 Color;
    public Color32 BorderColor;
}
