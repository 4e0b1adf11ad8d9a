using Stage.Device;
using Stage.Scene;

namespace Stage.Typesetting;

/// <summary>Keeps the vertices of one text until its layout changes.</summary>
sealed class TextMesh
{
    TextLayout current;
    TextVertex[] vertices = [];

    public ReadOnlySpan<TextVertex> Update(scoped in TextLayout layout, SceneObject owner)
    {
        int count = layout.Text.Length * Typesetter.VerticesPerCharacter;
        if (layout != current)
        {
            current = layout;
            if (vertices.Length < count)
                vertices = new TextVertex[count];
            Typesetter.SetText(layout, vertices);
            Shape(owner, vertices.AsSpan(0, count));
        }
        return vertices.AsSpan(0, count);
    }

    void Shape(SceneObject owner, Span<TextVertex> shaped)
    {
        for (int i = 0; i < owner.Components.Count; i++)
        {
            if (owner.Components[i] is not { Running: true } component || component is not ITextShaper shaper)
                continue;
            try
            {
                shaper.ModifyMesh(current.Text, shaped);
            }
            catch (Exception fault)
            {
                Log.Error($"{component}: {fault}");
            }
        }
    }
}
