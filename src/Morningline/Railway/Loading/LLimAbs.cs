namespace Morningline.Railway;

/// <summary>A row that covers a stretch of a route and knows the altitude at both its ends.</summary>
public abstract class LLimAbs<L>(string name, Route route, double begin, double beginA, double end, double endA, ILLRecurred<L> loader)
    : LSection<L>(name, begin, end, loader)
    where L : class
{
    public Route route { get; } = route;

    public double beginA { get; } = beginA;

    public double endA { get; } = endA;
}
