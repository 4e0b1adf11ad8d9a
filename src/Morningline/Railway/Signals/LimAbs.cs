namespace Morningline.Railway;

/// <summary>Something that governs the speed of the trains on a stretch.</summary>
public interface ILimAbs
{
    /// <summary>Kilometres an hour.</summary>
    float Velocity { get; }
}

/// <summary>A stretch of a route that governs the speed on it.</summary>
public abstract class LimAbs<L>(LLimAbs<L> row) : Section<L>(row), ILimAbs where L : class
{
    readonly RoutePosA beginPos = new(row.route, row.begin, row.beginA);
    readonly RoutePosA endPos = new(row.route, row.end, row.endA);

    public Route route { get; } = row.route;

    public abstract float Velocity { get; }

    /// <summary>Where a train that runs in a direction enters the stretch.</summary>
    public RoutePosA RoutePos(LineDir dir) => dir == LineDir.FW ? beginPos : endPos;
}
