using System.Runtime.InteropServices;

namespace Stage.Typesetting;

/// <summary>Breaks texts into lines and puts two triangles round each character. It works in pixels, so that glyphs fall on whole ones.</summary>
static class Typesetter
{
    public const int VerticesPerCharacter = 6;

    /// <summary>In heights of a character.</summary>
    const float LineHeight = 1.35f, MiddleAboveBaseline = 0.37f;

    /// <summary>A line that is hardly too long still fits: a rectangle that was fitted to its text must not break it by a rounding error.</summary>
    const float SlackPixels = 0.5f;

    const char Ellipsis = '…';
    const string NeverBeginALine = "、。，．！？：；）」』】ー…";

    static readonly List<Line> lines = [];

    /// <summary>The typeface of all texts.</summary>
    public static ITypeface Typeface { get; set; } = new PlainTypeface();

    /// <summary>The characters from Start up to End, and their width without the blank at which the line was broken.</summary>
    readonly record struct Line(int Start, int End, float Width);

    public static Vector2 Measure(in TextLayout layout)
    {
        Break(layout);
        float width = 0;
        foreach (Line line in lines)
            width = MathF.Max(width, line.Width);
        return new(width, lines.Count * layout.CharacterPixels * LineHeight);
    }

    /// <summary>Fills in the vertices of each character, as seen from the pivot, in the units of the layout's area.</summary>
    public static void SetText(in TextLayout layout, Span<TextVertex> vertices)
    {
        Break(layout);
        Vector2 corner = layout.Area.Min * layout.PixelsPerUnit;
        Vector2 free = layout.Area.Size * layout.PixelsPerUnit - new Vector2(0, lines.Count * layout.CharacterPixels * LineHeight);
        float middle = corner.Y + free.Y * layout.VerticalAlign + (lines.Count - 0.5f) * layout.CharacterPixels * LineHeight;
        foreach (Line line in CollectionsMarshal.AsSpan(lines))
        {
            bool cut = layout.Ellipsis && line.Width > free.X + SlackPixels;
            float start = cut ? corner.X : corner.X + (free.X - line.Width) * (int)layout.Align / 2;
            Vector2 pen = new(MathF.Round(start), MathF.Round(middle - layout.CharacterPixels * MiddleAboveBaseline));
            if (cut)
                SetCutLine(layout, line, pen, free.X, vertices);
            else
                SetLine(layout, line, pen, vertices);
            middle -= layout.CharacterPixels * LineHeight;
        }
    }

    /// <summary>Gives the place after the line's last character.</summary>
    static Vector2 SetLine(in TextLayout layout, Line line, Vector2 pen, Span<TextVertex> vertices)
    {
        for (int i = line.Start; i < line.End; i++)
        {
            float cell = Advance(layout, line.Start, i);
            SetGlyph(layout, layout.Text[i], i, pen, cell, vertices);
            pen.X += cell;
        }
        return pen;
    }

    /// <summary>Sets as much of a line as there is room for. Whatever comes after the ellipsis has no extent.</summary>
    static void SetCutLine(in TextLayout layout, Line line, Vector2 pen, float room, Span<TextVertex> vertices)
    {
        float ellipsisWidth = GlyphOf(layout, Ellipsis).Advance;
        int end = line.Start;
        for (float width = ellipsisWidth; end < line.End - 1; end++)
            if ((width += Advance(layout, line.Start, end)) > room)
                break;
        while (end > line.Start && layout.Text[end - 1] == ' ')
            end--;
        pen = SetLine(layout, line with { End = end }, pen, vertices);
        // A Japanese font has these dots at half the height, where they belong only behind Japanese.
        if (end > line.Start && !IsJapanese(layout.Text[end - 1]))
            pen.Y -= MathF.Round(GlyphOf(layout, Ellipsis).LowerLeft.Y);
        SetGlyph(layout, Ellipsis, end, pen, ellipsisWidth, vertices);
        vertices[((end + 1) * VerticesPerCharacter)..(line.End * VerticesPerCharacter)].Clear();
    }

    /// <summary>Puts a character into the middle of its cell. Small letters fall on quarters of a pixel: on whole ones their distances would differ visibly.</summary>
    static void SetGlyph(in TextLayout layout, char character, int index, Vector2 pen, float cell, Span<TextVertex> vertices)
    {
        const int stepsAPixel = 4;
        const float smallPixels = 32;
        Glyph glyph = GlyphOf(layout, character);
        float x = pen.X + (cell - glyph.Advance) / 2;
        float whole = MathF.Round(x);
        if (layout.CharacterPixels < smallPixels && !IsJapanese(character) && character > ' ')
        {
            x = MathF.Round(x * stepsAPixel) / stepsAPixel;
            whole = MathF.Floor(x);
            glyph = layout.Typeface.Glyph(character, layout.CharacterPixels, layout.Bold, x - whole);
        }
        Vector2 min = new Vector2(whole, pen.Y) + glyph.LowerLeft;
        SetVertices(vertices.Slice(index * VerticesPerCharacter, VerticesPerCharacter), min / layout.PixelsPerUnit, (min + glyph.Size) / layout.PixelsPerUnit, glyph);
    }

    static void SetVertices(Span<TextVertex> vertices, Vector2 min, Vector2 max, in Glyph glyph)
    {
        (Vector2 upperLeft, Vector2 lowerRight) = (glyph.AtlasUpperLeft, glyph.AtlasLowerRight);
        vertices[0] = vertices[5] = new(min, new(upperLeft.X, lowerRight.Y));
        vertices[1] = new(new(min.X, max.Y), upperLeft);
        vertices[2] = vertices[3] = new(max, new(lowerRight.X, upperLeft.Y));
        vertices[4] = new(new(max.X, min.Y), lowerRight);
    }

    static void Break(in TextLayout layout)
    {
        lines.Clear();
        float limit = layout.Wraps ? layout.Area.Size.X * layout.PixelsPerUnit + SlackPixels : float.PositiveInfinity;
        for (int start = 0; start < layout.Text.Length; start = lines[^1].End)
            lines.Add(NextLine(layout, start, limit));
    }

    static Line NextLine(in TextLayout layout, int start, float limit)
    {
        string text = layout.Text;
        Line untilBreak = new(start, start, 0);
        float width = 0;
        for (int i = start; i < text.Length; i++)
        {
            if (text[i] == '\n')
                return new(start, i + 1, width);
            float wider = width + Advance(layout, start, i);
            if (wider > limit && text[i] != ' ' && i > start)
                return untilBreak.End > start ? untilBreak : new(start, i, width);
            if (MayBreakAfter(text, i))
                untilBreak = new(start, i + 1, text[i] == ' ' ? width : wider);
            width = wider;
        }
        return new(start, text.Length, width);
    }

    static bool MayBreakAfter(string text, int i) =>
        text[i] == ' ' || i + 1 < text.Length && (IsJapanese(text[i]) || IsJapanese(text[i + 1])) && !NeverBeginALine.Contains(text[i + 1]);

    public static bool IsJapanese(char character) => character >= '\u2E80';

    /// <summary>How far the next character stands. Digits take one width, and so do the blanks that pad a number: it keeps its place while it counts.</summary>
    static float Advance(in TextLayout layout, int lineStart, int i)
    {
        char character = layout.Text[i];
        bool pads = character == ' ' && layout.Text.AsSpan(lineStart, i - lineStart).IndexOfAnyExcept(' ') < 0;
        return GlyphOf(layout, pads || char.IsAsciiDigit(character) ? '0' : character).Advance;
    }

    static Glyph GlyphOf(in TextLayout layout, char character) =>
        character < ' ' ? default : layout.Typeface.Glyph(character, layout.CharacterPixels, layout.Bold);
}
