using SDL;
using Stage.Device;
using Stage.Scene;
using static SDL.SDL3;

namespace Stage.Drawing;

/// <summary>Lets the arrow keys act as a gyroscope: up and down lean the device back and forth, left and right turn it like a wheel. Let go, it comes back to rest.</summary>
sealed unsafe class ArrowTilt
{
    /// <summary>As a hand would.</summary>
    const float LeanDegrees = 5, TurnDegrees = 5.5f;

    const float ApproachPerSecond = 6;

    Vector2 held;

    public void Poll() => Follow(new(Pressed(SDL_Scancode.SDL_SCANCODE_LEFT, SDL_Scancode.SDL_SCANCODE_RIGHT), Pressed(SDL_Scancode.SDL_SCANCODE_DOWN, SDL_Scancode.SDL_SCANCODE_UP)));

    /// <summary>Follows the keys: -1 to 1, to the right and up.</summary>
    public void Follow(Vector2 wanted)
    {
        held += (wanted - held) * Math.Min(1, ApproachPerSecond * Clock.RealDelta);
        Tilt.Attitude = Angles.ToRotation(new(held.Y * LeanDegrees, 0, -held.X * TurnDegrees));
    }

    static int Pressed(SDL_Scancode less, SDL_Scancode more)
    {
        SDLBool* keys = SDL_GetKeyboardState(null);
        return (keys[(int)more] ? 1 : 0) - (keys[(int)less] ? 1 : 0);
    }
}
