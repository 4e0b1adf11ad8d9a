using SDL;
using Stage.Device;
using Stage.Ui;
using static SDL.SDL3;

namespace Stage.Drawing;

/// <summary>Hands each finger on the screen to the pointers. Those on a touchpad steer the mouse.</summary>
static class Fingers
{
    public static void Take(in SDL_Event news)
    {
        if (news.Type is < SDL_EventType.SDL_EVENT_FINGER_DOWN or > SDL_EventType.SDL_EVENT_FINGER_CANCELED
            || SDL_GetTouchDeviceType(news.tfinger.touchID) is SDL_TouchDeviceType.SDL_TOUCH_DEVICE_INDIRECT_ABSOLUTE or SDL_TouchDeviceType.SDL_TOUCH_DEVICE_INDIRECT_RELATIVE)
            return;
        // The mouse has the numbers from 0.
        int id = ~(int)((ulong)news.tfinger.fingerID & int.MaxValue);
        Vector2 place = new(news.tfinger.x * Display.Width, (1 - news.tfinger.y) * Display.Height);
        switch (news.Type)
        {
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                Pointers.Down(id, place);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                Pointers.Move(id, place);
                break;
            default:
                Pointers.Up(id, place);
                break;
        }
    }
}
