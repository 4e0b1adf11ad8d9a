namespace Morningline.Zorvel;

/// <summary>Marks where something changes, for a debugger to hook in; by itself it does nothing.</summary>
public static class ZVChange
{
    public static void Changed(string key, object? obj) { }
}
