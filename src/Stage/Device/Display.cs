namespace Stage.Device;

/// <summary>The window's inner size in pixels, and whether the machine may let its screen sleep.</summary>
public static class Display
{
    /// <summary>Told each time that the window's size has changed.</summary>
    internal static event Action? Resized;

    public static int Width { get; internal set => Resize(ref field, value); } = 1280;

    public static int Height { get; internal set => Resize(ref field, value); } = 720;

    public static bool NeverSleep { get; set; }

    static void Resize(ref int side, int pixels)
    {
        // A minimised window has no size; everything keeps the one it had.
        if (pixels <= 0 || pixels == side)
            return;
        side = pixels;
        Resized?.Invoke();
    }
}
