using System.Runtime.InteropServices;
using Stage.Scene;
using Stage.World;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>The light of the world as the shaders take it, and the way that the eye looks.</summary>
[StructLayout(LayoutKind.Sequential)]
unsafe struct DaylightUniforms
{
    /// <summary>The same values under the names that shaders know them by, at the head of each.</summary>
    public const string Declarations = """
        #version 330 core
        uniform vec4 daylight[12];
        #define SUN daylight[0].xyz
        #define SUN_COLOR daylight[1].rgb
        #define ZENITH daylight[2].rgb
        #define HORIZON daylight[3].rgb
        #define GLOW daylight[4].rgb
        #define SUNWARDS daylight[5].xyz
        #define EYE_SKYLIGHT daylight[5].w
        #define LAMP_COLOR daylight[6].rgb
        #define OUTDOOR_LAMPLIGHT daylight[6].w
        #define SKY_COLOR daylight[7].rgb
        #define EYE_AHEAD daylight[8].xyz
        #define PIXEL_AT_ONE_METRE daylight[8].w
        #define GROUND_POINT daylight[9].xy
        #define SPOTLIGHT daylight[10].xyz
        #define SPOTLIGHT_STRENGTH daylight[10].w
        #define SPOTLIGHT_AHEAD daylight[11].xyz

        """;

    const int Parts = 12;

    fixed float values[4 * Parts];

    public static DaylightUniforms Now(Camera camera)
    {
        DaylightUniforms daylight = new();
        Vector3 sun = Vector3.Normalize(Daylight.Sun);
        Vector4* parts = (Vector4*)daylight.values;
        parts[0] = new(sun, 0);
        parts[1] = Light(Daylight.SunColor);
        parts[2] = Light(Daylight.Zenith);
        parts[3] = Light(Daylight.Horizon);
        parts[4] = Light(Daylight.Glow);
        parts[5] = new(Vector3.Normalize(new(sun.X, 0, sun.Z + 1e-6f)), Daylight.SkylightAtEye);
        parts[6] = Light(Daylight.LampColor) with { W = Daylight.OutdoorLamplight };
        parts[7] = SkyColor(parts[2], parts[3]);
        parts[8] = new(camera.Transform.Forward, camera.PixelAtOneMetre);
        Vector3 eye = camera.Transform.Position;
        Vector3 ground = Daylight.GroundPointInScene - eye;
        parts[9] = new(ground.X, ground.Z, 0, 0);
        if (Spotlight.Nearest(eye, out float strength) is { } spotlight)
            (parts[10], parts[11]) = (new(spotlight.Transform.Position - eye, strength), new(spotlight.Transform.Forward, 0));
        return daylight;
    }

    public void Upload(int location)
    {
        fixed (float* first = values)
            Gl.Uniform4(location, Parts, first);
    }

    /// <summary>The whole sky's light. Eyes get used to its colour, so a part of that is lost.</summary>
    static Vector4 SkyColor(Vector4 zenith, Vector4 horizon)
    {
        Vector4 sky = (zenith + horizon) / 2;
        return Vector4.Lerp(sky, new((sky.X + sky.Y + sky.Z) / 3), 0.3f);
    }

    static Vector4 Light(Color color) => new(color.R, color.G, color.B, 0);
}
