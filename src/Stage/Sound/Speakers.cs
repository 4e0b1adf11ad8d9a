using SDL;
using Stage.Device;
using static SDL.SDL3;

namespace Stage.Sound;

/// <summary>The machine's sound device, fed from a thread of its own: neither a slow frame nor a garbage collection interrupts the sound. Without a device the clips follow the clock, until there is one.</summary>
/// <param name="patience">A device that has taken nothing for so many milliseconds is as good as none: some take a second to begin.</param>
public sealed unsafe class Speakers(int patience = 2000) : Output
{
    /// <summary>40 ms are mixed ahead: a longer collection would be heard, and so would a longer delay.</summary>
    const int Ahead = Clip.StandardRate / 25;

    /// <summary>How often, in milliseconds, a device is looked for where none is left.</summary>
    readonly int interval = patience / 2;

    readonly ManualResetEventSlim closed = new();
    readonly Vector2[] sound = new Vector2[Ahead / 4];
    Task? playing;
    volatile bool heard;
    bool missed;

    /// <summary>Whether the library may have more to do on the main thread for a device that has vanished. If it were closed before, that would never end.</summary>
    volatile bool busy;

    /// <summary>What the thread has to tell; the next frame writes it to the log.</summary>
    string? news;

    internal override void Pass(int length)
    {
        // The first picture comes first.
        if (playing is null && Clock.Frames > 1)
            playing = Task.Factory.StartNew(Play, TaskCreationOptions.LongRunning);
        if (!heard)
            Mixer.Skip(length);
        if (Interlocked.Exchange(ref news, null) is { } line)
            Log.Notice(line);
        if (busy)
        {
            SDL_PumpEvents();
            busy = false;
        }
    }

    /// <summary>A device that hangs doesn't keep the game from ending.</summary>
    internal override void Close()
    {
        closed.Set();
        playing?.Wait(patience);
    }

    void Play()
    {
        Alsa.Hush();
        while (true)
        {
            SDL_AudioStream* stream = !PulseAudio.Deviceless() && SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) ? Open() : null;
            if (stream is not null)
            {
                Feed(stream);
                SDL_DestroyAudioStream(stream);
            }
            Tell(heard: false);
            for (busy = true; busy;)
                if (closed.Wait(interval))
                    return;
            // Begun anew each time: the sound server may be another one than before.
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
    }

    /// <summary>The device that the player has chosen for all programs, also when he chooses another one later.</summary>
    static SDL_AudioStream* Open()
    {
        SDL_AudioSpec stereo = new() { format = SDL_AUDIO_F32, channels = 2, freq = Clip.StandardRate };
        return SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &stereo, null, 0);
    }

    /// <summary>Feeds the device until there is none any more, or the game ends.</summary>
    void Feed(SDL_AudioStream* stream)
    {
        SDL_ResumeAudioStreamDevice(stream);
        long taken = Environment.TickCount64, looked = taken;
        while (!closed.IsSet)
        {
            long now = Environment.TickCount64;
            if (SDL_GetAudioStreamQueued(stream) < Ahead * sizeof(Vector2))
            {
                Mixer.Fetch(sound);
                fixed (Vector2* samples = sound)
                    SDL_PutAudioStreamData(stream, (nint)samples, sound.Length * sizeof(Vector2));
                taken = now;
            }
            else
            {
                Thread.Sleep(2);
            }
            Tell(heard: now - taken < patience);
            // The library goes on as if a device that has vanished still took the sound.
            if (now - looked < interval)
                continue;
            looked = now;
            if (!Exists())
                return;
        }
    }

    static bool Exists()
    {
        int count;
        SDL_free(SDL_GetAudioPlaybackDevices(&count));
        return count > 0;
    }

    void Tell(bool heard)
    {
        if (!heard && !missed)
            news = "There is no sound device: the game plays on, silent until there is one.";
        else if (heard && missed)
            news = "There is a sound device now.";
        (this.heard, missed) = (heard, !heard);
    }
}
