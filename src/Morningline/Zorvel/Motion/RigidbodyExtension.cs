using Stage.Motion;

namespace Morningline.Zorvel;

/// <summary>Holds rigid bodies still, and lets them go on as before.</summary>
public static class RigidbodyExtension
{
    /// <summary>Stops the body and remembers its motion; pausing twice is the same as once.</summary>
    public static void Pause(this RigidBody body)
    {
        if (body.Object.Get<VelocityTmp>() is not null)
            return;
        body.Object.Add<VelocityTmp>().Set(body);
        body.Kinematic = true;
    }

    /// <summary>Gives a paused body its motion back.</summary>
    public static void Resume(this RigidBody body)
    {
        if (!body.Object.Has(out VelocityTmp? motion))
            return;
        body.Velocity = motion.Velocity;
        body.AngularVelocity = motion.AngularVelocity;
        body.Kinematic = false;
        body.Object.Remove(motion);
    }
}
