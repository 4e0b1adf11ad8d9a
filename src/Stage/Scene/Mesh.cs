namespace Stage.Scene;

/// <summary>A body of flat pieces, which nobody sees from their back. It is handed to the graphics card once, so it never changes, and objects share it.</summary>
public sealed class Mesh
{
    internal Mesh(Corner[] corners) => Corners = corners;

    /// <summary>Four a piece, clockwise as one looks at its front.</summary>
    internal Corner[] Corners { get; }
}
