using System.Collections;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Device;
using Stage.Motion;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Looks at a vehicle from outside. It comes from far away, at first slowly, and then swings after the vehicle. The game does without it: MainScene makes its camera.</summary>
public sealed class ThirdParsonCamera : Component
{
    /// <summary>How fast it follows, per second.</summary>
    const float FirstRate = 1.8f, LastRate = 5, RateGainAFrame = 0.01f;

    /// <summary>The camera takes only a share of the vehicle's roll.</summary>
    const float RollRate = 3.5f, RollShare = 0.5f;

    static readonly Vector3 far = new(-400, 634, -600);

    Transform? targetTrans;
    Vector3 destLocalPos;
    Vector3 localPos;
    float lelp;
    float az;
    Coroutine? hurry;

    public PremireCandi? target { get; private set; }

    public bool pause { get; set; }

    /// <summary>Begins the way to the vehicle anew.</summary>
    public void Reset()
    {
        (lelp, localPos, az) = (FirstRate, far, 0);
        Coroutines.Stop(hurry);
        hurry = Coroutines.Start(this, SetLelp());
    }

    public void SetTarget(PremireCandi candidate)
    {
        target = candidate;
        (targetTrans, destLocalPos) = candidate.GetData4Premire();
        Object.MoveUnder(targetTrans.Object, keepPlace: false);
        Transform.LocalRotation = Quaternion.Identity;
        if (candidate.reqOuter)
            Transform.Position = targetTrans.Position + DestLocalPos();
        else
            Transform.LocalPosition = destLocalPos;
    }

    /// <summary>Where the camera belongs, as seen from the vehicle.</summary>
    public Vector3 DestLocalPos() => targetTrans is null ? Vector3.Zero : destLocalPos;

    protected override void Start() => Reset();

    protected override void FixedUpdate()
    {
        if (pause || target is not { reqOuter: true })
            return;
        localPos = Vector3.Lerp(localPos, DestLocalPos(), lelp * Clock.StepSeconds);
        Transform.LocalPosition = localPos;
        az += RollRate * Clock.StepSeconds * ZVCoordinateUtil.AdjustedAngDegf(targetTrans!.EulerAngles.Z - az);
        ZVCoordinateUtil.AngAdjustDegf(ref az);
        Vector3 way = targetTrans.Position + destLocalPos.Y * Vector3.UnitY - Transform.Position;
        float pitch = -MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length());
        Transform.EulerAngles = new(pitch / Angles.RadiansPerDegree, MathF.Atan2(way.X, way.Z) / Angles.RadiansPerDegree, RollShare * az);
    }

    IEnumerator SetLelp()
    {
        yield return new WaitSeconds(2);
        for (; lelp < LastRate; lelp += RateGainAFrame)
            yield return null;
    }
}
