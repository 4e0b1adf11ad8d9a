using Silk.NET.OpenGL;
using Stage.World;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>Draws the solids with their shadows, and the sky behind them.</summary>
sealed class WorldRenderer
{
    readonly SolidRenderer solids = new();
    readonly ShadowedShader bodies = new(SurfaceShader.Load(Material.Plain));
    readonly ShadowedShader buried = new(SurfaceShader.Load(Material.Buried));
    readonly ShadowedShader ground = new(SurfaceShader.Load(Material.Ground));
    readonly ShadowedShader treetops = new(SurfaceShader.Load(Material.Treetops));
    readonly SolidShader lines = new(LineShader.Load());
    readonly SolidShader glass = new(GlassShader.Load());
    readonly SkyRenderer skies = new();
    readonly ShadowMap shadows = new();
    readonly int linesDaylightLocation;
    readonly int glassDaylightLocation;
    DaylightUniforms daylight;

    public WorldRenderer()
    {
        linesDaylightLocation = Shader.Location(lines.Program, "daylight");
        glassDaylightLocation = Shader.Location(glass.Program, "daylight");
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
        bodies.Light(daylight, shadows);
        buried.Light(daylight, shadows);
        ground.Light(daylight, shadows);
        treetops.Light(daylight, shadows);
        Gl.UseProgram(lines.Program);
        daylight.Upload(linesDaylightLocation);
        Gl.UseProgram(glass.Program);
        daylight.Upload(glassDaylightLocation);
        return true;
    }

    public void Draw(Camera camera, in Frustum frustum)
    {
        Gl.Disable(EnableCap.Blend);
        // The ground hides what lies below a viaduct, and the sky lies behind everything: so few pixels are drawn in vain.
        solids.Draw(camera, frustum, ground.Solids, SolidGroup.Ground);
        solids.Draw(camera, frustum, treetops.Solids, SolidGroup.Treetops);
        solids.Draw(camera, frustum, buried.Solids, SolidGroup.Buried);
        solids.Draw(camera, frustum, bodies.Solids, SolidGroup.Bodies);
        skies.Draw(camera, daylight);
        solids.Sightlines.SendQueries(frustum);
        Gl.Enable(EnableCap.Blend);
        solids.Draw(camera, frustum, ground.Solids, SolidGroup.FadingGround);
        solids.Draw(camera, frustum, bodies.Solids, SolidGroup.FadingBodies);
        Gl.DepthMask(false);
        solids.Draw(camera, frustum, lines, SolidGroup.Lines);
        solids.Draw(camera, frustum, glass, SolidGroup.Glass);
        Gl.DepthMask(true);
    }

    /// <summary>Draws what is nearer to the eye than any land.</summary>
    public void DrawNear(Camera camera, in Frustum frustum)
    {
        Gl.Disable(EnableCap.Blend);
        solids.Draw(camera, frustum, bodies.Solids, SolidGroup.Movable);
        Gl.Enable(EnableCap.Blend);
        Gl.DepthMask(false);
        solids.Draw(camera, frustum, glass, SolidGroup.Glass);
        Gl.DepthMask(true);
    }
}
