using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>Compiles shaders, and hands them their values and vertices.</summary>
static unsafe class Shader
{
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
    public static void SetMatrix(int location, in Matrix4x4 matrix)
    {
        fixed (float* first = &matrix.M11)
            Gl.UniformMatrix4(location, 1, transpose: false, first);
    }

    /// <summary>Says where the vertices in the current buffer have one of a shader's inputs.</summary>
    /// <param name="first">The first vertex that counts.</param>
    public static void DescribeInput<T>(uint location, int parts, string field, bool bytes = false, int first = 0) where T : unmanaged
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
