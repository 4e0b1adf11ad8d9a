using Raylib_cs;
using Stage.World;

namespace Stage.Drawing;

/// <summary>Draws the solids with their shadows, and the sky behind them.</summary>
sealed unsafe class WorldRenderer
{
    readonly SolidRenderer solids = new();
    readonly SolidShader shader = new(SurfaceShader.Load());
    readonly SolidShader glass = new(GlassShader.Load());
    readonly SkyRenderer skies = new();
    readonly ShadowMap shadows = new();
    readonly int airSlot;
    readonly int glassAirSlot;
    readonly int landSlot;
    readonly int vehiclesSlot;
    readonly int toShadowsSlot;
    DaylightUniforms air;

    public WorldRenderer()
    {
        airSlot = Shader.Slot(shader.Program, "air");
        glassAirSlot = Shader.Slot(glass.Program, "air");
        landSlot = Shader.Slot(shader.Program, "land");
        vehiclesSlot = Shader.Slot(shader.Program, "vehicles");
        toShadowsSlot = Shader.Slot(shader.Program, "toShadows");
    }

    /// <summary>Begins a camera's picture.</summary>
    /// <returns>Whether there is a world to be drawn.</returns>
    public bool Look(Camera camera)
    {
        if (!solids.Look(camera))
            return false;
        air = DaylightUniforms.Now(camera.Transform.Forward);
        Rlgl.DisableColorBlend();
        shadows.Paint(camera, solids);
        Rlgl.EnableColorBlend();
        Rlgl.EnableShader(shader.Program);
        air.Tell(airSlot);
        shadows.Show(landSlot, vehiclesSlot);
        Rlgl.SetUniformMatrix(toShadowsSlot, Matrix4x4.Transpose(shadows.ToPicture));
        Rlgl.EnableShader(glass.Program);
        air.Tell(glassAirSlot);
        return true;
    }

    public void Paint(Camera camera, in Frustum lens, Group group)
    {
        Rlgl.DisableColorBlend();
        solids.Paint(camera, lens, shader, group);
        // After what stands before it, so that few of its pixels are drawn in vain.
        if (group == Group.All)
            skies.Paint(camera, air);
        Rlgl.EnableColorBlend();
        Rlgl.DisableDepthMask();
        solids.Paint(camera, lens, glass, Group.Glass);
        Rlgl.EnableDepthMask();
    }
}
