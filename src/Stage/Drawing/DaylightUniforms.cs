using System.Runtime.InteropServices;
using Raylib_cs;
using Stage.Scene;
using Stage.World;
using Color = Stage.Scene.Color;

namespace Stage.Drawing;

/// <summary>The daylight as the graphics card's programs take it.</summary>
[StructLayout(LayoutKind.Sequential)]
unsafe struct DaylightUniforms
{
    /// <summary>The same values in a program's own words.</summary>
    public const string Names = """
        #version 400 core
        uniform vec4 air[9];
        #define SUN air[0].xyz
        #define SUN_COLOR air[1].rgb
        #define ZENITH air[2].rgb
        #define HORIZON air[3].rgb
        #define GLOW air[4].rgb
        #define SUNWARDS air[5].xyz
        #define OVERHEAD air[5].w
        #define LAMP_COLOR air[6].rgb
        #define LAMPS air[6].w
        #define SKY_LIGHT air[7].rgb
        #define AHEAD air[8].xyz

        """;

    const int Parts = 9;

    fixed float values[4 * Parts];

    /// <param name="ahead">Where the camera looks.</param>
    public static DaylightUniforms Now(Vector3 ahead)
    {
        DaylightUniforms air = new();
        Vector3 sun = Vector3.Normalize(Daylight.Sun);
        Vector4* parts = (Vector4*)air.values;
        parts[0] = new(sun, 0);
        parts[1] = Light(Daylight.SunColor);
        parts[2] = Light(Daylight.Zenith);
        parts[3] = Light(Daylight.Horizon);
        parts[4] = Light(Daylight.Glow);
        parts[5] = new(Vector3.Normalize(new(sun.X, 0, sun.Z + 1e-6f)), Daylight.Overhead);
        parts[6] = Light(Daylight.LampColor) with { W = Daylight.Lamps };
        parts[7] = SkyLight(parts[2], parts[3]);
        parts[8] = new(ahead, 0);
        return air;
    }

    public void Tell(int slot)
    {
        fixed (float* first = values)
            Rlgl.SetUniform(slot, first, (int)ShaderUniformDataType.Vec4, Parts);
    }

    /// <summary>The whole sky's light. Eyes get used to its colour, so half of that is left.</summary>
    static Vector4 SkyLight(Vector4 zenith, Vector4 horizon)
    {
        Vector4 sky = (zenith + horizon) / 2;
        return Vector4.Lerp(sky, new((sky.X + sky.Y + sky.Z) / 3), 0.5f);
    }

    static Vector4 Light(Color color) => new(color.R, color.G, color.B, 0);
}
