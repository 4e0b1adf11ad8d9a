using Silk.NET.OpenGL;
using Stage.Device;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>A square texture that keeps only how far away things are.</summary>
sealed unsafe class DepthTexture
{
    readonly uint framebuffer = Gl.GenFramebuffer();
    readonly uint texture = Gl.GenTexture();
    readonly int side;

    public DepthTexture(int side)
    {
        this.side = side;
        Gl.BindTexture(TextureTarget.Texture2D, texture);
        Gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.DepthComponent24, (uint)side, (uint)side, 0, PixelFormat.DepthComponent, PixelType.UnsignedInt, null);
        // A shader doesn't read a distance: it asks whether a place lies nearer, and gets the mean answer of the four pixels around it.
        Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareMode, (int)TextureCompareMode.CompareRefToTexture);
        Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        Gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, texture, 0);
        // Some cards refuse to draw where colours seem to be missing.
        Gl.DrawBuffer(DrawBufferMode.None);
        Gl.ReadBuffer(ReadBufferMode.None);
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }

    /// <summary>What is drawn until <see cref="End"/> goes into the texture.</summary>
    public void Begin()
    {
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        Gl.Viewport(0, 0, (uint)side, (uint)side);
        Gl.Clear(ClearBufferMask.DepthBufferBit);
    }

    public static void End()
    {
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        Gl.Viewport(0, 0, (uint)Display.Width, (uint)Display.Height);
    }

    /// <summary>Shows the texture to the current shader.</summary>
    /// <param name="unit">One of the graphics card's texture units.</param>
    public void Show(int location, int unit)
    {
        Gl.ActiveTexture(TextureUnit.Texture0 + unit);
        Gl.BindTexture(TextureTarget.Texture2D, texture);
        Gl.ActiveTexture(TextureUnit.Texture0);
        Gl.Uniform1(location, unit);
    }
}
