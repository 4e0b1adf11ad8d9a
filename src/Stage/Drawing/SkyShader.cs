namespace Stage.Drawing;

/// <summary>The shader for the sky.</summary>
static class SkyShader
{
    // Towards the horizon the sky grows pale, below a low sun warm.
    // Haze takes a thing to the colour of the sky behind it: most of the way within a kilometre, the rest so slowly that hills still stand out.
    public const string Functions = """
        vec3 sky(vec3 to)
        {
            float low = 1.0 - clamp(to.y * 1.6, 0.0, 1.0);
            float near = dot(to, SUNWARDS) * 0.5 + 0.5;
            near *= near;
            return mix(ZENITH, mix(HORIZON, GLOW, near * near), low * low);
        }

        // How much of a thing's own colour is left, by the square of its distance.
        float clearness(float far)
        {
            return 0.14 + 0.86 * exp2(far * -3.7e-6);
        }

        // Light that changes slowly would show in steps, but for a little noise.
        float noise()
        {
            return fract(dot(gl_FragCoord.xy, vec2(0.75488, 0.56984))) / 255.0 - 0.5 / 255.0;
        }

        """;

    // One triangle over the whole screen, behind everything.
    const string VertexSource = DaylightUniforms.Declarations + """
        uniform vec4 rays[3];
        out vec3 ray;

        void main()
        {
            vec2 at = vec2(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0);
            gl_Position = vec4(at, 1.0, 1.0);
            ray = rays[0].xyz * at.x + rays[1].xyz * at.y + rays[2].xyz;
        }
        """;

    const string FragmentSource = DaylightUniforms.Declarations + Functions + """
        in vec3 ray;
        out vec4 result;

        void main()
        {
            vec3 to = normalize(ray);
            float near = max(dot(to, SUN), 0.0);
            near *= near;
            near *= near;
            near *= near;
            near *= near;
            float wide = near * near;
            wide *= wide;
            float shine = near * 0.2 + wide * wide * 0.5 + smoothstep(0.9995, 0.9998, dot(to, SUN));
            vec3 light = mix(sky(to), mix(GLOW, vec3(1.0), wide), min(shine, 1.0) * SUN_COLOR.r);
            result = vec4(light + noise(), 1.0);
        }
        """;

    public static uint Load() => Shader.Load(VertexSource, FragmentSource);
}
