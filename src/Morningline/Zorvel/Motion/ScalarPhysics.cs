using Stage.Device;

namespace Morningline.Zorvel;

/// <summary>Motion along a path as one speed, which a drive changes and a resistance can only slow down. km/h and km/h a second.</summary>
public abstract class ScalarPhysics
{
    /// <summary>What a train gains that nobody watches.</summary>
    const float SimpleAccel = 2.5f;

    /// <summary>The acceleration that is left of the drive under resistance. A body at rest counts as moving forwards.</summary>
    public virtual float accel => power + (velocity < 0 ? resistance : -resistance);

    /// <summary>What the body gains or loses; nothing while it is at rest.</summary>
    public float accel4Disp => velocity == 0 ? 0 : accel;

    /// <summary>Positive forwards.</summary>
    public virtual float velocity { get; set; }

    /// <summary>The acceleration of the drive.</summary>
    public virtual float power { get; set; }

    /// <summary>The deceleration against the motion, whichever way it goes; never negative.</summary>
    public virtual float resistance { get; set; }

    /// <summary>Whether the body would come to rest within a fixed step.</summary>
    public bool shouldZero => MathF.Abs(velocity + power * Clock.StepSeconds) < resistance * Clock.StepSeconds;

    public void Calc(float dt)
    {
        CalcAccel(dt);
        float speed = velocity;
        float signedResistance = resistance;
        ZVCoordinateUtil.UpdateVelocity(ref speed, power, ref signedResistance, dt);
        velocity = speed;
    }

    /// <summary>Gains speed evenly up to a limit, and drops to the limit at once.</summary>
    public void CalcSimple(float lim, float dt) => velocity = MathF.Min(velocity + SimpleAccel * dt, lim);

    /// <summary>Called before each step, to set the drive and the resistance.</summary>
    public virtual void CalcAccel(float dt) { }

    /// <summary>The metres run in a step.</summary>
    public virtual double Run(float dt) => Kinematics.Metres(velocity, dt);
}
