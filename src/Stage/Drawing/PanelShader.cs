namespace Stage.Drawing;

/// <summary>The shader for panels and characters alike, so that both can follow each other in one drawing call.</summary>
static class PanelShader
{
    const string VertexSource = """
        #version 330 core
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 place;
        layout(location = 2) in vec2 halfSize;
        layout(location = 3) in vec2 cornerAndBorder;
        layout(location = 4) in vec4 color;
        layout(location = 5) in vec4 borderColor;
        uniform mat4 view;
        out vec2 at;
        flat out vec2 halfExtent;
        flat out vec2 radiusAndBorder;
        out vec4 fill;
        flat out vec4 borderFill;

        void main()
        {
            gl_Position = view * vec4(position, 1.0);
            at = place;
            halfExtent = halfSize;
            radiusAndBorder = cornerAndBorder;
            fill = vec4(color.rgb * color.a, color.a);
            borderFill = vec4(borderColor.rgb * borderColor.a, borderColor.a);
        }
        """;

    // A character that is shown smaller than it was drawn takes the mean of all that a pixel covers.
    // A panel is a distance, below zero inside and above it outside; one pixel of it around zero makes the smooth edge.
    const string FragmentSource = """
        #version 330 core
        in vec2 at;
        flat in vec2 halfExtent;
        flat in vec2 radiusAndBorder;
        in vec4 fill;
        flat in vec4 borderFill;
        uniform sampler2D glyphs;
        out vec4 result;

        float ink(vec2 right, vec2 up, int side)
        {
            float sum = 0.0;
            for (int x = 0; x < side; x++)
                for (int y = 0; y < side; y++)
                    sum += textureLod(glyphs, at + right * ((float(x) + 0.5) / float(side) - 0.5) + up * ((float(y) + 0.5) / float(side) - 0.5), 0.0).r;
            return sum / float(side * side);
        }

        void main()
        {
            vec2 right = dFdx(at);
            vec2 up = dFdy(at);
            if (halfExtent.x == 0.0)
            {
                float texels = length(right) * float(textureSize(glyphs, 0).x);
                result = fill * ink(right, up, texels < 1.2 ? 1 : 4);
            }
            else
            {
                float pixel = max(length(vec2(right.x, up.x)), length(vec2(right.y, up.y)));
                vec2 corner = abs(at) - halfExtent + radiusAndBorder.x;
                float outside = length(max(corner, 0.0)) + min(max(corner.x, corner.y), 0.0) - radiusAndBorder.x;
                float inside = clamp(0.5 - outside / pixel, 0.0, 1.0);
                float border = clamp(0.5 + (outside + radiusAndBorder.y) / pixel, 0.0, 1.0);
                result = (borderFill * border + fill * (1.0 - borderFill.a * border)) * inside;
            }
            if (result.a == 0.0)
                discard;
        }
        """;

    public static uint Load() => Shader.Load(VertexSource, FragmentSource);
}
