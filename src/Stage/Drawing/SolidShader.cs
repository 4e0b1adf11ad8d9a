using Raylib_cs;

namespace Stage.Drawing;

/// <summary>A shader that draws solids.</summary>
/// <param name="shadows">Whether it only finds out how far the sun's light gets.</param>
sealed unsafe class SolidShader(uint program, bool shadows = false)
{
    /// <summary>What the window library calls the back and the front. Its world is the mirror image of ours.</summary>
    const int Fronts = 1, Backs = 0;

    readonly int view = Shader.Location(program, "view");
    readonly int shift = Shader.Location(program, "shift");

    public uint Program => program;

    public bool Shadows => shadows;

    public void Begin(in Frustum frustum)
    {
        Rlgl.EnableShader(program);
        Rlgl.SetUniformMatrix(view, Matrix4x4.Transpose(frustum.ToScreen));
        Rlgl.EnableBackfaceCulling();
        // Light gets as far as the backs of things, so that nothing throws a shadow on its own front.
        Rlgl.SetCullFace(shadows ? Fronts : Backs);
        Shift(default);
    }

    /// <summary>Everything that is drawn from now on stands so far from where its matrix says.</summary>
    public void Shift(Vector3 place) => Rlgl.SetUniform(shift, &place, (int)ShaderUniformDataType.Vec3, 1);
}
