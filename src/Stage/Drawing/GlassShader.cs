namespace Stage.Drawing;

/// <summary>The shader for window panes: one sees through them, and the more of the sky in them the flatter one looks at them.</summary>
static class GlassShader
{
    const string VertexSource = DaylightUniforms.Declarations + SolidVertex.Declarations + """
        out vec3 fromEye;
        out vec3 facing;
        out float skylight;

        void main()
        {
            fromEye = FROM_EYE;
            gl_Position = view * vec4(fromEye, 1.0);
            facing = turned(NORMAL);
            skylight = SKYLIGHT;
        }
        """;

    // Far panes fade away: there, nobody tells them from what is behind.
    const string FragmentSource = DaylightUniforms.Declarations + SkyShader.Functions + """
        in vec3 fromEye;
        in vec3 facing;
        in float skylight;
        out vec4 result;

        void main()
        {
            float metres = length(fromEye);
            vec3 direction = fromEye / metres;
            vec3 normal = normalize(facing);
            float flatness = 1.0 - abs(dot(direction, normal));
            flatness *= flatness;
            float nearness = smoothstep(70.0, 40.0, metres);
            float mirror = (0.14 + 0.72 * flatness) * nearness * skylight;
            vec3 mirrored = reflect(direction, normal);
            vec3 seen = mix(SKY_COLOR * 0.4, sky(mirrored), smoothstep(-0.06, 0.06, mirrored.y));
            result = vec4(seen * mirror, mirror + (1.0 - mirror) * 0.14 * nearness);
        }
        """;

    public static uint Load() => Shader.Load(VertexSource, FragmentSource);
}
