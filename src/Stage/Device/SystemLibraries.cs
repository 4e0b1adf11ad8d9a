using System.Runtime.InteropServices;

namespace Stage.Device;

/// <summary>What Linux systems bring along for every program, and bare ones don't.</summary>
static class SystemLibraries
{
    public static bool Lack(string library) => OperatingSystem.IsLinux() && !NativeLibrary.TryLoad(library, out _);

    /// <summary>Throws a <see cref="MissingDeviceException"/> that names the first one missing.</summary>
    public static void Require(string program, params string[] libraries)
    {
        if (Array.Find(libraries, Lack) is { } missing)
            throw new MissingDeviceException($"{program} needs the system library {missing}, and this machine has none.");
    }
}
