using System.Runtime.InteropServices;

namespace Stage.Drawing;

/// <summary>One corner of a mesh, as small as the graphics card takes it.</summary>
[StructLayout(LayoutKind.Sequential)]
struct MeshCorner
{
    public Vector3 Position;

    /// <summary>The direction that the surface faces, each part from -1 to 1 as a byte, and how much of the sky it sees.</summary>
    public Tone Normal;

    /// <summary>With the lamps' light, as a part of the brightest, in place of the alpha.</summary>
    public Tone Color;
}
