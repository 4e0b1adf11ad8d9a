/*
 * Draws a line as a flat strip, which the vertex shader widens by about a pixel on either side and
 * the fragment shader fades by coverage. The size of place.w is the width and its sign the kind:
 * negative is polished, lies level and mirrors sky and sun, while the others turn their broad side
 * to the eye. Of every four corners, gl_VertexID & 2 puts the first two on one side and the last
 * two on the other.
 */
namespace Stage.Drawing;

/// <summary>The shader for lines, which may be finer than the picture.</summary>
static class LineShader
{
    // A line is drawn a pixel wider than it is, and fades at its sides.
    const string VertexSource = DaylightUniforms.Declarations + SolidVertex.Declarations + """
        out vec3 fromEye;
        // Its colour, and how much of the sky it mirrors.
        out vec4 lit;
        out float across;
        flat out float opacity;
        flat out float halfWidth;

        void main()
        {
            vec3 middle = FROM_EYE;
            vec3 along = turned(NORMAL);
            vec3 broadside = normalize(cross(middle, along));
            opacity = OPACITY;
            bool polished = place.w < 0.0;
            vec3 beside = polished ? normalize(cross(along, vec3(0.0, 1.0, 0.0))) : broadside;
            halfWidth = abs(place.w) * 0.5;
            float margin = PIXEL_AT_ONE_METRE * max(dot(middle, EYE_AHEAD), 0.0) / max(abs(dot(beside, broadside)), 0.05);
            across = (halfWidth + margin) * ((gl_VertexID & 2) == 0 ? 1.0 : -1.0);
            fromEye = middle + beside * across;
            gl_Position = view * vec4(fromEye, 1.0);
            vec3 light = (SKY_COLOR * 0.7 + (polished ? SUN_COLOR * (0.45 * min(SUN.y * 4.0, 1.0)) : vec3(0.0))) * SKYLIGHT;
            light += LAMP_COLOR * (color.a * 4.0 * mix(1.0, OUTDOOR_LAMPLIGHT, SKYLIGHT) + 0.03);
            lit = vec4(color.rgb * light, polished ? SKYLIGHT : 0.0);
        }
        """;

    const string FragmentSource = DaylightUniforms.Declarations + SkyShader.Functions + """
        in vec3 fromEye;
        in vec4 lit;
        in float across;
        flat in float opacity;
        flat in float halfWidth;
        out vec4 result;

        void main()
        {
            float squaredMetres = dot(fromEye, fromEye);
            vec3 direction = fromEye * inversesqrt(squaredMetres);
            // The flatter one looks at polished steel, the more of the sky it shows.
            float flatness = 1.0 - abs(direction.y);
            vec3 seen = mix(lit.rgb, sky(direction * vec3(1.0, -1.0, 1.0)), lit.w * flatness * flatness * 0.9);
            // Below the sun it glints.
            float glint = max(dot(direction, SUNWARDS) * 8.0 - 7.0, 0.0);
            seen += SUN_COLOR * (lit.w * glint * glint * 0.6);
            vec3 haze = sky(direction) * max(lit.w, EYE_SKYLIGHT);
            float halfPixel = length(vec2(dFdx(across), dFdy(across))) * 0.5;
            float covered = clamp((min(across + halfPixel, halfWidth) - max(across - halfPixel, -halfWidth)) / (2.0 * halfPixel), 0.0, 1.0);
            result = vec4(mix(haze, seen, clearness(squaredMetres)), 1.0) * (covered * opacity);
        }
        """;

    public static uint Load() => Shader.Load(VertexSource, FragmentSource);
}
