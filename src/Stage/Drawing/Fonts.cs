using SkiaSharp;

namespace Stage.Drawing;

/// <summary>The system's fonts: a Japanese gothic for nearly every character, and others for what it lacks.</summary>
sealed class Fonts
{
    const string Preferred = "Noto Sans CJK JP";

    static readonly string[] japanese = ["ja"];

    readonly Dictionary<string, SKFont> others = [];
    readonly SKFont regular = Main(SKFontStyle.Normal);
    readonly SKFont bold = Main(SKFontStyle.Bold);

    /// <summary>The font that has a character; the main one where no font has it.</summary>
    public SKFont For(char character, bool bold)
    {
        SKFont main = bold ? this.bold : regular;
        if (main.ContainsGlyph(character))
            return main;
        SKFontStyle style = main.Typeface.FontStyle;
        using SKTypeface? found = SKFontManager.Default.MatchCharacter(main.Typeface.FamilyName, style, japanese, character);
        if (found is null)
            return main;
        string name = $"{found.FamilyName} {found.FontWeight}";
        if (!others.TryGetValue(name, out SKFont? other))
            others[name] = other = Smooth(SKFontManager.Default.MatchFamily(found.FamilyName, style));
        return other;
    }

    static SKFont Main(SKFontStyle style) => Smooth(
        SKFontManager.Default.MatchFamily(Preferred, style)
        ?? SKFontManager.Default.MatchCharacter(null, style, japanese, '駅')
        ?? SKTypeface.Default);

    static SKFont Smooth(SKTypeface typeface) => new(typeface)
    {
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.Slight,
        Subpixel = true,
    };
}
