namespace Morningline.Zorvel;

/// <summary>Parts of the debug overlay that are told apart by number.</summary>
public abstract class ZDebugChild<T>
{
    public abstract T this[int i] { get; }
}
