using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;
using Stage.Device;
using Stage.Typesetting;
using Stage.Ui;
using static SDL.SDL3;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>The game's window: hands on what the player does with it, and shows the scene. One can be open at a time.</summary>
public sealed unsafe class Window : IScreen, IDisposable
{
    static readonly Vector2 usualSize = new(1280, 720), smallestSize = new(940, 600);

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly Renderer renderer;
    readonly TiltSensors tilt = new();

    /// <summary>Who asks the program to end, as the system does when its user leaves, closes the window.</summary>
    readonly PosixSignalRegistration[] endRequests;

    /// <summary>Opens a window with that title; throws a <see cref="MissingDeviceException"/> where there is nothing to show it on.</summary>
    /// <param name="icon">A picture that any image program can read.</param>
    public Window(string title, Stream? icon = null)
    {
        SystemLibraries.Require(title, "libfontconfig.so.1");
        GlyphAtlas atlas = new();
        SDL_SetAppMetadata(title, null, title);
        // Fingers come as such, not as a mouse that follows them.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        // The click with which one comes back to the window counts as any other.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            // Where windows come another way, nobody misses these.
            SystemLibraries.Require(title, "libX11.so.6", "libXext.so.6");
            throw new MissingDeviceException($"{title} finds no screen to open its window on.");
        }
        X11Clicks.CountOnce();
        if (SoftwareRendering.Draws)
            SoftwareRendering.KeepMemory();
        window = Open(title, out context);
        if (icon is not null)
            ShowIcon(icon);
        // No waiting for the screen's own beat: what is being loaded goes on between two frames, and the loop keeps the time.
        // The systems' compositors show whole frames only, so nothing tears.
        SDL_GL_SetSwapInterval(0);
        atlas.RequireFonts();
        Typesetter.Typeface = atlas;
        renderer = new(atlas);
        MeasureWindow();
        OrientTilt();
        endRequests = Array.ConvertAll([PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGINT], CloseOn);
        // The player's wish to close the window is told apart from the system's, which nobody refuses.
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8);
    }

    public bool Closed { get; private set; }

    bool Minimised => SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_MINIMIZED);

    public void Poll()
    {
        SDL_Event news;
        while (SDL_PollEvent(&news))
            Take(news);
        // The world stands still meanwhile, as on a device whose game is in the background.
        if (Minimised)
        {
            Loop.Pause(true);
            while (Minimised && !Closed && SDL_WaitEvent(&news))
                Take(news);
            Loop.Pause(false);
        }
        Mouse.Poll(SDL_GetWindowPixelDensity(window));
        tilt.Poll();
        if (Display.NeverSleep)
            SDL_DisableScreenSaver();
        else
            SDL_EnableScreenSaver();
    }

    public void Draw()
    {
        renderer.Draw();
        SDL_GL_SwapWindow(window);
    }

    public void Capture(string file)
    {
        renderer.Draw();
        using SKBitmap picture = new(Display.Width, Display.Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        // The graphics card counts rows from below.
        for (int row = 0; row < picture.Height; row++)
            Gl.ReadPixels(0, picture.Height - 1 - row, (uint)picture.Width, 1, PixelFormat.Rgba, PixelType.UnsignedByte, (void*)picture.GetAddress(0, row));
        using FileStream stream = File.Create(file);
        if (!picture.Encode(stream, SKEncodedImageFormat.Png, quality: 100))
            throw new IOException($"The picture {file} can't be written.");
    }

    public void Dispose()
    {
        Typesetter.Typeface = new PlainTypeface();
        tilt.Dispose();
        Array.ForEach(endRequests, static request => request.Dispose());
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>A window of the usual size; where the screen has no room for it and its frame, it fills the screen.</summary>
    static SDL_Window* Open(string title, out SDL_GLContextState* context)
    {
        SDL_DisplayID screen = SDL_GetPrimaryDisplay();
        float scale = MathF.Max(1, SDL_GetDisplayContentScale(screen));
        SDL_Rect free;
        SDL_GetDisplayUsableBounds(screen, &free);
        Vector2 wanted = usualSize * scale;
        Vector2 room = new(free.w, free.h);
        Vector2 size = Vector2.Min(wanted, room);
        SDL_Window* window = OpenWindow(title, (int)size.X, (int)size.Y, out context);
        int top, left, bottom, right;
        SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
        room -= new Vector2(left + right, top + bottom);
        Vector2 least = Vector2.Min(smallestSize * scale, room);
        SDL_SetWindowMinimumSize(window, (int)least.X, (int)least.Y);
        if (Vector2.Min(wanted, room) != wanted)
            SDL_MaximizeWindow(window);
        return window;
    }

    static PosixSignalRegistration CloseOn(PosixSignal signal) => PosixSignalRegistration.Create(signal, static context =>
    {
        context.Cancel = true;
        SDL_Event closing = new() { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&closing);
    });

    void Take(in SDL_Event news)
    {
        switch (news.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                Closed = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                Closed |= MayClose();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                MeasureWindow();
                break;
            case SDL_EventType.SDL_EVENT_DISPLAY_ORIENTATION or SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED:
                OrientTilt();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when news.key.scancode is SDL_Scancode.SDL_SCANCODE_ESCAPE or SDL_Scancode.SDL_SCANCODE_AC_BACK && !news.key.repeat:
                BackKey.Press();
                break;
            default:
                Mouse.Take(news, SDL_GetWindowPixelDensity(window));
                Fingers.Take(news);
                break;
        }
    }

    /// <summary>In a minimised window nobody would see a question, and a fault in one doesn't keep the window open.</summary>
    bool MayClose()
    {
        bool may = true;
        if (!Minimised && Loop.MayClose is { } ask)
            Guard.Run(ask, ask => may = ask());
        return may;
    }

    void MeasureWindow()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        (Display.Width, Display.Height) = (width, height);
    }

    void OrientTilt()
    {
        SDL_DisplayID screen = SDL_GetDisplayForWindow(window);
        tilt.Orient(SDL_GetNaturalDisplayOrientation(screen), SDL_GetCurrentDisplayOrientation(screen));
    }

    void ShowIcon(Stream icon)
    {
        using SKBitmap picture = SKBitmap.Decode(icon, new SKImageInfo(64, 64, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        SDL_Surface* surface = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PIXELFORMAT_RGBA32, picture.GetPixels(), picture.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }
}
