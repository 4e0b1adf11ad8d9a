using Raylib_cs;
using Stage.Device;
using Stage.Scene;

namespace Stage.Drawing;

/// <summary>Lets the arrow keys act as a gyroscope: up and down lean the device back and forth, left and right turn it like a wheel. Let go, it comes back to rest.</summary>
sealed class ArrowTilt
{
    const float Lean = 6;
    const float Turn = 9;

    /// <summary>The part of the way that the device covers in a second.</summary>
    const float Ease = 6;

    Vector2 held;

    public void Poll()
    {
        Vector2 wanted = new(Pressed(KeyboardKey.Left, KeyboardKey.Right), Pressed(KeyboardKey.Down, KeyboardKey.Up));
        held += (wanted - held) * Math.Min(1, Ease * Clock.RealDelta);
        Tilt.Attitude = Angles.ToRotation(new(held.Y * Lean, 0, -held.X * Turn));
    }

    static int Pressed(KeyboardKey less, KeyboardKey more) =>
        (Raylib.IsKeyDown(more) ? 1 : 0) - (Raylib.IsKeyDown(less) ? 1 : 0);
}
