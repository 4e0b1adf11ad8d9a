namespace Stage.Device;

/// <summary>The window's inner size in pixels, and whether the machine may let its screen sleep.</summary>
public static class Display
{
    public static int Width { get; internal set; } = 1280;

    public static int Height { get; internal set; } = 720;

    public static bool NeverSleep { get; set; }
}
