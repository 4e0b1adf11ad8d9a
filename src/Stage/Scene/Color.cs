/*
 * Carries a colour as four floats that nothing here clamps; Parse goes through Rgb to scale its
 * parts down by 255, and Color32 clamps them on packing into bytes.
 */
namespace Stage.Scene;

/// <summary>A colour with its opacity, each part from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color Clear = new(0, 0, 0, 0);
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Red = new(1, 0, 0);
    public static readonly Color Green = new(0, 1, 0);
    public static readonly Color Blue = new(0, 0, 1);
    public static readonly Color Cyan = new(0, 1, 1);
    public static readonly Color Yellow = new(1, 235 / 255f, 4 / 255f);

    /// <summary>A colour of three parts from 0 to 255.</summary>
    public static Color Rgb(int r, int g, int b, float a = 1) => new(r / 255f, g / 255f, b / 255f, a);

    /// <summary>A colour written as "#" and six hexadecimal digits.</summary>
    public static Color Parse(string text)
    {
        // The length test comes first, so an empty text fails before its first character is read.
        if (text.Length != 7 || text[0] != '#' || !int.TryParse(text.AsSpan(1), System.Globalization.NumberStyles.HexNumber, null, out int rgb))
            throw new FormatException($"\"{text}\" is not a colour like #173CFD.");
        // Six digits fill 24 bits, so red needs no mask: #173CFD gives 23, 60, 253.
        return Rgb(rgb >> 16, rgb >> 8 & 255, rgb & 255);
    }

    public Color WithAlpha(float a) => this with { A = a };

    /// <summary>
    /// Opacity blends apart from the colour, so halfway from Clear to White is a half-opaque grey;
    /// t beyond 0 to 1 overshoots.
    /// </summary>
    public static Color Lerp(Color from, Color to, float t) =>
        new(from.R + (to.R - from.R) * t, from.G + (to.G - from.G) * t, from.B + (to.B - from.B) * t, from.A + (to.A - from.A) * t);
}
