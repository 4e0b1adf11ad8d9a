using Silk.NET.OpenGL;

namespace Stage.Drawing;

/// <summary>The graphics card, which understands OpenGL: everything here says <c>Gl</c> to it.</summary>
static class GraphicsCard
{
    /// <summary>The open window's. Only the thread that opened it may use it.</summary>
    public static GL Gl { get; set; } = null!;
}
