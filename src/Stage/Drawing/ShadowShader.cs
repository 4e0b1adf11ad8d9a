namespace Stage.Drawing;

/// <summary>The shader that finds out how far the sun's light gets.</summary>
static class ShadowShader
{
    // Only the sides count that the sun doesn't reach, so that nothing throws a shadow on its own front.
    // Far ahead, the shadow of a mast or a beam is flatter than a pixel: one would see dashes that dance as one moves. Where a slender thing is far, and also the shadow of what stands there seven metres high, it is put deep into the ground.
    const string VertexSource = "#version 330 core\n" + SolidVertex.Declarations + """
        uniform vec2 slant;

        void main()
        {
            vec3 fromEye = FROM_EYE;
            gl_Position = THIN ? vec4(2.0, 2.0, 2.0, 1.0) : view * vec4(fromEye, 1.0);
            if (SLENDER && min(length(fromEye.xz), length(fromEye.xz - slant * 7.0)) > 45.0)
                gl_Position.z = 1.0;
        }
        """;

    const string FragmentSource = """
        #version 330 core

        void main()
        {
        }
        """;

    public static uint Load() => Shader.Load(VertexSource, FragmentSource);
}
