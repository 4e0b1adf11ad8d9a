using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>The shader for panels and characters alike, so that both can follow each other in one drawing call.</summary>
static unsafe class Shader
{
    const string VertexSource = """
        #version 330 core
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 place;
        layout(location = 2) in vec2 halfSize;
        layout(location = 3) in vec2 edges;
        layout(location = 4) in vec4 color;
        layout(location = 5) in vec4 borderColor;
        uniform mat4 view;
        out vec2 at;
        flat out vec2 reach;
        flat out vec2 edge;
        out vec4 fill;
        flat out vec4 line;

        void main()
        {
            gl_Position = view * vec4(position, 1.0);
            at = place;
            reach = halfSize;
            edge = edges;
            fill = vec4(color.rgb * color.a, color.a);
            line = vec4(borderColor.rgb * borderColor.a, borderColor.a);
        }
        """;

    // A character that is shown smaller than it was drawn takes the mean of all that a pixel covers.
    // A panel is a distance, below zero inside and above it outside; one pixel of it around zero makes the smooth edge.
    const string FragmentSource = """
        #version 330 core
        in vec2 at;
        flat in vec2 reach;
        flat in vec2 edge;
        in vec4 fill;
        flat in vec4 line;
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
            if (reach.x == 0.0)
            {
                float texels = length(right) * float(textureSize(glyphs, 0).x);
                result = fill * ink(right, up, texels < 1.2 ? 1 : 4);
            }
            else
            {
                float pixel = max(length(vec2(right.x, up.x)), length(vec2(right.y, up.y)));
                vec2 corner = abs(at) - reach + edge.x;
                float outside = length(max(corner, 0.0)) + min(max(corner.x, corner.y), 0.0) - edge.x;
                float inside = clamp(0.5 - outside / pixel, 0.0, 1.0);
                float border = clamp(0.5 + (outside + edge.y) / pixel, 0.0, 1.0);
                result = (line * border + fill * (1.0 - line.a * border)) * inside;
            }
            if (result.a == 0.0)
                discard;
        }
        """;

    public static uint Load() => Load(VertexSource, FragmentSource);

    public static uint Load(string vertexSource, string fragmentSource)
    {
        uint program = Gl.CreateProgram();
        uint[] parts = [Compile(ShaderType.VertexShader, vertexSource), Compile(ShaderType.FragmentShader, fragmentSource)];
        foreach (uint part in parts)
            Gl.AttachShader(program, part);
        Gl.LinkProgram(program);
        Gl.GetProgram(program, ProgramPropertyARB.LinkStatus, out int linked);
        if (linked == 0)
            throw new InvalidOperationException($"The graphics card can't link a shader. {Gl.GetProgramInfoLog(program)}");
        foreach (uint part in parts)
            Gl.DeleteShader(part);
        return program;
    }

    /// <summary>Where a shader takes one of its uniform values.</summary>
    public static int Location(uint program, string name) => Gl.GetUniformLocation(program, name);

    /// <summary>Sets a matrix of the current shader, which multiplies a place from the left.</summary>
    public static void Set(int location, in Matrix4x4 matrix)
    {
        fixed (float* first = &matrix.M11)
            Gl.UniformMatrix4(location, 1, transpose: false, first);
    }

    /// <summary>Says where the vertices in the current buffer have one of a shader's inputs.</summary>
    /// <param name="first">The first vertex that counts.</param>
    public static void Describe<T>(uint location, int parts, string field, bool bytes = false, int first = 0) where T : unmanaged
    {
        nint offset = first * sizeof(T) + Marshal.OffsetOf<T>(field);
        Gl.VertexAttribPointer(location, parts, bytes ? VertexAttribPointerType.UnsignedByte : VertexAttribPointerType.Float, bytes, (uint)sizeof(T), (void*)offset);
        Gl.EnableVertexAttribArray(location);
    }

    static uint Compile(ShaderType type, string source)
    {
        uint part = Gl.CreateShader(type);
        Gl.ShaderSource(part, source);
        Gl.CompileShader(part);
        Gl.GetShader(part, ShaderParameterName.CompileStatus, out int compiled);
        if (compiled == 0)
            throw new InvalidOperationException($"The graphics card can't compile a shader. {Gl.GetShaderInfoLog(part)}");
        return part;
    }
}
