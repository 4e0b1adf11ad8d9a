namespace Stage.Scene;

/// <summary>A body of flat pieces, which nobody sees from their back. It is handed to the graphics card once, so it never changes, and objects share it.</summary>
public sealed class Mesh
{
    internal Mesh(Corner[] corners) => Corners = corners;

    /// <summary>Four a piece, clockwise as one looks at its front.</summary>
    internal Corner[] Corners { get; }

    /// <summary>The simpler mesh that stands in for this one farther away than <see cref="Reach"/>.</summary>
    internal Mesh? Distant { get; private set; }

    /// <summary>In metres.</summary>
    internal float Reach { get; private set; }

    /// <summary>Lets a simpler mesh stand in for this one from so many metres on.</summary>
    public Mesh Until(float metres, Mesh distant)
    {
        (Reach, Distant) = (metres, distant);
        return this;
    }
}
