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

    /// <summary>Half the panel's size; zero on a character.</summary>
    public Vector2 Half;

    /// <summary>The radius of the panel's corners.</summary>
    public float Corner;

    /// <summary>The width of the panel's border.</summary>
    public float Border;

    public Color32 Color;

    public Color32 BorderColor;
}
