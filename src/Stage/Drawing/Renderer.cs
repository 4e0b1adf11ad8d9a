using Silk.NET.OpenGL;
using Stage.Device;
using Stage.Ui;
using Stage.World;
using static Stage.Drawing.GraphicsCard;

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
        Gl.ClearColor(0, 0, 0, 1);
        Gl.Enable(EnableCap.Blend);
        Gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        Gl.DepthFunc(DepthFunction.Lequal);
        // The world's z axis leads away from the eye, so the sides that one sees run clockwise.
        Gl.FrontFace(FrontFaceDirection.CW);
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
        Gl.Viewport(0, 0, (uint)Display.Width, (uint)Display.Height);
        if (Camera.All.Count == 0)
            Gl.Clear(ClearBufferMask.ColorBufferBit);
        for (int i = 0; i < Camera.All.Count; i++)
            cameras.Draw(Camera.All[i], first: i == 0);
        foreach (Canvas canvas in Canvas.BackToFront)
            if (canvas.Mode == CanvasMode.Overlay)
                canvases.DrawOnScreen(canvas);
        batch.Flush();
    }
}
