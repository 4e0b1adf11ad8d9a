using Stage.World;

namespace Morningline.Country;

/// <summary>What one sees of the tracks only from close by, in one square of the map: farther away, sleepers and rails are finer than the picture.</summary>
sealed class TrackDetails(TurnoutMap turnouts)
{
    const float Sight = 60;

    readonly Instances instances = new();

    public TurnoutMap Turnouts { get; } = turnouts;

    public Shape Shape { get; } = new();

    public void Stand(Mesh mesh, in Matrix4x4 place) => instances.Add(mesh, place);

    public void Finish(Plot plot)
    {
        if (!Shape.Empty)
            plot.Closeups.Add(new(Shape.Mesh(), [Matrix4x4.Identity], Sight));
        foreach ((Mesh mesh, Matrix4x4[] places) in instances.ToArray())
            plot.Closeups.Add(new(mesh, places, Sight));
    }
}
