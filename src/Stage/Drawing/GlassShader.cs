namespace Stage.Drawing;

/// <summary>The shader for window panes: one sees through them, and the more of the sky in them the flatter one looks at them.</summary>
static class GlassShader
{
    const string VertexSource = DaylightUniforms.Declarations + SolidVertex.Declarations + """
        out vec3 away;
        out vec3 facing;
        out float open;

        void main()
        {
            away = WORLD;
            gl_Position = view * vec4(away, 1.0);
            facing = turned(NORMAL);
            open = OPEN;
        }
        """;

    // Far panes fade away: there, nobody tells them from what is behind.
    const string FragmentSource = DaylightUniforms.Declarations + SkyShader.Functions + """
        in vec3 away;
        in vec3 facing;
        in float open;
        out vec4 result;

        void main()
        {
            float far = length(away);
            vec3 to = away / far;
            vec3 n = normalize(facing);
            float flatness = 1.0 - abs(dot(to, n));
            flatness *= flatness;
            float near = smoothstep(70.0, 40.0, far);
            float mirror = (0.14 + 0.72 * flatness) * near * open;
            vec3 back = reflect(to, n);
            vec3 seen = mix(SKY_LIGHT * 0.4, sky(back), smoothstep(-0.06, 0.06, back.y));
            result = vec4(seen * mirror, mirror + (1.0 - mirror) * 0.14 * near);
        }
        """;

    public static uint Load() => Shader.Load(VertexSource, FragmentSource);
}
