using System.Runtime.InteropServices;
using static Stage.Drawing.GraphicsCard;

namespace Stage.Drawing;

/// <summary>Draws in place of the graphics card where there is none.</summary>
static partial class SoftwareRendering
{
    // The system library's numbers for what can be set.
    const int TrimThreshold = -1, MapThreshold = -3;

    public static bool Draws { get; } = OperatingSystem.IsLinux() && !Directory.Exists("/dev/dri");

    /// <summary>
    /// Drawing asks for a hundred megabytes in each picture and gives them back at its end.
    /// Left to itself, the system would take them away and hand them out anew, which takes longer than the drawing.
    /// </summary>
    public static void KeepMemory()
    {
        try
        {
            SetMemoryOption(TrimThreshold, 256 << 20);
            SetMemoryOption(MapThreshold, 32 << 20);
        }
        catch (EntryPointNotFoundException)
        {
            // Another system library, with ways of its own.
        }
    }

    /// <summary>Lets the other cores begin to draw what they have been told so far. Otherwise they wait for the whole picture.</summary>
    public static void DrawSoFar()
    {
        if (Draws)
            Gl.Flush();
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetMemoryOption(int option, int bytes);
}
