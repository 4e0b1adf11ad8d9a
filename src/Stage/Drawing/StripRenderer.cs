using Stage.Device;
using Stage.Ui;

namespace Stage.Drawing;

/// <summary>Draws the triangle strips that wait, with smooth sides.</summary>
sealed class StripRenderer(TriangleBatch batch)
{
    public void Draw()
    {
        if (Strips.Count == 0)
            return;
        batch.ViewPixels();
        for (int i = 0; i < Strips.Count; i++)
            Draw(Strips.Strip(i));
        Strips.Clear();
    }

    void Draw(ReadOnlySpan<StripVertex> strip)
    {
        for (int i = 2; i < strip.Length; i++)
        {
            Span<Vertex> vertices = batch.Add(3);
            for (int j = 0; j < 3; j++)
                vertices[j] = Corner(strip, i - 2 + j);
        }
    }

    /// <summary>The vertices of a strip lie on its two sides by turns. It is drawn as a panel without ends, and a pixel wider than it is, for its smooth sides.</summary>
    static Vertex Corner(ReadOnlySpan<StripVertex> strip, int index)
    {
        Vector2 screen = new(Display.Width, Display.Height);
        Vector2 place = strip[index].Place * screen;
        Vector2 opposite = strip[Math.Min(index ^ 1, strip.Length - 1)].Place * screen;
        float half = MathF.Max(Vector2.Distance(place, opposite) / 2, 1e-3f);
        Vector2 outwards = (place - opposite) / 2 / half;
        return new()
        {
            Position = new(place + outwards, 0),
            Place = new(0, (1 + 1 / half) * (index % 2 * 2 - 1)),
            HalfSize = new(float.MaxValue, 1),
            Color = new(strip[index].Color),
        };
    }
}
