using Stage.Scene;
using Stage.Typesetting;

namespace Morningline.Game;

/// <summary>Turns Japanese characters by a quarter, for a text that is itself turned to run downwards.</summary>
public sealed class LTextRotater : Component, ITextShaper
{
    /// <summary>From here on, characters are written upright in a column.</summary>
    const char FirstTurned = '\u1000';

    public string nonrotatableCharacters { get; set; } = "";

    /// <summary>Whether a character stays as it is: it is of another script, or named as one that must.</summary>
    public bool IsNonrotatableCharactor(char character) => character < FirstTurned || nonrotatableCharacters.Contains(character);

    public void ModifyMesh(string text, Span<TextVertex> vertices)
    {
        for (int i = 0; i < text.Length; i++)
            if (!IsNonrotatableCharactor(text[i]))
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
