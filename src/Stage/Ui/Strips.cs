namespace Stage.Ui;

/// <summary>Triangle strips drawn at once over the image that has just been drawn. (0, 0) is the lower left corner of the screen, (1, 1) the upper right one.</summary>
public static class Strips
{
    static readonly List<(Vector2 Place, Color Color)> vertices = [];
    static readonly List<int> ends = [];

    public static Color Color { get; set; } = Color.White;

    public static void Begin() => Color = Color.White;

    public static void Vertex(Vector2 place) => vertices.Add((place, Color));

    public static void End() => ends.Add(vertices.Count);
}
