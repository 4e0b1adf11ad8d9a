using Stage.Motion;
using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Keeps the motion of the body on its object while the body is paused.</summary>
public sealed class VelocityTmp : Component
{
    public Vector3 AngularVelocity { get; private set; }

    public Vector3 Velocity { get; private set; }

    public void Set(RigidBody body)
    {
        AngularVelocity = body.AngularVelocity;
        Velocity = body.Velocity;
    }
}
