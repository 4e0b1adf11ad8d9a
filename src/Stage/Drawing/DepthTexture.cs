using Raylib_cs;
using Stage.Device;

namespace Stage.Drawing;

/// <summary>A square picture that keeps only how far away things are.</summary>
sealed unsafe class DepthTexture
{
    readonly uint frame = Rlgl.LoadFramebuffer();
    readonly uint picture;
    readonly int side;

    public DepthTexture(int side)
    {
        this.side = side;
        picture = Rlgl.LoadTextureDepth(side, side, false);
        Rlgl.FramebufferAttach(frame, picture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    /// <summary>What is drawn until <see cref="End"/> goes into the picture.</summary>
    public void Begin()
    {
        Rlgl.EnableFramebuffer(frame);
        Rlgl.Viewport(0, 0, side, side);
        Rlgl.ClearScreenBuffers();
    }

    public static void End()
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, Display.Width, Display.Height);
    }

    /// <summary>Shows the picture to the current program.</summary>
    /// <param name="place">One of the graphics card's places for pictures.</param>
    public void Show(int slot, int place)
    {
        Rlgl.ActiveTextureSlot(place);
        Rlgl.EnableTexture(picture);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.SetUniform(slot, &place, (int)ShaderUniformDataType.Int, 1);
    }
}
