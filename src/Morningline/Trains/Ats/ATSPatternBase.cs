using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Trains;

/// <summary>Watches a train's speed on its way to one target: an end of the way, a stop, or a lower speed.</summary>
public abstract class ATSPatternBase(TrainModel trainModel, Supervision curves) : ILimInfo
{
    /// <summary>From so many metres on, the mean gradient to the target counts instead of the one under the train.</summary>
    const double MeanGradientMetres = 1000;

    const double LongestLightStep = 250;

    public Train Train { get; set; } = null!;

    /// <summary>The target, and how far it still is.</summary>
    public DistOnRoute destInfo { get; } = new();

    /// <summary>What the gradients on the way pull, in km/h/s.</summary>
    public float gradAcl { get; private set; }

    public bool IsPattern => true;

    public float Lim { get; private set; }

    public bool ApplyATS { get; private set; }

    public bool Warning { get; private set; }

    public bool WarningLim => false;

    public string Text => $"{GetType().Name} {(int)Lim}";

    /// <summary>The distance that the curves go by.</summary>
    public virtual double calcDist => destInfo.absoluteDist;

    /// <summary>The speed to reach at the target; <see cref="Lim"/> is the one that the train may have now.</summary>
    public virtual float lim => 0;

    public Notch Notch { get; protected set; } = MasconTBStandard.P4;

    /// <summary>What is left of the distance when the emergency brake holds the train.</summary>
    protected double BrakingDist => calcDist - Kinematics.Metres(Train.physics.velocity, curves.reaction);

    protected TrainModel trainModel { get; } = trainModel;

    public abstract void Calc();

    public abstract bool MayRunOn(Notch notch, float seconds);

    /// <summary>The speed that a train in full calculation may have now, at an altitude.</summary>
    public void VRef(double altitude)
    {
        GradAccel(altitude);
        SetLim(curves.driven.pattern, calcDist);
        // In the last metres before a signal, the automatic stop allows less than the curve.
        Lim = MathF.Min(Lim, curves.emergency.BorderKmh(Train.physics, BrakingDist, gradAcl, lim));
    }

    /// <summary>The speed of a train that nobody watches.</summary>
    /// <param name="highest">The train won't run faster for other reasons: a higher speed is left at this.</param>
    public void VRefLite(double altitude, float highest = float.MaxValue)
    {
        GradAccel(altitude);
        if (calcDist >= 0 && curves.light.Allows(highest, BrakingDist, -gradAcl, lim))
            Lim = highest;
        else
            SetLim(curves.light, BrakingDist);
    }

    /// <summary>How far the train may go in one light step.</summary>
    public double DSLite() => double.IsNaN(calcDist) ? 0 : Math.Clamp(calcDist, 0, LongestLightStep);

    /// <summary>Whether the automatic stop must act, or the driver be warned.</summary>
    protected void CalcATS()
    {
        TrainPhysics physics = Train.physics;
        // Most targets are far away.
        if (Lim > 1.25f * physics.velocity + 12)
        {
            ApplyATS = Warning = false;
            return;
        }
        ApplyATS = physics.velocity >= lim + 1 && curves.emergency.Apply(physics, BrakingDist, gradAcl, lim);
        if (ApplyATS)
            Notch = curves.emergency.notch;
        else
            Warning = calcDist > 0 && Warns(physics.velocity - lim);
    }

    /// <summary>Once told, a driver knows until he has lost the speed, or the target is far away again.</summary>
    /// <param name="excess">How much faster the train is than it should be at the target, in km/h.</param>
    bool Warns(float excess)
    {
        // Who is about to stand needn't be told.
        float least = lim == 0 ? 10 : 5;
        return Warning ? excess > least - 5 : excess > least && IsTooLateFor(lim);
    }

    /// <summary>Whether the service brake can no longer bring the train down to a speed.</summary>
    protected bool IsTooLateFor(float speed) =>
        Train.physics.velocity > speed && curves.driven.Apply(Train.physics, calcDist, gradAcl, speed);

    /// <summary>Whether the automatic stop won't act if a notch is held for so many seconds.</summary>
    protected bool KeepsClearOfATS(Notch notch, float seconds)
    {
        float velocity = Train.physics.velocity;
        float later = MathF.Max(velocity + (Train.ato.Foresight.Gain(notch, velocity) + gradAcl) * seconds, 0);
        double left = calcDist - Kinematics.Metres(velocity, later, seconds) - Kinematics.Metres(later, curves.reaction);
        return later < curves.emergency.BorderKmh(Train.physics, left, gradAcl, lim);
    }

    /// <summary>Sees what the gradients pull: near the target the one under the train, farther away the mean of the way.</summary>
    void GradAccel(double altitude)
    {
        double distance = destInfo.absoluteDist;
        float here = Train.physics.Grad;
        float mean = distance == 0 ? 0 : (float)((altitude - destInfo.Altitude) * TrainPhysics.GradientToAccel / distance);
        gradAcl = float.Lerp(here, mean, (float)Math.Clamp(distance / MeanGradientMetres, 0, 1));
    }

    void SetLim(BrakePattern curve, double space) => Lim = calcDist < 0 ? lim : curve.Speed(space, -gradAcl, lim, out _);
}
