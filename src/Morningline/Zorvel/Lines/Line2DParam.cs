using Stage.Device;

namespace Morningline.Zorvel;

/// <summary>The vertices of a line, and the two outlines that make it thick.</summary>
public sealed class Line2DParam(Vector2 offset)
{
    List<Vector2> list = [];
    (Vector2 P, Vector2 Q)[] strip = [];

    /// <summary>A line through points that are given as x, y, x, y and so on.</summary>
    public Line2DParam(float[] coordinates) : this(Vector2.Zero)
    {
        for (int i = 0; i + 1 < coordinates.Length; i += 2)
            AddVtx(new(coordinates[i], coordinates[i + 1]));
    }

    /// <summary>In line units.</summary>
    public IReadOnlyList<Vector2> vertices
    {
        get => list;
        set => list = [.. value];
    }

    public void AddVtx(Vector2 v) => list.Add(v);

    public void Clear() => list.Clear();

    /// <summary>
    /// The points on both sides of each vertex, as parts of the screen; none for a line of fewer than two vertices.
    /// They hold until the next call.
    /// </summary>
    public ReadOnlySpan<(Vector2 P, Vector2 Q)> Array2(ZVLine2DSystem system, ZVLine2D line)
    {
        int segments = list.Count - 1;
        if (segments < 1)
            return [];
        if (strip.Length < list.Count)
            strip = new (Vector2, Vector2)[list.Capacity];
        for (int i = 0; i <= segments; i++)
        {
            // A corner is mitred: its points lie on the bisector, farther out the sharper it is.
            float before = Angle(system, Math.Max(i - 1, 0));
            float after = Angle(system, Math.Min(i, segments - 1));
            float joint = (before + after) / 2;
            strip[i] = Sides(Vertex(system, i), joint, line.width * 0.001f * system.aspectVec2.X / MathF.Cos(before - joint));
        }
        return strip.AsSpan(0, list.Count);
    }

    Vector2 Vertex(ZVLine2DSystem system, int i) => offset + system.aspectVec2 * (system.center + list[i] * system.scale);

    float Angle(ZVLine2DSystem system, int segment)
    {
        Vector2 along = Vertex(system, segment + 1) - Vertex(system, segment);
        return MathF.Atan2(along.Y, along.X);
    }

    static (Vector2 P, Vector2 Q) Sides(Vector2 vertex, float angle, float distance)
    {
        (float sin, float cos) = MathF.SinCos(angle);
        Vector2 aside = new(-sin * distance, cos * distance);
        Vector2 aspect = new(1, Display.Width / (float)Display.Height);
        return (ZVLine2DSystem.Place((vertex + aside) * aspect), ZVLine2DSystem.Place((vertex - aside) * aspect));
    }
}
