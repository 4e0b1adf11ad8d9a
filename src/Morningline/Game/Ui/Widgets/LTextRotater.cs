using Stage.Scene;
using Stage.Typesetting;

namespace Morningline.Game;

/// <summary>Turns Japanese characters by a quarter, for a text that is itself turned to run downwards.</summary>
public sealed class LTextRotater : Component, ITextShaper
{
    /// <summary>From here on, characters are written upright in a column.</summary>
    const char FirstTurned = '\u1000';

    public string nonrotatableCharacters { get; set; } = "";

    public void Shape(string text, Span<TextVertex> vertices)
    {
        for (int i = 0; i < text.Length; i++)
            if (text[i] >= FirstTurned && !nonrotatableCharacters.Contains(text[i]))
                Turn(vertices.Slice(6 * i, 6));
    }

    static void Turn(Span<TextVertex> character)
    {
        Vector2 middle = (character[0].Position + character[2].Position) / 2;
        foreach (ref TextVertex corner in character)
        {
            Vector2 from = corner.Position - middle;
            corner.Position = middle + new Vector2(-from.Y, from.X);
        }
    }
}
