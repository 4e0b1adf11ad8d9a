using Morningline.Country;
using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Device;
using Stage.Motion;
using Stage.World;

namespace Morningline.Game;

/// <summary>The flying craft's motion. Drive and brake change the speed along its path as they do a train's; the flight controller bends the path.</summary>
public sealed class UFOPhysics(UFOBehaviour craft, Func<double, double, double> topAt) : ScalarPhysics
{
    const float WeightTonnes = 100;
    const double StartHeightMetres = 4;

    /// <summary>Above all that is there.</summary>
    internal const double LeastHeightMetres = 2.5;
    const double SightSeconds = 5, SightStrideMetres = 2.5;
    const double ClimbMetresASecond = 10, ClimbsEarlySeconds = 1;

    /// <summary>Of the height that is missing.</summary>
    const double LiftShareAStep = 0.06;

    /// <summary>Before the map ends the craft turns back: beyond, there is nothing to see.</summary>
    const double BorderMetres = 1600, TurnBackDegreesAStep = 0.5;

    readonly UFOPower ufoPower = new(craft.cockpit.mascon);
    readonly UFOBrake ufoBrake = new(craft.cockpit.mascon);
    readonly FlightController flightController = new(craft);
    readonly RigidBody body = craft.body;
    float etcResistance;

    /// <summary>Where the craft was a step ago, and how it lay.</summary>
    (ZPoint Pos, Quaternion Attitude) before;

    /// <summary>How high all reaches here. It rises gently, even where a wood begins.</summary>
    double floor;

    /// <summary>Where the craft is in the world, in metres.</summary>
    public ZPoint pos { get; private set; }

    /// <summary>Above the lowest at which the craft may fly here.</summary>
    double HeightMetres => pos.y - LeastHeightMetres - floor;

    public override float velocity => body.Velocity.Length() * 3.6f;

    public override float power => ufoPower.accel;

    public override float resistance => ufoBrake.accel + etcResistance;

    /// <summary>Switches drive and brake on or off.</summary>
    public void SetPower(bool value) => ufoPower.power = ufoBrake.power = value;

    /// <summary>Puts the craft above a line, at rest and level, with its nose along the line.</summary>
    public void Reset(LinePos<Line> start)
    {
        ufoPower.Reset();
        ufoBrake.Reset();
        body.Velocity = Vector3.Zero;
        body.Transform.Position = Vector3.Zero;
        ZLocInfo line = new LineTrailer(start).LI;
        ZPoint above = new(0, StartHeightMetres, 0);
        ZVCoordinateUtil.pointTransform(ref above, line);
        pos = above;
        floor = pos.y - LeastHeightMetres;
        craft.Transform.Rotation = line.ToQt(false);
        before = (pos, craft.Transform.Rotation);
        Calibrate(ease: false);
    }

    public void Calibrate(bool ease) => flightController.gm.Calibrate(ease);

    public void Pause(bool value)
    {
        if (value)
            body.Pause();
        else
            body.Resume();
    }

    public override void CalcAccel(float dt)
    {
        float kmh = velocity;
        ufoPower.CalcAccel(kmh, dt);
        ufoBrake.CalcAccel(dt);
        etcResistance = TrainPhysics.RunningResistance(kmh, WeightTonnes, cars: 1);
    }

    public override double Run(float dt)
    {
        double distance = base.Run(dt);
        before = (pos, craft.Transform.Rotation);
        // The craft stays where the world is drawn from: the way that its body has gone is the world's.
        ZPoint next = pos + new ZPoint(body.Transform.Position);
        body.Transform.Position = Vector3.Zero;
        // Against a wall it rises before it goes on.
        if (topAt(next.x, next.z) < next.y)
            pos = next;
        KeepAbove(next);
        flightController.FixedStep(this, (float)HeightMetres, DegreesToTurnBack());
        MoveViewHere();
        return distance;
    }

    /// <summary>Lifts the craft over what rises before it.</summary>
    void KeepAbove(in ZPoint next)
    {
        double highest = topAt(next.x, next.z), speed = body.Velocity.Length();
        for (double way = SightStrideMetres; way < SightSeconds * speed; way += SightStrideMetres)
        {
            ZPoint soon = next + way / speed * new ZPoint(body.Velocity);
            highest = Math.Max(highest, topAt(soon.x, soon.z) - ClimbMetresASecond * Math.Max(0, way / speed - ClimbsEarlySeconds));
        }
        floor += (highest - floor) * LiftShareAStep;
        if (HeightMetres < 0)
            pos += new ZPoint(0, -HeightMetres * LiftShareAStep, 0);
    }

    /// <summary>How many degrees the craft turns by itself in a step: none as long as it is over the country.</summary>
    float DegreesToTurnBack()
    {
        if (Math.Max(Relief.Beyond(pos.x), Relief.Beyond(pos.z)) < -BorderMetres)
            return 0;
        const double middle = Survey.Origin + Survey.Side / 2;
        (double east, double north) = (middle - pos.x, middle - pos.z);
        Vector3 course = body.Velocity;
        double aside = Math.Atan2(east * course.Z - north * course.X, east * course.X + north * course.Z);
        return (float)Math.Clamp(double.RadiansToDegrees(aside), -TurnBackDegreesAStep, TurnBackDegreesAStep);
    }

    /// <summary>Looks out of the craft, which one sees on its way from one step to the next.</summary>
    public void MoveViewHere()
    {
        float share = Clock.StepShare;
        FloatingOrigin.Follow(pos, before.Pos + share * (pos - before.Pos));
        craft.seen.Rotation = Quaternion.Slerp(before.Attitude, craft.Transform.Rotation, share);
        if (Camera.Main is { } camera)
            camera.Transform.Rotation = craft.seen.Rotation;
    }
}
