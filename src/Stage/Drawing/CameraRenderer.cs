using Raylib_cs;
using Stage.Scene;
using Stage.Ui;
using Stage.World;

namespace Stage.Drawing;

/// <summary>Draws what a camera sees, and then whatever lies over its image.</summary>
sealed class CameraRenderer(TriangleBatch brush, CanvasRenderer canvases)
{
    /// <summary>So many metres ahead, the near part of the world ends and the far part begins. No land comes so near to an eye, only what moves with it.</summary>
    const float Border = 1.5f;

    readonly WorldRenderer world = new();
    readonly WorldTextRenderer signs = new(brush);
    readonly StripRenderer strips = new(brush);

    public void Paint(Camera camera)
    {
        PaintWorld(camera);
        foreach (Canvas canvas in Canvas.BackToFront)
            if (canvas.Mode == CanvasMode.Camera && canvas.Camera == camera)
                canvases.PaintOnScreen(canvas);
        Scheduler.AfterCamera(camera);
        strips.Paint();
    }

    /// <summary>
    /// The far part of the world first, and the near part over it: over the whole distance at once,
    /// depths are too coarse to tell a distant window from its wall.
    /// </summary>
    void PaintWorld(Camera camera)
    {
        brush.Flush();
        Rlgl.EnableDepthTest();
        bool land = world.Look(camera);
        float border = Math.Clamp(Border, camera.Near, camera.Far);
        if (border < camera.Far)
            PaintPart(camera, new(camera, border, camera.Far), land, Group.All);
        // They overlap a little, so that no gap shows between them.
        if (border > camera.Near)
            PaintPart(camera, new(camera, camera.Near, border * 1.005f), land, border < camera.Far ? Group.Vehicles : Group.All);
        Rlgl.DisableDepthTest();
    }

    void PaintPart(Camera camera, in Frustum lens, bool land, Group group)
    {
        ForgetDepth();
        if (land)
            world.Paint(camera, lens, group);
        signs.Paint(camera, lens);
        brush.View(Matrix4x4.CreateTranslation(-lens.Eye) * lens.ToScreen);
        // What lies on a canvas lies in one plane: its order decides, not the depth.
        Rlgl.DisableDepthMask();
        foreach (Canvas canvas in Canvas.BackToFront)
            if (canvas.Mode == CanvasMode.World && camera.Sees(canvas.Object))
                canvases.PaintInWorld(canvas);
        brush.Flush();
        Rlgl.EnableDepthMask();
    }

    /// <summary>What has been drawn so far lies behind everything that follows.</summary>
    static void ForgetDepth()
    {
        Rlgl.ColorMask(false, false, false, false);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }
}
