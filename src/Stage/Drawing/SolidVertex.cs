namespace Stage.Drawing;

/// <summary>What shaders know of a solid's vertex, in their own words.</summary>
static class SolidVertex
{
    public const string Declarations = """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec4 normal;
        layout(location = 2) in vec4 color;
        layout(location = 3) in vec4 right;
        layout(location = 4) in vec4 up;
        layout(location = 5) in vec4 ahead;
        layout(location = 6) in vec4 place;
        uniform mat4 view;
        uniform vec3 shift;

        vec3 turned(vec3 way)
        {
            return right.xyz * way.x + up.xyz * way.y + ahead.xyz * way.z;
        }

        // As seen from the eye.
        #define FROM_EYE (turned(position) + place.xyz + shift)
        #define NORMAL (normal.xyz * 2.0 - 1.0)
        // The piece's trait by its number: each takes another eighth off the square of the normal's length.
        #define TRAIT int(8.5 - 8.0 * dot(NORMAL, NORMAL))
        #define PLANTED (TRAIT == 1 || TRAIT == 2)
        #define WATERY (TRAIT == 2 || TRAIT == 3)
        #define SLENDER (TRAIT >= 4)
        #define THIN (TRAIT == 5)
        #define SKYLIGHT (normal.w * up.w)
        // Glowing things have it negative.
        #define OPACITY abs(right.w)
        #define GLOWS (right.w < 0.0)
        #define LAMPLIGHT (color.a * ahead.w)

        """;
}
