namespace Stage.Ui;

/// <summary>Everything that decides where the characters of a text stand.</summary>
/// <param name="Size">The height of the characters, in the units of <paramref name="Area"/>.</param>
/// <param name="Scale">How many pixels of the typeface such a unit takes.</param>
/// <param name="Edition">The typeface's edition; another one means other places in the atlas.</param>
readonly record struct TextLayout(
    string Text, float Size, bool Bold, Align Align, float Upright, bool Wraps, Area Area, float Scale, ITypeface Typeface, int Edition)
{
    public float Pixels => Size * Scale;
}
