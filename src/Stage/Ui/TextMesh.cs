using Stage.Device;
using Stage.Scene;

namespace Stage.Ui;

/// <summary>Keeps the vertices of one text until its setting changes.</summary>
sealed class TextMesh
{
    TextLayout current;
    TextVertex[] vertices = [];

    public ReadOnlySpan<TextVertex> Take(scoped in TextLayout setting, SceneObject owner)
    {
        int count = setting.Text.Length * Typesetter.Corners;
        if (setting != current)
        {
            current = setting;
            if (vertices.Length < count)
                vertices = new TextVertex[count];
            Typesetter.Set(setting, vertices);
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
                shaper.Shape(current.Text, shaped);
            }
            catch (Exception fault)
            {
                Log.Error($"{component}: {fault}");
            }
        }
    }
}
