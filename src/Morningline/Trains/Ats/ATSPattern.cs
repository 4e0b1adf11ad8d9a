using Morningline.Railway;
using static Morningline.Trains.MasconTBStandard;

namespace Morningline.Trains;

/// <summary>Brings a train to a stand before the end of its permitted way, or before the train ahead.</summary>
public sealed class ATSPattern(TrainModel trainModel)
    : ATOPattern(trainModel, new(B5, curve, trainModel.perform.Delay[0] + 1, trainModel.JerkLow, 0), curve, trainModel.EmergencyOn(stopCurve, 0.3f), trainModel.nniList4ATS)
{
    static readonly BrakePattern curve = new(new(15, 1.2f), new(160, 2.2f));
    static readonly BrakePattern stopCurve = new(new(15, 1.5f), new(160, 4));

    /// <summary>How many metres before the target the train is to stand.</summary>
    public float Diff { get; set; }

    public override double calcDist => destInfo.absoluteDist - Diff;

    public override string ToString() => $"{destInfo.absoluteDist}: absoluteDist, [<color=cyan>{Diff}</color>]: Diff";
}

/// <summary>Brings a train to its stop mark.</summary>
public sealed class StopPattern(TrainModel trainModel)
    : ATOPattern(trainModel, new(B5, trainModel.bpList, trainModel.perform.Delay[0] + 1.5f, trainModel.JerkLow, 0), curve, trainModel.EmergencyOn(stopCurve, 3), trainModel.nniList)
{
    static readonly BrakePattern curve = new(new(2, 1.5f), new(160, 2.6f));
    static readonly BrakePattern stopCurve = new(new(5, 2), new(160, 4));
}

/// <summary>Brings a train down to a lower speed: that of a speed limit or of a circuit ahead.</summary>
public sealed class LimPattern<T> : ATOPattern where T : LimAbs<T>
{
    /// <summary>The lower speed is reached so many metres before it begins.</summary>
    const double FlatSpace = 50;

    static readonly BrakePattern curve = new(new(15, 1.5f), new(160, 2.2f));
    static readonly BrakePattern stopCurve = new(4);

    readonly T section;

    public LimPattern(Train train, TrainModel trainModel, List<RouteDir> definiteRoutes, RouteTrailer now, RoutePosA start, T section)
        : base(trainModel, new(B5, curve, trainModel.perform.Delay[0] + 1, trainModel.JerkLow, 0), curve, trainModel.EmergencyOn(stopCurve, 20), trainModel.nniList4Lim)
    {
        this.section = section;
        Train = train;
        destInfo.SetDest(definiteRoutes, now, start);
    }

    public override double calcDist => destInfo.absoluteDist - FlatSpace;

    public override float lim => section.Velocity;
}
