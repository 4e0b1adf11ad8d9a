using SkiaSharp;
using Stage;
using Stage.Drawing;

namespace Tests.Stage;

/// <summary>What a window shows, for tests that look at its pixels.</summary>
static class Picture
{
    /// <summary>Opens a window for it.</summary>
    public static SKBitmap OfScene()
    {
        using Window window = new("Test");
        Loop.Screen = window;
        Loop.Frame();
        Loop.Frame();
        return Of(window);
    }

    public static SKBitmap Of(Window window)
    {
        string file = Path.GetTempFileName();
        try
        {
            window.Capture(file);
            return SKBitmap.Decode(file);
        }
        finally
        {
            File.Delete(file);
        }
    }
}
