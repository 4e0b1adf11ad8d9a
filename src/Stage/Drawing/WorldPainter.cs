using Raylib_cs;
using Stage.Scene;
using Color = Stage.Ui.Color;

namespace Stage.Drawing;

/// <summary>Draws the solids and the sky behind them.</summary>
sealed class WorldPainter
{
    readonly SolidPainter solids = new();
    readonly SkyPainter skies = new();
    readonly Vector4[] air = new Vector4[5];

    /// <param name="sky">Whether the sky is to be drawn behind the solids.</param>
    public void Paint(Camera camera, in Lens lens, bool sky)
    {
        // Where nothing stands, there is no world to have a sky.
        if (!SeesSolids(camera))
            return;
        air[0] = new(Vector3.Normalize(Daylight.Sun), Daylight.Sight);
        air[1] = Light(Daylight.SunColor);
        air[2] = Light(Daylight.Zenith);
        air[3] = Light(Daylight.Horizon);
        air[4] = Light(Daylight.LampColor) with { W = Daylight.Lamps };
        Rlgl.DisableColorBlend();
        solids.Paint(camera, lens, air);
        // After what stands before it, so that few of its pixels are drawn in vain.
        if (sky)
            skies.Paint(camera, air);
        Rlgl.EnableColorBlend();
    }

    static bool SeesSolids(Camera camera)
    {
        for (int i = 0; i < Solid.Standing.Count; i++)
            if (camera.Sees(Solid.Standing[i].Object))
                return true;
        return false;
    }

    static Vector4 Light(Color color) => new(color.R, color.G, color.B, 1);
}
