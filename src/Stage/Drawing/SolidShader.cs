using Silk.NET.OpenGL;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>A shader that draws solids.</summary>
/// <param name="shadows">Whether it only finds out how far the sun's light gets.</param>
sealed class SolidShader(uint program, bool shadows = false)
{
    readonly int viewLocation = Shader.Location(program, "view");
    readonly int shiftLocation = Shader.Location(program, "shift");
    readonly int fadingLocation = Shader.Location(program, "fading");

    public uint Program => program;

    public bool Shadows => shadows;

    public void Begin(in Frustum frustum)
    {
        Gl.UseProgram(program);
        Shader.SetMatrix(viewLocation, frustum.ToScreen);
        Gl.Enable(EnableCap.CullFace);
        // Light gets as far as the backs of things, so that nothing throws a shadow on its own front.
        Gl.CullFace(shadows ? TriangleFace.Front : TriangleFace.Back);
        Shift(default);
        Fade(float.PositiveInfinity, 1);
    }

    /// <summary>What follows are no solids: their backs show, too.</summary>
    public static void End()
    {
        Gl.BindVertexArray(0);
        Gl.Disable(EnableCap.CullFace);
    }

    /// <summary>Everything that is drawn from now on stands so far from where its matrix says.</summary>
    public void Shift(Vector3 place) => Gl.Uniform3(shiftLocation, place);

    /// <summary>Everything that is drawn from now on fades, from half of the way to so many metres on.</summary>
    /// <param name="opacity">How much of it one sees from near.</param>
    public void Fade(float metres, float opacity) => Gl.Uniform2(fadingLocation, 2 / metres, opacity);
}
