using SDL;
using Stage.Device;
using Stage.Ui;
using static SDL.SDL3;

namespace Stage.Drawing;

/// <summary>Hands the mouse to the pointers: one pointer a button.</summary>
static unsafe class Mouse
{
    const int LeftPointer = 0, RightPointer = 1;

    /// <summary>Buttons that were let go while the window was out of sight. The library takes them for held, and doesn't tell of their next press.</summary>
    static SDL_MouseButtonFlags unheard;

    /// <param name="density">The window's pixels in one of the units in which it says where the mouse is.</param>
    public static void Take(in SDL_Event news, float density)
    {
        switch (news.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Vector2 place = Pixel(news.motion.x, news.motion.y, density);
                Pointers.Mouse = place;
                Pointers.Move(LeftPointer, place);
                Pointers.Move(RightPointer, place);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when Id(news.button) is { } id:
                Press(id, Pixel(news.button.x, news.button.y, density));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when Id(news.button) is { } id:
                Vector2 end = Pixel(news.button.x, news.button.y, density);
                if (unheard.HasFlag(Flag(id)))
                    Press(id, end);
                Pointers.Up(id, end);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                Pointers.Mouse = null;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Pointers.Wheel(Pixel(news.wheel.mouse_x, news.wheel.mouse_y, density), news.wheel.y);
                break;
        }
    }

    /// <summary>Asks the system itself which buttons are held, as long as any seems to be.</summary>
    public static void Poll(float density)
    {
        float x, y;
        if (SDL_GetMouseState(&x, &y) == 0)
            return;
        SDL_MouseButtonFlags held = SDL_GetGlobalMouseState(null, null);
        // Now all is told that led to this.
        SDL_PumpEvents();
        SDL_MouseButtonFlags told = SDL_GetMouseState(&x, &y);
        foreach (int id in (ReadOnlySpan<int>)[LeftPointer, RightPointer])
            if ((told & ~held).HasFlag(Flag(id)))
                Pointers.Up(id, Pixel(x, y, density));
            else if ((unheard & held).HasFlag(Flag(id)))
                Press(id, Pixel(x, y, density));
        unheard = told & ~held;
    }

    static void Press(int id, Vector2 place)
    {
        unheard &= ~Flag(id);
        Pointers.Down(id, place, primary: id == LeftPointer);
    }

    static SDL_MouseButtonFlags Flag(int id) => id == LeftPointer ? SDL_MouseButtonFlags.SDL_BUTTON_LMASK : SDL_MouseButtonFlags.SDL_BUTTON_RMASK;

    static int? Id(in SDL_MouseButtonEvent news) => (int)news.button switch
    {
        SDL_BUTTON_LEFT => LeftPointer,
        SDL_BUTTON_RIGHT => RightPointer,
        _ => null,
    };

    static Vector2 Pixel(float x, float y, float density) => new(x * density, Display.Height - y * density);
}
