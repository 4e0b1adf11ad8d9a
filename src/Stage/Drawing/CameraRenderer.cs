using Silk.NET.OpenGL;
using Stage.Ui;
using Stage.World;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>Draws what a camera sees, and then whatever lies over its image.</summary>
sealed class CameraRenderer(TriangleBatch batch, CanvasRenderer canvases)
{
    readonly WorldRenderer world = new();
    readonly WorldTextRenderer texts = new(batch);
    readonly StripRenderer strips = new(batch);

    /// <param name="first">Whether the picture is still that of the frame before.</param>
    public void Draw(Camera camera, bool first)
    {
        batch.Flush();
        Gl.Enable(EnableCap.DepthTest);
        bool hasSolids = world.Begin(camera);
        // Only now: shadows are drawn into other pictures, and whoever leaves a picture that has been begun loses time.
        if (first)
            Gl.Clear(ClearBufferMask.ColorBufferBit);
        if (camera.Layers != 0)
            DrawWorld(camera, hasSolids);
        Gl.Disable(EnableCap.DepthTest);
        foreach (Canvas canvas in Canvas.BackToFront)
            if (canvas.Mode == CanvasMode.Camera && canvas.Camera == camera)
                canvases.DrawOnScreen(canvas);
        camera.TellDrawn();
        strips.Draw();
    }

    /// <summary>
    /// The far part of the world first, and the near part over it: over the whole distance at once,
    /// depths are too coarse to tell a distant window from its wall.
    /// </summary>
    void DrawWorld(Camera camera, bool hasSolids)
    {
        // The wider the view, the sooner it shows what stands beside the eye.
        float border = Math.Clamp(camera.Clearance / MathF.Max(camera.HalfHeightAtOneMetre * camera.Aspect, 1), camera.Near, camera.Far);
        if (border < camera.Far)
            DrawPart(camera, new(camera, border, camera.Far), hasSolids, near: false);
        // They overlap a little, so that no gap shows between them.
        if (border > camera.Near)
            DrawPart(camera, new(camera, camera.Near, border * 1.005f), hasSolids, near: border < camera.Far);
    }

    void DrawPart(Camera camera, in Frustum frustum, bool hasSolids, bool near)
    {
        // What has been drawn so far lies behind everything that follows.
        Gl.Clear(ClearBufferMask.DepthBufferBit);
        if (hasSolids && near)
            world.DrawNear(camera, frustum);
        else if (hasSolids)
            world.Draw(camera, frustum);
        texts.Draw(camera, frustum);
        batch.ViewThrough(Matrix4x4.CreateTranslation(-frustum.Eye) * frustum.ToScreen);
        // What lies on a canvas lies in one plane: its order decides, not the depth.
        Gl.DepthMask(false);
        foreach (Canvas canvas in Canvas.BackToFront)
            if (canvas.Mode == CanvasMode.World && camera.Sees(canvas.Object))
                canvases.DrawInWorld(canvas);
        batch.Flush();
        Gl.DepthMask(true);
    }
}
