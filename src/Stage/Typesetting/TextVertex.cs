namespace Stage.Typesetting;

/// <summary>
/// One corner of a character's rectangle: its place as seen from the text's pivot, y up, and its place in the glyph atlas.
/// Each character has six, two triangles clockwise: lower left, upper left, upper right; upper right, lower right, lower left.
/// </summary>
public record struct TextVertex(Vector2 Position, Vector2 Atlas);
