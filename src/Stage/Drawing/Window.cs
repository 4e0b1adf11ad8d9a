using Raylib_cs;
using Stage.Device;
using Stage.Typesetting;
using Image = Raylib_cs.Image;

namespace Stage.Drawing;

/// <summary>The game's window: hands on what the player does with it, and shows the scene. One can be open at a time.</summary>
public sealed unsafe class Window : IScreen, IDisposable
{
    readonly Renderer renderer;
    readonly ArrowTilt tilt = new();

    /// <summary>Opens a window with that title; throws where there is no screen to show it on.</summary>
    public Window(string title)
    {
        // The window library would crash.
        if (OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
            throw new InvalidOperationException("There is no screen to open a window on: DISPLAY is not set.");
        GlyphAtlas atlas = new();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // No waiting for the screen's own beat: what is being loaded goes on between two frames, and the loop keeps the time.
        // The systems' compositors show whole frames only, so nothing tears. A window that stopped when minimised would stop the loop.
        ConfigFlags flags = ConfigFlags.ResizableWindow | ConfigFlags.HighDpiWindow | ConfigFlags.AlwaysRunWindow;
        if (SoftwareRendering.Draws)
            SoftwareRendering.KeepMemory();
        else
            flags |= ConfigFlags.Msaa4xHint;
        Raylib.SetConfigFlags(flags);
        Raylib.InitWindow(1280, 720, title);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(1024, 640);
        // Left to itself the window library would go on with the first size's scale after the player has changed it.
        Raylib.SetMouseScale(1, 1);
        Typesetter.Typeface = atlas;
        renderer = new(atlas);
        Measure();
    }

    public bool Closed => Raylib.WindowShouldClose();

    public void Poll()
    {
        Raylib.PollInputEvents();
        Measure();
        Loop.Pause(!Raylib.IsWindowFocused() || Raylib.IsWindowMinimized());
        Mouse.Poll();
        tilt.Poll();
        KeepAwake.Poll();
    }

    public void Draw()
    {
        renderer.Draw();
        Raylib.SwapScreenBuffer();
    }

    public void Capture(string file)
    {
        renderer.Draw();
        Image image = new()
        {
            Data = Rlgl.ReadScreenPixels(Display.Width, Display.Height),
            Width = Display.Width,
            Height = Display.Height,
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        };
        bool written = Raylib.ExportImage(image, file);
        Raylib.UnloadImage(image);
        if (!written)
            throw new IOException($"The picture {file} can't be written.");
    }

    public void Dispose()
    {
        Typesetter.Typeface = new PlainTypeface();
        Raylib.CloseWindow();
    }

    static void Measure() => (Display.Width, Display.Height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
}
