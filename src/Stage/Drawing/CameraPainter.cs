using Raylib_cs;
using Stage.Scene;
using Stage.Ui;

namespace Stage.Drawing;

/// <summary>Draws what a camera sees, and then whatever lies over its image.</summary>
sealed class CameraPainter(Brush brush, CanvasPainter canvases)
{
    readonly SignPainter signs = new(brush);
    readonly StripPainter strips = new(brush);

    public void Paint(Camera camera)
    {
        PaintWorld(camera);
        foreach (Canvas canvas in Canvas.BackToFront)
            if (canvas.Mode == CanvasMode.Camera && canvas.Camera == camera)
                canvases.PaintOnScreen(canvas);
        Cast.AfterCamera(camera);
        strips.Paint();
    }

    void PaintWorld(Camera camera)
    {
        ForgetDepth();
        Rlgl.EnableDepthTest();
        Matrix4x4 lens = Lens(camera);
        signs.Paint(camera, lens);
        brush.View(Matrix4x4.CreateTranslation(-camera.Transform.Position) * lens);
        // What lies on a canvas lies in one plane: its order decides, not the depth.
        Rlgl.DisableDepthMask();
        foreach (Canvas canvas in Canvas.BackToFront)
            if (canvas.Mode == CanvasMode.World && camera.Sees(canvas.Object))
                canvases.PaintInWorld(canvas);
        brush.Flush();
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
    }

    /// <summary>What the camera before has drawn lies behind everything that this one sees.</summary>
    static void ForgetDepth()
    {
        Rlgl.ColorMask(false, false, false, false);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }

    /// <summary>Takes places in the world, as seen from the camera's own, to the screen.</summary>
    static Matrix4x4 Lens(Camera camera)
    {
        float height = 1 / MathF.Tan(camera.FieldOfView * MathF.PI / 360);
        float depth = camera.Far - camera.Near;
        Matrix4x4 projection = new(
            height / camera.Aspect, 0, 0, 0,
            0, height, 0, 0,
            0, 0, (camera.Far + camera.Near) / depth, 1,
            0, 0, -2 * camera.Far * camera.Near / depth, 0);
        return Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(camera.Transform.Rotation)) * projection;
    }
}
