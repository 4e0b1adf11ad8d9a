using SDL;
using Stage.Device;
using Stage.Scene;
using static SDL.SDL3;

namespace Stage.Drawing;

/// <summary>Lets the arrow keys act as a gyroscope: up and down lean the device back and forth, left and right turn it like a wheel. Let go, it comes back to rest.</summary>
sealed unsafe class ArrowTilt
{
    /// <summary>How far, in degrees: as a hand would.</summary>
    const float Lean = 5, Turn = 5.5f;

    /// <summary>The part of the way that the device covers in a second.</summary>
    const float Ease = 6;

    Vector2 held;

    public void Poll() => Hold(new(Pressed(SDL_Scancode.SDL_SCANCODE_LEFT, SDL_Scancode.SDL_SCANCODE_RIGHT), Pressed(SDL_Scancode.SDL_SCANCODE_DOWN, SDL_Scancode.SDL_SCANCODE_UP)));

    /// <summary>Follows the keys: -1 to 1, to the right and up.</summary>
    public void Hold(Vector2 wanted)
    {
        held += (wanted - held) * Math.Min(1, Ease * Clock.RealDelta);
        Tilt.Attitude = Angles.ToRotation(new(held.Y * Lean, 0, -held.X * Turn));
    }

    static int Pressed(SDL_Scancode less, SDL_Scancode more)
    {
        SDLBool* keys = SDL_GetKeyboardState(null);
        return (keys[(int)more] ? 1 : 0) - (keys[(int)less] ? 1 : 0);
    }
}
