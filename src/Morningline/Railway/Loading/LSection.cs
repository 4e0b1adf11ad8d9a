namespace Morningline.Railway;

/// <summary>A row that covers a stretch of the line or the route above it, in metres from its start.</summary>
public abstract class LSection<T>(string name, double begin, double end, ILLRecurred<T> loader, bool link = true)
    : LRecurred<T>(name, loader, link)
    where T : class
{
    public double begin { get; } = begin;

    public double end { get; } = end;
}
