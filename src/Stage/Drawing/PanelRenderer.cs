using Stage.Scene;
using Stage.Ui;

namespace Stage.Drawing;

/// <summary>Draws the panels of a canvas.</summary>
sealed class PanelRenderer(TriangleBatch batch)
{
    /// <summary>The vertices of a rectangle's two triangles.</summary>
    static readonly Vector2[] quad = [new(-1, -1), new(-1, 1), new(1, 1), new(1, 1), new(1, -1), new(-1, -1)];

    public void Draw(Image image, in DisplayItem shown, bool onScreen)
    {
        Vector3 right = new(shown.Place.M11, shown.Place.M12, shown.Place.M13);
        Vector3 up = new(shown.Place.M21, shown.Place.M22, shown.Place.M23);
        Vector3 middle = Vector3.Transform(new Vector3(shown.Area.Middle, 0), shown.Place);
        (float width, float height) = (right.Length(), up.Length());
        Vector2 half = shown.Area.Size / 2 * new Vector2(width, height);
        if (!(half.X > 0 && half.Y > 0))
            return;
        float border = image.BorderWidth * height;
        if (onScreen && right.Y == 0 && up.X == 0)
        {
            (middle.X, half.X) = PixelSnapping.Fit(middle.X, half.X);
            (middle.Y, half.Y) = PixelSnapping.Fit(middle.Y, half.Y);
            border = PixelSnapping.Width(border);
        }
        Vertex vertex = new()
        {
            HalfSize = half,
            CornerRadius = MathF.Min(image.CornerRadius * height, MathF.Min(half.X, half.Y)),
            BorderWidth = border,
            BorderColor = new(image.BorderColor, shown.Opacity),
        };
        // The smooth edge of a panel that lies between pixels reaches a little beyond it.
        Vector2 reach = half + (onScreen ? Vector2.One : Vector2.Zero);
        Color32 upper = new(image.Color, shown.Opacity);
        Color32 lower = new(image.LowerColor ?? image.Color, shown.Opacity);
        Span<Vertex> vertices = batch.Add(quad.Length);
        for (int i = 0; i < quad.Length; i++)
        {
            vertex.Place = quad[i] * reach;
            vertex.Position = middle + right / width * vertex.Place.X + up / height * vertex.Place.Y;
            vertex.Color = quad[i].Y > 0 ? upper : lower;
            vertices[i] = vertex;
        }
    }
}
