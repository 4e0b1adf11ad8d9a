using Raylib_cs;
using Stage.Device;

namespace Stage.Drawing;

/// <summary>A square texture that keeps only how far away things are.</summary>
sealed unsafe class DepthTexture
{
    readonly uint framebuffer = Rlgl.LoadFramebuffer();
    readonly uint texture;
    readonly int side;

    public DepthTexture(int side)
    {
        this.side = side;
        texture = Rlgl.LoadTextureDepth(side, side, false);
        Rlgl.FramebufferAttach(framebuffer, texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    /// <summary>What is drawn until <see cref="End"/> goes into the texture.</summary>
    public void Begin()
    {
        Rlgl.EnableFramebuffer(framebuffer);
        Rlgl.Viewport(0, 0, side, side);
        Rlgl.ClearScreenBuffers();
    }

    public static void End()
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, Display.Width, Display.Height);
    }

    /// <summary>Shows the texture to the current shader.</summary>
    /// <param name="unit">One of the graphics card's texture units.</param>
    public void Show(int location, int unit)
    {
        Rlgl.ActiveTextureSlot(unit);
        Rlgl.EnableTexture(texture);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.SetUniform(location, &unit, (int)ShaderUniformDataType.Int, 1);
    }
}
