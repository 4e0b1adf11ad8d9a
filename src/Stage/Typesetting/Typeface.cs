namespace Stage.Typesetting;

/// <summary>One character as a typeface draws it, in pixels: how far the next one stands, and its picture's place from the baseline and in the atlas (0 to 1, y down).</summary>
public readonly record struct Glyph(float Advance, Vector2 LowerLeft, Vector2 Size, Vector2 AtlasUpperLeft, Vector2 AtlasLowerRight);

/// <summary>What a text asks of its typeface. Drawing has the real one; without a window <see cref="PlainTypeface"/> gives plausible widths.</summary>
public interface ITypeface
{
    /// <summary>Counts up when glyphs have moved in the atlas, and every text must be laid out again.</summary>
    int Edition { get; }

    /// <param name="shift">The part of a pixel by which the picture stands further right.</param>
    Glyph Glyph(char character, float pixels, bool bold, float shift = 0);
}

/// <summary>A typeface without pictures: half a height for each Latin character, a whole one for the others.</summary>
public sealed class PlainTypeface : ITypeface
{
    public int Edition => 0;

    public Glyph Glyph(char character, float pixels, bool bold, float shift)
    {
        float advance = character switch
        {
            < ' ' or >= '\uFE00' and <= '\uFE0F' => 0,
            < '\u1000' => pixels / 2,
            _ => pixels,
        };
        return new(advance, Vector2.Zero, new(advance, pixels), Vector2.Zero, Vector2.Zero);
    }
}
