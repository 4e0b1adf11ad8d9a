using Stage.Typesetting;

namespace Stage.Ui;

/// <summary>A text in a rectangle; digits all take the same width.</summary>
public sealed class Text : Graphic
{
    readonly TextMesh mesh = new();

    public string Value { get; set; } = "";

    /// <summary>The height of the characters in canvas units.</summary>
    public float Size { get; set; } = 15;

    public bool Bold { get; set; }

    public Align Align { get; set; }

    /// <summary>How far up the lines stand: 0 at the lower edge, 0.5 in the middle, 1 at the upper edge.</summary>
    public float VerticalAlign { get; set; } = 0.5f;

    /// <summary>Whether a line that is too long goes on below.</summary>
    public bool Wraps { get; set; }

    /// <summary>Whether a line that is too long is cut, and ends with "…".</summary>
    public bool Ellipsis { get; set; }

    /// <summary>The size that the text takes, unbroken but for its own line breaks.</summary>
    public Vector2 Extent => Typesetter.Measure(Layout with { Wraps = false }) / Canvas.PixelsPerUnit;

    /// <summary>The text's triangles in canvas units, seen from the pivot. They are set anew only when something about the text has changed.</summary>
    public ReadOnlySpan<TextVertex> Vertices => mesh.Update(Layout, Object);

    TextLayout Layout => new(Value, Size, Bold, Align, VerticalAlign, Wraps, Ellipsis, Object.Rect.Area, Canvas.PixelsPerUnit);
}
