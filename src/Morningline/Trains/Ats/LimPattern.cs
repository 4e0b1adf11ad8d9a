using Morningline.Railway;

namespace Morningline.Trains;

/// <summary>Brings a train down to a lower speed: that of a speed limit or of a circuit ahead.</summary>
public sealed class LimPattern<T> : ATOPattern where T : LimAbs<T>
{
    /// <summary>The lower speed is reached so many metres before it begins.</summary>
    const double FlatSpace = 50;

    float speed;

    public LimPattern(Train train, TrainModel trainModel, List<RouteDir> definiteRoutes, RouteTrailer now, RoutePosA start, T section)
        : base(trainModel, trainModel.lim)
    {
        this.section = section;
        speed = section.Velocity;
        Train = train;
        destInfo.SetDest(definiteRoutes, now, start);
    }

    /// <summary>The stretch that begins at the target.</summary>
    public T section { get; }

    public override double calcDist => destInfo.absoluteDist - FlatSpace;

    public override float lim => speed;

    /// <summary>A few km/h are lost gently.</summary>
    protected override Notch ServiceNotch =>
        Train.ato.Foresight.WeakestThatBrakes(Math.Clamp(1 + (Train.physics.velocity - lim) / 10, 1, 2.5f), Train.physics.velocity, gradAcl);

    /// <summary>A signal that falls back right in front of a train is no longer for it.</summary>
    /// <param name="driven">Whether the train has brakes; without them it obeys at once.</param>
    public void UpdateSpeed(bool driven)
    {
        float shown = section.Velocity;
        if (shown >= speed || !driven || !IsTooLateFor(shown))
            speed = shown;
    }
}
