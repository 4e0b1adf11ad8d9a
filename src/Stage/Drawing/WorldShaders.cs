namespace Stage.Drawing;

/// <summary>The graphics card's programs for the sky and for all that stands under it.</summary>
static class WorldShaders
{
    // The sun's direction and the sight, the sun's colour, the zenith's, the horizon's and the lamps', with how brightly they shine in the open.
    const string Air = """
        #version 330 core
        uniform vec4 air[5];
        """;

    // The sky lights every side, from above the most; the sun only those that face it; lamps shine where daylight doesn't reach. A glowing thing has no distance, so haze leaves it alone.
    const string SolidCorners = Air + """

        layout(location = 0) in vec3 position;
        layout(location = 1) in vec4 normal;
        layout(location = 2) in vec4 color;
        layout(location = 3) in vec4 right;
        layout(location = 4) in vec4 up;
        layout(location = 5) in vec4 ahead;
        layout(location = 6) in vec4 place;
        uniform mat4 view;
        uniform vec3 shift;
        out vec3 lit;
        out vec3 away;

        void main()
        {
            vec3 world = right.xyz * position.x + up.xyz * position.y + ahead.xyz * position.z + place.xyz + shift;
            gl_Position = view * vec4(world, 1.0);
            vec3 n = normal.xyz * 2.0 - 1.0;
            n = normalize(right.xyz * n.x + up.xyz * n.y + ahead.xyz * n.z);
            vec3 sky = air[3].rgb * 0.56 + air[2].rgb * (n.y * 0.2 + 0.4);
            vec3 light = mix(sky, vec3(dot(sky, vec3(0.33))), 0.5) + air[1].rgb * 0.5 * max(dot(n, air[0].xyz), 0.0);
            float open = normal.w * up.w;
            light = light * open + air[4].rgb * (color.a * 4.0 * mix(1.0, air[4].w, open));
            bool glows = right.w > 0.0;
            lit = color.rgb * (glows ? vec3(1.0) : light);
            away = glows ? vec3(0.0) : world / air[0].w;
        }
        """;

    // Haze takes a thing to the colour of the sky at its height: the horizon's, but for what towers above it.
    const string SolidPixels = Air + """

        in vec3 lit;
        in vec3 away;
        out vec4 result;

        void main()
        {
            float far = length(away);
            float low = 1.0 - clamp(away.y / max(far, 0.001) * 1.6, 0.0, 1.0);
            far = min(far, 1.0);
            result = vec4(mix(lit, mix(air[2].rgb, air[3].rgb, low * low), far + far * far * (1.0 - far)), 1.0);
        }
        """;

    // One triangle over the whole screen, behind everything.
    const string SkyCorners = Air + """

        uniform vec4 rays[3];
        out vec3 ray;

        void main()
        {
            vec2 at = vec2(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0);
            gl_Position = vec4(at, 1.0, 1.0);
            ray = rays[0].xyz * at.x + rays[1].xyz * at.y + rays[2].xyz;
        }
        """;

    const string SkyPixels = Air + """

        in vec3 ray;
        out vec4 result;

        void main()
        {
            vec3 to = normalize(ray);
            float low = 1.0 - clamp(to.y * 1.6, 0.0, 1.0);
            vec3 sky = mix(air[2].rgb, air[3].rgb, low * low);
            float near = max(dot(to, air[0].xyz), 0.0);
            near *= near;
            near *= near;
            near *= near;
            near *= near;
            result = vec4(mix(sky, air[1].rgb, near * 0.25 + near * near * near * near * 0.6), 1.0);
        }
        """;

    public static uint LoadSolid() => Shader.Load(SolidCorners, SolidPixels);

    public static uint LoadSky() => Shader.Load(SkyCorners, SkyPixels);
}
