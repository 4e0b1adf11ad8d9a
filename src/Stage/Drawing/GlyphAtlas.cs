using Silk.NET.OpenGL;
using SkiaSharp;
using Stage.Device;
using Stage.Typesetting;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>Draws each character once, in the size in which it is shown, into one picture that all texts share.</summary>
sealed unsafe class GlyphAtlas : ITypeface
{
    const int FirstSize = 1024;

    /// <summary>Every graphics card takes a picture of this size.</summary>
    const int LargestSize = 4096;

    const float LargestCharacterPixels = 1000;

    readonly Dictionary<(char Character, float Pixels, bool Bold, float Shift), Glyph> glyphs = [];

    /// <summary>The system takes as long to find its fonts as the window takes to open, so the one happens during the other.</summary>
    readonly Task<Fonts> fonts = Task.Run(() => new Fonts());

    readonly SKPaint ink = new() { Color = SKColors.White, IsAntialias = true };
    ShelfPacker shelves = new(FirstSize);
    SKBitmap picture = Blank(FirstSize);
    uint texture;
    int textureSize;
    int firstChangedRow = int.MaxValue;
    int changedRowsEnd;

    public int Edition { get; private set; }

    /// <summary>Throws a <see cref="MissingDeviceException"/> where there are none.</summary>
    public void RequireFonts() => fonts.GetAwaiter().GetResult();

    public Glyph Glyph(char character, float pixels, bool bold, float shift)
    {
        if (!glyphs.TryGetValue((character, pixels, bold, shift), out Glyph glyph))
        {
            // Drawing may clear the table to make room, so the entry comes after it.
            glyph = Draw(character, pixels, bold, shift);
            glyphs[(character, pixels, bold, shift)] = glyph;
        }
        return glyph;
    }

    /// <summary>The picture on the graphics card, after whatever was drawn since the last call has been sent there.</summary>
    public uint Texture()
    {
        if (textureSize != picture.Width)
        {
            if (texture != 0)
                Gl.DeleteTexture(texture);
            textureSize = picture.Width;
            texture = Gl.GenTexture();
            Gl.BindTexture(TextureTarget.Texture2D, texture);
            Gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.R8, (uint)textureSize, (uint)textureSize, 0, PixelFormat.Red, PixelType.UnsignedByte, null);
            Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
            Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
            (firstChangedRow, changedRowsEnd) = (0, textureSize);
        }
        if (firstChangedRow < changedRowsEnd)
        {
            byte* rows = (byte*)picture.GetPixels() + firstChangedRow * textureSize;
            Gl.BindTexture(TextureTarget.Texture2D, texture);
            Gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, firstChangedRow, (uint)textureSize, (uint)(changedRowsEnd - firstChangedRow), PixelFormat.Red, PixelType.UnsignedByte, rows);
            (firstChangedRow, changedRowsEnd) = (int.MaxValue, 0);
        }
        return texture;
    }

    Glyph Draw(char character, float pixels, bool bold, float shift)
    {
        // Variation selectors take no space.
        if (character is >= '\uFE00' and <= '\uFE0F')
            return default;
        SKFont font = fonts.Result.For(character, bold);
        font.Size = Math.Min(pixels, LargestCharacterPixels);
        ReadOnlySpan<char> text = [character];
        float advance = font.MeasureText(text, out SKRect bounds);
        if (bounds.IsEmpty)
            return new(advance, Vector2.Zero, Vector2.Zero, Vector2.Zero, Vector2.Zero);

        bounds.Offset(shift, 0);
        // One clear pixel on each side keeps the neighbours out when a turned text is smoothed.
        SKRectI box = SKRectI.Ceiling(bounds, outwards: true);
        box.Inflate(1, 1);
        (int x, int y) = MakeRoom(box.Width, box.Height);
        using (SKCanvas canvas = new(picture))
            canvas.DrawText(character.ToString(), x - box.Left + shift, y - box.Top, SKTextAlign.Left, font, ink);
        firstChangedRow = Math.Min(firstChangedRow, y);
        changedRowsEnd = Math.Max(changedRowsEnd, y + box.Height);
        Vector2 upperLeft = new(x, y);
        Vector2 size = new(box.Width, box.Height);
        return new(advance, new(box.Left, -box.Bottom), size, upperLeft / picture.Width, (upperLeft + size) / picture.Width);
    }

    /// <summary>A free place in the picture. When it is full it starts anew, larger if it can, with the characters that are still in use.</summary>
    (int X, int Y) MakeRoom(int width, int height)
    {
        int x, y;
        while (!shelves.Place(width, height, out x, out y))
        {
            int size = Math.Min(picture.Width * 2, LargestSize);
            picture.Dispose();
            picture = Blank(size);
            shelves = new(size);
            glyphs.Clear();
            (firstChangedRow, changedRowsEnd) = (0, size);
            Edition++;
        }
        return (x, y);
    }

    static SKBitmap Blank(int size)
    {
        SKBitmap blank = new(size, size, SKColorType.Alpha8, SKAlphaType.Premul);
        blank.Erase(SKColors.Transparent);
        return blank;
    }
}
