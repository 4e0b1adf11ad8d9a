using Stage.Scene;

namespace Stage.World;

/// <summary>Puts a mesh together from lines, such as wires and rails. However far away they are, they are drawn smoothly: the narrower than a pixel, the fainter.</summary>
/// <param name="width">Of all its lines, in metres.</param>
/// <param name="polished">Whether they lie level and mirror the sky. Others are round and dull.</param>
public sealed class LineShape(float width, bool polished = false) : IDisposable
{
    readonly VertexList vertices = new();

    /// <summary>The light that reaches the lines that follow.</summary>
    public Exposure Exposure { get; set; } = Exposure.Open;

    public bool Empty => vertices.Count == 0;

    public LineShape Line(Vector3 from, Vector3 to, Color color) => Line(from, to, color, Exposure, Exposure);

    /// <summary>A line along which the light changes.</summary>
    public LineShape Line(Vector3 from, Vector3 to, Color color, Exposure first, Exposure last)
    {
        // Only the eye knows to which sides a line is wide, so its four vertices lie on its middle.
        Vector3 along = Vector3.Normalize(to - from);
        MeshVertex begin = new(from, along, color, first), end = new(to, along, color, last);
        vertices.AddRange([begin, end, end, begin]);
        return this;
    }

    public Mesh Mesh() => new([.. vertices.All]) { LineWidth = polished ? -width : width };

    /// <summary>Begins anew, without any line.</summary>
    public void Dispose() => vertices.Dispose();
}
