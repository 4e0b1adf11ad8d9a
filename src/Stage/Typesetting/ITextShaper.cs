namespace Stage.Typesetting;

/// <summary>Rewrites the vertices of the text on its object before they are drawn: six a character, blanks and line breaks included, in the order of the characters.</summary>
public interface ITextShaper
{
    void ModifyMesh(string text, Span<TextVertex> vertices);
}
