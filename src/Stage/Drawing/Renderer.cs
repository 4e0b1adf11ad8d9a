using Raylib_cs;
using Stage.Device;
using Stage.Ui;
using Stage.World;

namespace Stage.Drawing;

/// <summary>Draws the whole picture: what each camera sees, one over the other, and then the canvases that lie over everything.</summary>
sealed class Renderer
{
    readonly GlyphAtlas atlas;
    readonly TriangleBatch batch;
    readonly CanvasRenderer canvases;
    readonly CameraRenderer cameras;

    public Renderer(GlyphAtlas atlas)
    {
        this.atlas = atlas;
        batch = new(atlas);
        canvases = new(batch);
        cameras = new(batch, canvases);
    }

    public void Draw()
    {
        int edition;
        do
        {
            // When the atlas fills up on the way, the texts drawn before that point to the wrong characters.
            edition = atlas.Edition;
            DrawOnce();
        }
        while (edition != atlas.Edition);
    }

    void DrawOnce()
    {
        Rlgl.Viewport(0, 0, Display.Width, Display.Height);
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableBackfaceCulling();
        for (int i = 0; i < Camera.All.Count; i++)
            cameras.Draw(Camera.All[i]);
        foreach (Canvas canvas in Canvas.BackToFront)
            if (canvas.Mode == CanvasMode.Overlay)
                canvases.DrawOnScreen(canvas);
        batch.Flush();
    }
}
