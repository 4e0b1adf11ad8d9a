using Stage.Scene;
using Stage.Typesetting;

namespace Stage.World;

/// <summary>A text that stands in the world, centred on its object; one reads it looking along the object's z axis.</summary>
public sealed class WorldText : Tracked<WorldText>
{
    /// <summary>Sharp enough for a sign beside the eye, small enough for hundreds of names.</summary>
    const float GlyphPixels = 64;

    readonly TextMesh mesh = new();

    public string Value { get; set; } = "";

    /// <summary>The height of the characters in metres.</summary>
    public float Size { get; set; } = 1;

    public Color Color { get; set; } = Color.White;

    /// <summary>Whether it can only be read from its front, as what is written on a wall; else one reads it from both sides.</summary>
    public bool OneSided { get; set; }

    /// <summary>The text's triangles in metres, as seen from the object. They are set anew only when something about the text has changed.</summary>
    public ReadOnlySpan<TextVertex> Vertices => mesh.Update(Layout, Object);

    TextLayout Layout => new(Value, Size, Bold: false, Align.Center, VerticalAlign: 0.5f, Wraps: false, Ellipsis: false, Area: default, GlyphPixels / Size);
}
