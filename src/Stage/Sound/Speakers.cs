using Raylib_cs;
using Stage.Device;

namespace Stage.Sound;

/// <summary>The machine's sound device, fed from a thread of its own: neither a slow frame nor a garbage collection interrupts the sound.</summary>
public sealed class Speakers : Output
{
    /// <summary>40 ms are mixed ahead: a longer collection would be heard, and so would a longer delay.</summary>
    const int Ahead = Clip.StandardRate / 25;

    /// <summary>A device that has taken nothing for a second counts as gone, and the clips follow the clock.</summary>
    const int Patience = Clip.StandardRate;

    Task<bool>? playing;
    volatile bool closed;
    int taken;
    int waited;

    internal override void Pass(int length)
    {
        // The first picture comes first.
        if (playing is null && Clock.Frames > 1)
            _ = Open();
        waited = Interlocked.Exchange(ref taken, 0) > 0 ? 0 : waited + length;
        if (waited > Patience)
            Mixer.Skip(length);
    }

    internal override void Close()
    {
        closed = true;
        playing?.Wait();
    }

    async Task Open()
    {
        playing = Task.Factory.StartNew(Play, TaskCreationOptions.LongRunning);
        if (!await playing)
            Log.Line("There is no sound device: the game plays on, silent.");
    }

    /// <summary>Feeds the device until it is closed; false when there is none.</summary>
    unsafe bool Play()
    {
        Alsa.Hush();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
            return false;
        Raylib.SetAudioStreamBufferSizeDefault(Ahead);
        AudioStream stream = Raylib.LoadAudioStream(Clip.StandardRate, 8 * sizeof(float), 2);
        Raylib.PlayAudioStream(stream);
        Vector2[] sound = new Vector2[Ahead];
        while (!closed)
        {
            if (!Raylib.IsAudioStreamProcessed(stream))
            {
                Thread.Sleep(2);
                continue;
            }
            Mixer.Fetch(sound);
            fixed (Vector2* samples = sound)
                Raylib.UpdateAudioStream(stream, samples, sound.Length);
            Interlocked.Add(ref taken, sound.Length);
        }
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
        return true;
    }
}
