namespace Stage.Drawing;

/// <summary>The shader for the sky.</summary>
static class SkyShader
{
    // Towards the horizon the sky grows pale, below a low sun warm.
    // Haze takes a thing to the colour of the sky behind it: most of the way within a kilometre, the rest so slowly that hills still stand out.
    public const string Functions = """
        vec3 sky(vec3 direction)
        {
            float low = 1.0 - clamp(direction.y * 1.6, 0.0, 1.0);
            float sunwards = dot(direction, SUNWARDS) * 0.5 + 0.5;
            sunwards *= sunwards;
            return mix(ZENITH, mix(HORIZON, GLOW, sunwards * sunwards), low * low);
        }

        // How much of a thing's own colour is left, by the square of its distance.
        float clearness(float squaredMetres)
        {
            return 0.14 + 0.86 * exp2(squaredMetres * -3.7e-6);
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
            vec3 direction = normalize(ray);
            float sunwards = max(dot(direction, SUN), 0.0);
            sunwards *= sunwards;
            sunwards *= sunwards;
            sunwards *= sunwards;
            sunwards *= sunwards;
            float wide = sunwards * sunwards;
            wide *= wide;
            float shine = sunwards * 0.2 + wide * wide * 0.5 + smoothstep(0.9995, 0.9998, dot(direction, SUN));
            vec3 light = mix(sky(direction), mix(GLOW, vec3(1.0), wide), min(shine, 1.0) * SUN_COLOR.r);
            result = vec4(light + noise(), 1.0);
        }
        """;

    public static uint Load() => Shader.Load(VertexSource, FragmentSource);
}
