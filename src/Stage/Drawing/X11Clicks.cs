using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Stage.Drawing;

/// <summary>
/// X tells of each click twice: for the mouse itself, and for the pointer that all mice share. A window manager may look
/// at the latter first; then it comes late, and the library takes a short click for two. Only the latter counts here.
/// </summary>
static unsafe class X11Clicks
{
    const int ExtendedEvent = 35, Press = 4, Release = 5;

    /// <summary>The wheel turns by buttons of higher numbers.</summary>
    const int LastButton = 3;

    public static void CountOnce() => SDL_SetX11EventHook(&Counts, 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Counts(nint unused, nint news)
    {
        Event* told = (Event*)news;
        if (told->Type != ExtendedEvent || told->Kind is not (Press or Release) || told->Details == 0)
            return true;
        Click* click = (Click*)told->Details;
        return click->Device != click->Source || click->Button > LastButton;
    }

    // As X lays them out in memory.
    readonly record struct Event(int Type, nuint Serial, int Sent, nint Display, int Extension, int Kind, uint Cookie, nint Details);

    readonly record struct Click(int Type, nuint Serial, int Sent, nint Display, int Extension, int Kind, nuint Time, int Device, int Source, int Button);
}
