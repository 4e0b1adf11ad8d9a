namespace Morningline.Zorvel;

/// <summary>A table for whatever has to be found again by name.</summary>
public static class ZVDictonary
{
    public static readonly Dictionary<string, object> Dict = [];
}
