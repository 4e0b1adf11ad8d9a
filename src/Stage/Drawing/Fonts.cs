using SkiaSharp;
using Stage.Device;

namespace Stage.Drawing;

/// <summary>The system's fonts: a Japanese gothic for nearly every character, and others for what it lacks.</summary>
sealed class Fonts
{
    const string Preferred = "Noto Sans CJK JP";

    static readonly string[] japanese = ["ja"];

    readonly SKFont regular = MainFont(SKFontStyle.Normal);
    readonly SKFont bold = MainFont(SKFontStyle.Bold);

    public Fonts()
    {
        if (SKFontManager.Default.FontFamilyCount == 0)
            throw new MissingDeviceException("There are no fonts on this machine, so nothing could be read.");
    }

    /// <summary>The font that has a character; the main one where no font has it.</summary>
    public SKFont For(char character, bool bold)
    {
        SKFont main = bold ? this.bold : regular;
        if (main.ContainsGlyph(character))
            return main;
        SKTypeface? other = SKFontManager.Default.MatchCharacter(main.Typeface.FamilyName, main.Typeface.FontStyle, japanese, character);
        return other is null ? main : Smooth(other);
    }

    static SKFont MainFont(SKFontStyle style) => Smooth(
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
