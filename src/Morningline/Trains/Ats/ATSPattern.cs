using Morningline.Railway;

namespace Morningline.Trains;

/// <summary>Brings a train to a stand before the end of its permitted way, or before the train ahead.</summary>
public sealed class ATSPattern(TrainModel trainModel) : ATOPattern(trainModel, trainModel.ats)
{
    /// <summary>How many metres before the target the train is to stand.</summary>
    public float Diff { get; set; }

    public override double calcDist => destInfo.absoluteDist - Diff;

    public override string ToString() => $"{destInfo.absoluteDist}: absoluteDist, [<color=cyan>{Diff}</color>]: Diff";
}

/// <summary>Brings a train to its stop mark.</summary>
public sealed class StopPattern(TrainModel trainModel) : ATOPattern(trainModel, trainModel.stop);

/// <summary>Brings a train down to a lower speed: that of a speed limit or of a circuit ahead.</summary>
public sealed class LimPattern<T> : ATOPattern where T : LimAbs<T>
{
    /// <summary>The lower speed is reached so many metres before it begins.</summary>
    const double FlatSpace = 50;

    readonly T section;

    public LimPattern(Train train, TrainModel trainModel, List<RouteDir> definiteRoutes, RouteTrailer now, RoutePosA start, T section)
        : base(trainModel, trainModel.lim)
    {
        this.section = section;
        Train = train;
        destInfo.SetDest(definiteRoutes, now, start);
    }

    public override double calcDist => destInfo.absoluteDist - FlatSpace;

    public override float lim => section.Velocity;
}
