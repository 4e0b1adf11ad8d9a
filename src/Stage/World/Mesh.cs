namespace Stage.World;

/// <summary>A body of flat pieces, which nobody sees from their back. It is handed to the graphics card once, so it never changes, and objects share it.</summary>
public sealed class Mesh
{
    /// <summary>The simpler mesh that stands in for this one from so many metres on.</summary>
    (float Metres, Mesh Mesh)? lowerDetail;

    internal Mesh(MeshVertex[] vertices) => Vertices = vertices;

    /// <summary>Four a piece, clockwise as one looks at its front.</summary>
    internal MeshVertex[] Vertices { get; }

    /// <summary>Of the lines, if the mesh consists of them, in metres; negative where they are polished.</summary>
    internal float LineWidth { get; init; }

    internal Material Material { get; init; }

    /// <summary>Whether no daylight comes where it is.</summary>
    public bool Buried => Material == Material.Buried;

    /// <summary>Lets a simpler mesh stand in for this one from so many metres on.</summary>
    public Mesh WithLowerDetail(float metres, Mesh distant)
    {
        lowerDetail = (metres, distant);
        return this;
    }

    internal Mesh SeenFrom(float metres)
    {
        Mesh seen = this;
        while (seen.lowerDetail is { } lower && metres > lower.Metres)
            seen = lower.Mesh;
        return seen;
    }
}
