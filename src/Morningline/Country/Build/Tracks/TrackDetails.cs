using Stage.World;

namespace Morningline.Country;

/// <summary>What one sees of the tracks only from close by, in one square of the map: farther away, sleepers and rails are finer than the picture.</summary>
sealed class TrackDetails(TurnoutMap turnouts)
{
    const float VisibleWithin = 90;

    /// <summary>Sleepers would shimmer farther away.</summary>
    const float SleepersVisibleWithin = 28;

    readonly Instances instances = new();
    readonly Instances sleepers = new();

    public TurnoutMap Turnouts { get; } = turnouts;

    public Shape Shape { get; } = new();

    /// <summary>What lies so close together that it would shimmer soon.</summary>
    public Shape Sleepers { get; } = new();

    public void Lay(Mesh sleepers, in Matrix4x4 place) => this.sleepers.Add(sleepers, place);

    public void Stand(Mesh mesh, in Matrix4x4 place) => instances.Add(mesh, place);

    /// <summary>Hands everything over to the plot.</summary>
    public void AddTo(Plot plot)
    {
        if (!Shape.Empty)
            plot.Closeups.Add(new(Shape.Mesh(), [Matrix4x4.Identity], VisibleWithin));
        if (!Sleepers.Empty)
            plot.Closeups.Add(new(Sleepers.Mesh(), [Matrix4x4.Identity], SleepersVisibleWithin));
        foreach ((Mesh mesh, Matrix4x4[] places) in sleepers.ToArray())
            plot.Closeups.Add(new(mesh, places, SleepersVisibleWithin));
        foreach ((Mesh mesh, Matrix4x4[] places) in instances.ToArray())
            plot.Closeups.Add(new(mesh, places, VisibleWithin));
        Shape.Dispose();
        Sleepers.Dispose();
    }
}
