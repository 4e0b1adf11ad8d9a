using Stage.Scene;

namespace Morningline.Game;

/// <summary>Keeps a camera behind the object that it hangs on, a little above it and looking down on it. The game does without it: MainScene makes its camera.</summary>
public sealed class MainCamera : Component
{
    const float MetresBehind = 7, MetresAbove = 1.3f;
    const float DegreesDown = 8;

    protected override void Update()
    {
        Transform.LocalPosition = new(0, 0, -50);
        float heading = Transform.EulerAngles.Y;
        if (Object.Parent is { } ahead)
        {
            heading = ahead.Transform.EulerAngles.Y;
            (float sin, float cos) = MathF.SinCos(heading * Angles.RadiansPerDegree);
            Transform.Position = ahead.Transform.Position + new Vector3(-MetresBehind * sin, MetresAbove, -MetresBehind * cos);
        }
        Transform.EulerAngles = new(DegreesDown, heading, 0);
    }
}
