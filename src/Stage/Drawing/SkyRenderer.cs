using Silk.NET.OpenGL;
using Stage.World;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>Draws the sky wherever nothing stands before it.</summary>
sealed unsafe class SkyRenderer
{
    readonly uint shader = SkyShader.Load();
    readonly uint array = Gl.GenVertexArray();
    readonly int raysLocation;
    readonly int daylightLocation;

    public SkyRenderer()
    {
        raysLocation = Shader.Location(shader, "rays");
        daylightLocation = Shader.Location(shader, "daylight");
    }

    public void Draw(Camera camera, in DaylightUniforms daylight)
    {
        Vector4* rays = stackalloc Vector4[3];
        rays[0] = new(camera.Transform.Right * camera.HalfHeightAtOneMetre * camera.Aspect, 0);
        rays[1] = new(camera.Transform.Up * camera.HalfHeightAtOneMetre, 0);
        rays[2] = new(camera.Transform.Forward, 0);
        Gl.UseProgram(shader);
        Gl.Uniform4(raysLocation, 3, (float*)rays);
        daylight.Upload(daylightLocation);
        Gl.BindVertexArray(array);
        Gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        Gl.BindVertexArray(0);
    }
}
