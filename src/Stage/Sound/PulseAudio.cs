using System.Runtime.InteropServices;

namespace Stage.Sound;

/// <summary>The sound server of many Linux systems. A program that opens its sound through SDL dies when the server has no device to offer.</summary>
static unsafe partial class PulseAudio
{
    // The server's own numbers.
    const int Playback = 1, FloatSamples = 5, NoSuchThing = 5;

    const string Library = "libpulse-simple.so.0";

    /// <summary>Whether a server runs that has no device.</summary>
    public static bool LacksDevice()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Library, out _))
            return false;
        Format stereo = new(FloatSamples, Clip.StandardRate, 2);
        nint stream = Open(null, "Stage", Playback, null, "Probe", &stereo, 0, 0, out int error);
        if (stream == 0)
            return error == NoSuchThing;
        Close(stream);
        return false;
    }

    [LibraryImport(Library, EntryPoint = "pa_simple_new", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Open(string? server, string program, int direction, string? device, string name, Format* format, nint channels, nint buffer, out int error);

    [LibraryImport(Library, EntryPoint = "pa_simple_free")]
    private static partial void Close(nint stream);

    readonly record struct Format(int Samples, uint Rate, byte Channels);
}
