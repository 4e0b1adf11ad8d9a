namespace Stage.Drawing;

/// <summary>The shader for lines, which may be finer than the picture.</summary>
static class LineShader
{
    // A line is drawn a pixel wider than it is, and fades at its sides.
    const string VertexSource = DaylightUniforms.Declarations + SolidVertex.Declarations + """
        out vec3 away;
        out vec4 lit;
        out float across;
        flat out float opacity;
        flat out float edge;

        void main()
        {
            vec3 middle = WORLD;
            vec3 along = turned(NORMAL);
            vec3 broadside = normalize(cross(middle, along));
            opacity = OPACITY;
            bool polished = place.w < 0.0;
            vec3 beside = polished ? normalize(cross(along, vec3(0.0, 1.0, 0.0))) : broadside;
            edge = abs(place.w) * 0.5;
            float margin = PIXEL * max(dot(middle, AHEAD), 0.0) / max(abs(dot(beside, broadside)), 0.05);
            across = (edge + margin) * ((gl_VertexID & 2) == 0 ? 1.0 : -1.0);
            away = middle + beside * across;
            gl_Position = view * vec4(away, 1.0);
            vec3 light = (SKY_LIGHT * 0.7 + (polished ? SUN_COLOR * (0.45 * min(SUN.y * 4.0, 1.0)) : vec3(0.0))) * OPEN;
            light += LAMP_COLOR * (color.a * 4.0 * mix(1.0, LAMPS, OPEN) + 0.03);
            lit = vec4(color.rgb * light, polished ? OPEN : 0.0);
        }
        """;

    const string FragmentSource = DaylightUniforms.Declarations + SkyShader.Functions + """
        in vec3 away;
        in vec4 lit;
        in float across;
        flat in float opacity;
        flat in float edge;
        out vec4 result;

        void main()
        {
            float far = dot(away, away);
            vec3 to = away * inversesqrt(far);
            // The flatter one looks at polished steel, the more of the sky it shows.
            float level = 1.0 - abs(to.y);
            vec3 seen = mix(lit.rgb, sky(to * vec3(1.0, -1.0, 1.0)), lit.w * level * level * 0.9);
            // Below the sun it glints.
            float glint = max(dot(to, SUNWARDS) * 8.0 - 7.0, 0.0);
            seen += SUN_COLOR * (lit.w * glint * glint * 0.6);
            vec3 haze = sky(to) * max(lit.w, OVERHEAD);
            float reach = length(vec2(dFdx(across), dFdy(across))) * 0.5;
            float covered = clamp((min(across + reach, edge) - max(across - reach, -edge)) / (2.0 * reach), 0.0, 1.0);
            result = vec4(mix(haze, seen, clearness(far)), 1.0) * (covered * opacity);
        }
        """;

    public static uint Load() => Shader.Load(VertexSource, FragmentSource);
}
