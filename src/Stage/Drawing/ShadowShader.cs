namespace Stage.Drawing;

/// <summary>The shader that finds out how far the sun's light gets.</summary>
static class ShadowShader
{
    // Only the sides count that the sun doesn't reach, so that nothing throws a shadow on its own front.
    const string VertexSource = "#version 330 core\n" + SolidVertex.Declarations + """
        void main()
        {
            gl_Position = THIN ? vec4(2.0, 2.0, 2.0, 1.0) : view * vec4(WORLD, 1.0);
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
