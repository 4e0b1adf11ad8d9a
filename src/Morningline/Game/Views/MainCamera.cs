using Stage.Scene;

namespace Morningline.Game;

/// <summary>Keeps a camera behind the object that it hangs on, a little above it and looking down on it.</summary>
public sealed class MainCamera : Component
{
    /// <summary>How far behind the object it stays, and how far above it, in metres.</summary>
    const float Back = 7, Above = 1.3f;

    /// <summary>How far it looks down, in degrees.</summary>
    const float Down = 8;

    protected override void Update()
    {
        Transform.LocalPosition = new(0, 0, -50);
        float heading = Transform.EulerAngles.Y;
        if (Object.Parent is { } ahead)
        {
            heading = ahead.Transform.EulerAngles.Y;
            (float sin, float cos) = MathF.SinCos(heading * Angles.Degree);
            Transform.Position = ahead.Transform.Position + new Vector3(-Back * sin, Above, -Back * cos);
        }
        Transform.EulerAngles = new(Down, heading, 0);
    }
}
