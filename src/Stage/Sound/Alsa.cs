using System.Runtime.InteropServices;

namespace Stage.Sound;

/// <summary>The sound library of Linux, which prints dozens of lines of its own on a machine without a sound card.</summary>
static unsafe class Alsa
{
    /// <summary>Keeps it quiet, and loaded: whenever it is unloaded, it leaves all that it knows behind in memory.</summary>
    public static void Hush()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out nint library))
            return;
        var setErrorHandler = (delegate* unmanaged<delegate* unmanaged<void>, int>)NativeLibrary.GetExport(library, "snd_lib_error_set_handler");
        _ = setErrorHandler(&Ignore);
    }

    [UnmanagedCallersOnly]
    static void Ignore() { }
}
