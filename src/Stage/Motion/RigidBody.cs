using Stage.Device;
using Stage.Scene;

namespace Stage.Motion;

/// <summary>Moves and turns its object by its own velocities in every fixed step, without gravity or collisions.</summary>
public sealed class RigidBody : Tracked<RigidBody>
{
    /// <summary>Metres a second.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Radians a second about each axis of the world.</summary>
    public Vector3 AngularVelocity { get; set; }

    /// <summary>A kinematic body stays where it is put.</summary>
    public bool Kinematic { get; set; }

    /// <summary>The part of its speed that the body loses in a second.</summary>
    public float Drag { get; set; }

    public void Accelerate(Vector3 metresPerSecondSquared) => Velocity += metresPerSecondSquared * Clock.StepSeconds;

    internal static void MoveAll()
    {
        foreach (RigidBody body in All)
            body.Move();
    }

    void Move()
    {
        if (Kinematic)
            return;
        Velocity *= MathF.Max(0, 1 - Drag * Clock.StepSeconds);
        Transform.Position += Velocity * Clock.StepSeconds;
        float turn = AngularVelocity.Length() * Clock.StepSeconds;
        if (turn > 0)
            Transform.Rotation = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(Vector3.Normalize(AngularVelocity), turn) * Transform.Rotation);
    }
}
