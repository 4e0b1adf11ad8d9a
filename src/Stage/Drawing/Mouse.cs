using SDL;
using Stage.Device;
using Stage.Ui;
using static SDL.SDL3;

namespace Stage.Drawing;

/// <summary>Hands the mouse to the pointers: one pointer a button.</summary>
static class Mouse
{
    /// <summary>The pointers' numbers.</summary>
    const int Left = 0, Right = 1;

    /// <summary>In nanoseconds: nobody presses again so soon. Some window managers hand on a short click twice.</summary>
    const ulong Echo = 10_000_000;

    static ulong released;

    /// <param name="density">The window's pixels in one of the units in which it says where the mouse is.</param>
    public static void Take(in SDL_Event news, float density)
    {
        switch (news.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Vector2 place = Pixel(news.motion.x, news.motion.y, density);
                Pointers.Mouse = place;
                Pointers.Move(Left, place);
                Pointers.Move(Right, place);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when news.button.timestamp - released < Echo:
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when Id(news.button) is { } id:
                Pointers.Down(id, Pixel(news.button.x, news.button.y, density), primary: id == Left);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when Id(news.button) is { } id:
                released = news.button.timestamp;
                Pointers.Up(id, Pixel(news.button.x, news.button.y, density));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                Pointers.Mouse = null;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Pointers.Wheel(Pixel(news.wheel.mouse_x, news.wheel.mouse_y, density), news.wheel.y);
                break;
        }
    }

    static int? Id(in SDL_MouseButtonEvent news) => (int)news.button switch
    {
        SDL_BUTTON_LEFT => Left,
        SDL_BUTTON_RIGHT => Right,
        _ => null,
    };

    static Vector2 Pixel(float x, float y, float density) => new(x * density, Display.Height - y * density);
}
