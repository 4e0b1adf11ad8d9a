using System.Runtime.InteropServices;
using Stage.Scene;

namespace Stage.Ui;

/// <summary>One corner of a triangle strip.</summary>
public readonly record struct StripVertex(Vector2 Place, Color Color);

/// <summary>Triangle strips drawn at once over the image that has just been drawn. (0, 0) is the lower left corner of the screen, (1, 1) the upper right one.</summary>
public static class Strips
{
    static readonly List<StripVertex> vertices = [];
    static readonly List<int> ends = [];

    public static Color Color { get; set; } = Color.White;

    /// <summary>How many strips wait to be drawn.</summary>
    internal static int Count => ends.Count;

    public static void Begin() => Color = Color.White;

    public static void Vertex(Vector2 place) => vertices.Add(new(place, Color));

    public static void End() => ends.Add(vertices.Count);

    /// <summary>A strip that waits to be drawn, in the order in which they were ended.</summary>
    internal static ReadOnlySpan<StripVertex> Strip(int index)
    {
        int start = index == 0 ? 0 : ends[index - 1];
        return CollectionsMarshal.AsSpan(vertices)[start..ends[index]];
    }

    internal static void Clear()
    {
        vertices.Clear();
        ends.Clear();
    }
}
