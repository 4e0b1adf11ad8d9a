using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tests;

/// <summary>A test that needs the sound library of Linux.</summary>
sealed class SoundFactAttribute : FactAttribute
{
    public SoundFactAttribute([CallerFilePath] string? file = null, [CallerLineNumber] int line = -1) : base(file, line)
    {
        if (!NativeLibrary.TryLoad("libasound.so.2", out _))
            Skip = "There is no sound library.";
    }
}
