using System.Runtime.InteropServices;

namespace Stage.Ui;

/// <summary>Breaks texts into lines and puts two triangles round each character. It works in pixels, so that glyphs fall on whole ones.</summary>
static class Typesetter
{
    /// <summary>How many vertices a character has.</summary>
    public const int Corners = 6;

    /// <summary>The distance of two lines, and how far the middle of a character lies above its baseline, in heights of a character.</summary>
    const float Leading = 1.35f, Middle = 0.37f;

    /// <summary>What never begins a line.</summary>
    const string Clinging = "、。，．！？：；）」』】ー…";

    static readonly List<Line> lines = [];

    /// <summary>The characters from Start up to End, and their width without the blank at which the line was broken.</summary>
    readonly record struct Line(int Start, int End, float Width);

    public static Vector2 Measure(in TextLayout setting)
    {
        Break(setting);
        float width = 0;
        foreach (Line line in lines)
            width = MathF.Max(width, line.Width);
        return new(width, lines.Count * setting.Pixels * Leading);
    }

    /// <summary>Fills in the corners of each character, as seen from the pivot, in the units of the setting's area.</summary>
    public static void Set(in TextLayout setting, Span<TextVertex> vertices)
    {
        Break(setting);
        Vector2 corner = setting.Area.Min * setting.Scale;
        Vector2 free = setting.Area.Size * setting.Scale - new Vector2(0, lines.Count * setting.Pixels * Leading);
        float middle = corner.Y + free.Y * setting.Upright + (lines.Count - 0.5f) * setting.Pixels * Leading;
        foreach (Line line in CollectionsMarshal.AsSpan(lines))
        {
            float start = corner.X + (free.X - line.Width) * (int)setting.Align / 2;
            SetLine(setting, line, new(MathF.Round(start), MathF.Round(middle - setting.Pixels * Middle)), vertices);
            middle -= setting.Pixels * Leading;
        }
    }

    static void SetLine(in TextLayout setting, Line line, Vector2 pen, Span<TextVertex> vertices)
    {
        for (int i = line.Start; i < line.End; i++)
        {
            Glyph glyph = GlyphOf(setting, setting.Text[i]);
            float cell = Advance(setting, line.Start, i);
            Vector2 min = new Vector2(MathF.Round(pen.X + (cell - glyph.Advance) / 2), pen.Y) + glyph.LowerLeft;
            SetCorners(vertices.Slice(i * Corners, Corners), min / setting.Scale, (min + glyph.Size) / setting.Scale, glyph);
            pen.X += cell;
        }
    }

    static void SetCorners(Span<TextVertex> corners, Vector2 min, Vector2 max, in Glyph glyph)
    {
        (Vector2 upperLeft, Vector2 lowerRight) = (glyph.AtlasUpperLeft, glyph.AtlasLowerRight);
        corners[0] = corners[5] = new(min, new(upperLeft.X, lowerRight.Y));
        corners[1] = new(new(min.X, max.Y), upperLeft);
        corners[2] = corners[3] = new(max, new(lowerRight.X, upperLeft.Y));
        corners[4] = new(new(max.X, min.Y), lowerRight);
    }

    static void Break(in TextLayout setting)
    {
        lines.Clear();
        // A rectangle that was fitted to its text must not break it by a rounding error.
        float limit = setting.Wraps ? setting.Area.Size.X * setting.Scale + 0.5f : float.PositiveInfinity;
        for (int start = 0; start < setting.Text.Length; start = lines[^1].End)
            lines.Add(NextLine(setting, start, limit));
    }

    static Line NextLine(in TextLayout setting, int start, float limit)
    {
        string text = setting.Text;
        Line whole = new(start, start, 0);
        float width = 0;
        for (int i = start; i < text.Length; i++)
        {
            if (text[i] == '\n')
                return new(start, i + 1, width);
            float wider = width + Advance(setting, start, i);
            if (wider > limit && text[i] != ' ' && i > start)
                return whole.End > start ? whole : new(start, i, width);
            if (MayBreakAfter(text, i))
                whole = new(start, i + 1, text[i] == ' ' ? width : wider);
            width = wider;
        }
        return new(start, text.Length, width);
    }

    static bool MayBreakAfter(string text, int i) =>
        text[i] == ' ' || i + 1 < text.Length && (IsJapanese(text[i]) || IsJapanese(text[i + 1])) && !Clinging.Contains(text[i + 1]);

    static bool IsJapanese(char character) => character >= '\u2E80';

    /// <summary>How far the next character stands. Digits take one width, and so do the blanks that pad a number: it keeps its place while it counts.</summary>
    static float Advance(in TextLayout setting, int lineStart, int i)
    {
        char character = setting.Text[i];
        bool pads = character == ' ' && setting.Text.AsSpan(lineStart, i - lineStart).IndexOfAnyExcept(' ') < 0;
        return GlyphOf(setting, pads || char.IsAsciiDigit(character) ? '0' : character).Advance;
    }

    static Glyph GlyphOf(in TextLayout setting, char character) =>
        character < ' ' ? default : setting.Typeface.Glyph(character, setting.Pixels, setting.Bold);
}
