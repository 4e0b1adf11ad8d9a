using SDL;
using Silk.NET.OpenGL;
using Stage.Device;
using static SDL.SDL3;

namespace Stage.Drawing;

/// <summary>The graphics card, which understands OpenGL: everything that draws says <c>Gl</c> to it.</summary>
static unsafe class GraphicsCard
{
    const int Major = 3, Minor = 3;

    /// <summary>The open window's. Only the thread that opened it may use it.</summary>
    public static GL Gl { get; private set; } = null!;

    /// <summary>Opens a window that the graphics card can draw in.</summary>
    public static SDL_Window* OpenWindow(string title, int width, int height, out SDL_GLContextState* context)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, Major);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, Minor);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        SDL_WindowFlags flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        // Four samples a pixel make smooth edges. Not every card has them, and without a card they take too long.
        for (int samples = SoftwareRendering.Draws ? 0 : 4; samples >= 0; samples -= 4)
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_MULTISAMPLEBUFFERS, Math.Sign(samples));
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_MULTISAMPLESAMPLES, samples);
            SDL_Window* window = SDL_CreateWindow(title, width, height, flags);
            context = window is null ? null : SDL_GL_CreateContext(window);
            if (context is not null && Connect())
                return window;
            SDL_DestroyWindow(window);
        }
        throw new MissingDeviceException($"{title} needs a graphics driver with OpenGL {Major}.{Minor} or later, and this machine has none.");
    }

    /// <summary>Some drivers give an older version than they were asked for.</summary>
    static bool Connect()
    {
        Gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        return (Gl.GetInteger(GLEnum.MajorVersion), Gl.GetInteger(GLEnum.MinorVersion)).CompareTo((Major, Minor)) >= 0;
    }
}
