using Stage.Device;
using Stage.Ui;
using Rlgl = Raylib_cs.Rlgl;

namespace Stage.Drawing;

/// <summary>Draws the panels and texts of a canvas.</summary>
sealed class CanvasPainter(Brush brush)
{
    /// <summary>A thinner panel is a line, and keeps its width wherever it lies.</summary>
    const float Line = 4;

    /// <summary>Keeps two panels that share an edge on the same side of a pixel's middle.</summary>
    const float Bias = 1 / 64f;

    /// <summary>The corners of a rectangle's two triangles.</summary>
    static readonly Vector2[] quad = [new(-1, -1), new(-1, 1), new(1, 1), new(1, 1), new(1, -1), new(-1, -1)];

    public void PaintOnScreen(Canvas canvas)
    {
        Area screen = new(Vector2.Zero, new(Display.Width, Display.Height));
        Area open = screen;
        brush.ViewPixels();
        foreach (ref readonly Shown shown in canvas.Look())
        {
            Area covered = shown.Area.Placed(shown.Place);
            if (covered.Within(shown.Clip).Empty)
                continue;
            // Only what a mask really cuts needs a window of its own, and with it a drawing call.
            Area needed = covered.Within(shown.Clip) == covered ? screen : shown.Clip;
            if (needed != open)
                Open(open = needed);
            Paint(shown, onScreen: true);
        }
        if (open != screen)
            Open(screen);
    }

    public void PaintInWorld(Canvas canvas)
    {
        foreach (ref readonly Shown shown in canvas.Look())
            Paint(shown, onScreen: false);
    }

    void Paint(in Shown shown, bool onScreen)
    {
        if (shown.Graphic is Image image)
            Paint(image, shown, onScreen);
        else if (shown.Graphic is Text text)
            brush.Text(text.Vertices, shown.Place, new(text.Color, shown.Opacity));
    }

    void Paint(Image image, in Shown shown, bool onScreen)
    {
        Vector3 right = new(shown.Place.M11, shown.Place.M12, shown.Place.M13);
        Vector3 up = new(shown.Place.M21, shown.Place.M22, shown.Place.M23);
        float unit = up.Length();
        Vector3 middle = Vector3.Transform(new Vector3(shown.Area.Middle, 0), shown.Place);
        Vector2 half = shown.Area.Size / 2 * new Vector2(right.Length(), unit);
        if (shown.Area.Empty || half.X * half.Y == 0)
            return;
        float border = image.Border * unit;
        if (onScreen && right.Y == 0 && up.X == 0)
        {
            (middle.X, half.X) = Snap(middle.X, half.X);
            (middle.Y, half.Y) = Snap(middle.Y, half.Y);
            border = border > 0 ? MathF.Max(1, MathF.Round(border)) : 0;
        }

        Vertex corner = new()
        {
            Half = half,
            Corner = MathF.Min(image.Corner * unit, MathF.Min(half.X, half.Y)),
            Border = border,
            BorderColor = new(image.BorderColor, shown.Opacity),
        };
        Tone upper = new(image.Color, shown.Opacity);
        Tone lower = new(image.LowerColor ?? image.Color, shown.Opacity);
        // The smooth edge of a panel that lies between pixels reaches a little beyond it.
        Vector2 reach = half + (onScreen ? Vector2.One : Vector2.Zero);
        right = Vector3.Normalize(right);
        up = Vector3.Normalize(up);
        Span<Vertex> corners = brush.Add(6);
        for (int i = 0; i < 6; i++)
        {
            corner.Place = quad[i] * reach;
            corner.Position = middle + right * corner.Place.X + up * corner.Place.Y;
            corner.Color = corner.Place.Y > 0 ? upper : lower;
            corners[i] = corner;
        }
    }

    /// <summary>Puts two opposite edges between pixels, where they are sharp.</summary>
    static (float Middle, float Half) Snap(float middle, float half)
    {
        float low = Whole(middle - half);
        float high = half * 2 < Line ? low + MathF.Max(1, Whole(half * 2)) : Whole(middle + half);
        return ((low + high) / 2, (high - low) / 2);
    }

    static float Whole(float pixels) => MathF.Floor(pixels + 0.5f + Bias);

    /// <summary>Lets drawing change only the pixels of an area.</summary>
    void Open(Area area)
    {
        brush.Flush();
        Rlgl.EnableScissorTest();
        Vector2 min = new(Whole(area.Min.X), Whole(area.Min.Y));
        Vector2 size = new Vector2(Whole(area.Max.X), Whole(area.Max.Y)) - min;
        Rlgl.Scissor((int)min.X, (int)min.Y, (int)size.X, (int)size.Y);
    }
}
