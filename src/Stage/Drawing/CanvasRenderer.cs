using Silk.NET.OpenGL;
using Stage.Device;
using Stage.Scene;
using Stage.Typesetting;
using Stage.Ui;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>Draws the panels and texts of a canvas.</summary>
sealed class CanvasRenderer(TriangleBatch batch)
{
    readonly PanelRenderer panels = new(batch);

    public void DrawOnScreen(Canvas canvas)
    {
        Area screen = new(Vector2.Zero, new(Display.Width, Display.Height));
        Area opening = screen;
        batch.ViewPixels();
        foreach (ref readonly DisplayItem shown in canvas.DisplayItems())
        {
            Area whole = Extent(shown).Placed(shown.Place);
            Area seen = whole.Within(shown.Clip);
            if (seen.Empty)
                continue;
            // Another opening costs a drawing call, so whatever fits through this one goes through it.
            Area needed = seen != whole ? shown.Clip : whole.Within(opening) == whole ? opening : screen;
            if (needed != opening)
                Scissor(opening = needed, screen);
            Draw(shown, onScreen: true);
        }
        if (opening != screen)
            Scissor(screen, screen);
    }

    public void DrawInWorld(Canvas canvas)
    {
        foreach (ref readonly DisplayItem shown in canvas.DisplayItems())
            Draw(shown, onScreen: false);
    }

    void Draw(in DisplayItem shown, bool onScreen)
    {
        if (shown.Graphic is Image image)
            panels.Draw(image, shown, onScreen);
        else if (shown.Graphic is Text text)
            batch.AddText(text.Vertices, shown.Place, new(text.Color, shown.Opacity));
    }

    /// <summary>Where a graphic has colour. A text may be longer than its rectangle.</summary>
    static Area Extent(in DisplayItem shown)
    {
        if (shown.Graphic is not Text text)
            return shown.Area;
        (Vector2 min, Vector2 max) = (new(float.PositiveInfinity), new(float.NegativeInfinity));
        foreach (ref readonly TextVertex vertex in text.Vertices)
            (min, max) = (Vector2.Min(min, vertex.Position), Vector2.Max(max, vertex.Position));
        return new(min, max);
    }

    /// <summary>Lets drawing change only the pixels of an area.</summary>
    void Scissor(Area area, Area screen)
    {
        batch.Flush();
        if (area == screen)
        {
            // An opening of the screen's size would stay when the window grows.
            Gl.Disable(EnableCap.ScissorTest);
            return;
        }
        Gl.Enable(EnableCap.ScissorTest);
        Vector2 min = new(PixelSnapping.Edge(area.Min.X), PixelSnapping.Edge(area.Min.Y));
        Vector2 size = new Vector2(PixelSnapping.Edge(area.Max.X), PixelSnapping.Edge(area.Max.Y)) - min;
        Gl.Scissor((int)min.X, (int)min.Y, (uint)size.X, (uint)size.Y);
    }
}
