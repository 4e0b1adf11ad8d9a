using Raylib_cs;
using Stage.Device;
using Stage.Scene;

namespace Stage.Drawing;

/// <summary>A picture of what the sun sees around the eye: whatever lies behind that is in the shade.</summary>
sealed unsafe class SunShadows
{
    public const int Pixels = 1024;

    /// <summary>The side of the ground in the picture, in metres. The eye stands nearer to one edge than to the other, which lies ahead.</summary>
    const float Side = 150;

    /// <summary>What stands on the ground shows up to about this height.</summary>
    const float Height = 16;
    const float Ahead = 0.3f * Side;

    /// <summary>What throws a shadow on the picture's middle from so many metres away still shows.</summary>
    const float Depth = 250;

    /// <summary>The cosine of the angle by which the sun moves at a time. If it moved all the time, the shadows' edges would crawl.</summary>
    const float Step = 0.999998f;

    readonly SolidShader shader = new(WorldShaders.LoadShadow(), shadows: true);
    readonly uint frame = Rlgl.LoadFramebuffer();
    readonly uint picture = Rlgl.LoadTextureDepth(Pixels, Pixels, false);
    Vector3 sun = Vector3.UnitY;

    public SunShadows() =>
        Rlgl.FramebufferAttach(frame, picture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);

    /// <summary>Takes places, as seen from the eye, to pixels and to the depth at which the sun sees them.</summary>
    public Matrix4x4 ToPicture { get; private set; }

    public void Paint(Camera camera, SolidPainter solids)
    {
        if (Daylight.Sun.Y <= 0)
            return;
        if (Vector3.Dot(Daylight.Sun, sun) < Step)
            sun = Vector3.Normalize(Daylight.Sun);
        // A low sun sees the ground from the side, so a narrow picture holds it all.
        Vector2 size = new(Side, sun.Y * Side + MathF.Sqrt(1 - sun.Y * sun.Y) * Height);
        Lens lens = new(Middle(camera, size / Pixels), Rotation(), size, Depth, Pixels);
        ToPicture = lens.ToScreen * Matrix4x4.CreateScale(Pixels / 2f, Pixels / 2f, 0.5f) * Matrix4x4.CreateTranslation(Pixels / 2f, Pixels / 2f, 0.5f);
        Rlgl.EnableFramebuffer(frame);
        Rlgl.Viewport(0, 0, Pixels, Pixels);
        Rlgl.ClearScreenBuffers();
        solids.Paint(camera, lens, shader);
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, Display.Width, Display.Height);
    }

    public void Use(int slot)
    {
        Rlgl.ActiveTextureSlot(1);
        Rlgl.EnableTexture(picture);
        Rlgl.ActiveTextureSlot(0);
        int unit = 1;
        Rlgl.SetUniform(slot, &unit, (int)ShaderUniformDataType.Int, 1);
    }

    /// <summary>The picture moves over the ground by whole pixels, so that the shadows' edges lie still.</summary>
    Vector3 Middle(Camera camera, Vector2 pixel)
    {
        Quaternion rotation = Rotation();
        Vector3 ground = Daylight.Ground - camera.Transform.Position;
        Vector3 level = camera.Transform.Forward with { Y = 0 };
        Vector3 wanted = Vector3.Normalize(level + new Vector3(0, 0, 1e-6f)) * Ahead;
        Vector3 seen = Vector3.Transform(wanted - ground, Quaternion.Inverse(rotation));
        Vector3 whole = new(MathF.Round(seen.X / pixel.X) * pixel.X, MathF.Round(seen.Y / pixel.Y) * pixel.Y, seen.Z);
        return wanted + Vector3.Transform(whole - seen, rotation);
    }

    Quaternion Rotation()
    {
        Vector3 ahead = -sun;
        Vector3 right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
        Vector3 up = Vector3.Cross(ahead, right);
        return Quaternion.CreateFromRotationMatrix(new(
            right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, ahead.X, ahead.Y, ahead.Z, 0, 0, 0, 0, 1));
    }
}
