using Silk.NET.OpenGL;
using Stage.World;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>Draws the solids with their shadows, and the sky behind them.</summary>
sealed class WorldRenderer
{
    readonly SolidRenderer solids = new();
    readonly SolidShader shader = new(SurfaceShader.Load());
    readonly SolidShader lines = new(LineShader.Load());
    readonly SolidShader glass = new(GlassShader.Load());
    readonly SkyRenderer skies = new();
    readonly ShadowMap shadows = new();
    readonly int daylightLocation;
    readonly int linesDaylightLocation;
    readonly int glassDaylightLocation;
    readonly int landLocation;
    readonly int vehiclesLocation;
    readonly int toShadowsLocation;
    DaylightUniforms daylight;

    public WorldRenderer()
    {
        daylightLocation = Shader.Location(shader.Program, "daylight");
        linesDaylightLocation = Shader.Location(lines.Program, "daylight");
        glassDaylightLocation = Shader.Location(glass.Program, "daylight");
        landLocation = Shader.Location(shader.Program, "land");
        vehiclesLocation = Shader.Location(shader.Program, "vehicles");
        toShadowsLocation = Shader.Location(shader.Program, "toShadows");
    }

    /// <summary>Begins a camera's picture.</summary>
    /// <returns>Whether there is a world to be drawn.</returns>
    public bool Begin(Camera camera)
    {
        if (!solids.Collect(camera))
            return false;
        daylight = DaylightUniforms.Now(camera);
        Gl.Disable(EnableCap.Blend);
        shadows.Draw(camera, solids);
        Gl.Enable(EnableCap.Blend);
        Gl.UseProgram(shader.Program);
        daylight.Upload(daylightLocation);
        shadows.Show(landLocation, vehiclesLocation);
        Shader.Set(toShadowsLocation, shadows.ToPicture);
        Gl.UseProgram(lines.Program);
        daylight.Upload(linesDaylightLocation);
        Gl.UseProgram(glass.Program);
        daylight.Upload(glassDaylightLocation);
        return true;
    }

    public void Draw(Camera camera, in Frustum frustum, Group group)
    {
        Gl.Disable(EnableCap.Blend);
        solids.Draw(camera, frustum, shader, group);
        // After what stands before it, so that few of its pixels are drawn in vain.
        if (group == Group.All)
            skies.Draw(camera, daylight);
        Gl.Enable(EnableCap.Blend);
        if (group == Group.All)
            solids.DrawFading(camera, frustum, shader);
        Gl.DepthMask(false);
        if (group == Group.All)
            solids.Draw(camera, frustum, lines, Group.Lines);
        solids.Draw(camera, frustum, glass, Group.Glass);
        Gl.DepthMask(true);
    }
}
