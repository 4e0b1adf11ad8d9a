using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Stage.Device;

namespace Stage.Drawing;

/// <summary>Keeps the screen on while a player only watches: tells the system now and then that somebody is there.</summary>
static partial class KeepAwake
{
    /// <summary>Seconds; no system lets its user choose less than a minute.</summary>
    const double Interval = 50;

    const uint DisplayRequired = 2;

    static double due = Interval;

    public static void Poll()
    {
        if (!Display.NeverSleep || Clock.Now < due)
            return;
        due = Clock.Now + Interval;
        Task.Run(Stir);
    }

    static void Stir()
    {
        try
        {
            if (OperatingSystem.IsWindows())
                SetThreadExecutionState(DisplayRequired);
            else if (OperatingSystem.IsMacOS())
                Process.Start("caffeinate", "-u -t 1").Dispose();
            else
                Process.Start("xdg-screensaver", "reset").Dispose();
        }
        catch (Win32Exception)
        {
            // A system without the command has no screen saver to keep off.
        }
    }

    [LibraryImport("kernel32.dll")]
    private static partial uint SetThreadExecutionState(uint state);
}
