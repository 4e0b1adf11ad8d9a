using Stage.Scene;

namespace Stage.Typesetting;

/// <summary>Where a text stands in its rectangle, from left to right.</summary>
public enum Align
{
    Left,
    Center,
    Right,
}

/// <summary>Everything that decides where the characters of a text stand.</summary>
/// <param name="Size">The height of the characters, in the units of <paramref name="Area"/>.</param>
readonly record struct TextLayout(
    string Text, float Size, bool Bold, Align Align, float VerticalAlign, bool Wraps, bool Ellipsis, Area Area, float PixelsPerUnit)
{
    public ITypeface Typeface { get; } = Typesetter.Typeface;

    /// <summary>The typeface's edition; another one means other places in the atlas.</summary>
    public int Edition { get; } = Typesetter.Typeface.Edition;

    public float CharacterPixels => Size * PixelsPerUnit;
}
