using SDL;
using Stage.Device;
using static SDL.SDL3;

namespace Stage.Sound;

/// <summary>The machine's sound device, fed from a thread of its own: neither a slow frame nor a garbage collection interrupts the sound. Without a device the clips follow the clock, until there is one.</summary>
/// <param name="patienceMilliseconds">A device that has taken nothing for so long is as good as none: some take a second to begin.</param>
public sealed unsafe class Speakers(int patienceMilliseconds = 2000) : Output
{
    /// <summary>40 ms are mixed ahead: a longer collection would be heard, and so would a longer delay.</summary>
    const int SamplesAhead = Clip.StandardRate / 25;

    readonly int searchMilliseconds = patienceMilliseconds / 2;

    readonly ManualResetEventSlim closed = new();
    readonly Vector2[] sound = new Vector2[SamplesAhead / 4];
    Task? playing;
    volatile bool heard;
    bool missed;

    /// <summary>Whether the library may have more to do on the main thread for a device that has vanished. If it were closed before, that would never end.</summary>
    volatile bool libraryBusy;

    /// <summary>What the thread has to tell; the next frame writes it to the log.</summary>
    string? news;

    internal override void PassTime(int length)
    {
        // The first picture comes first.
        if (playing is null && Clock.Frames > 1)
            playing = Task.Factory.StartNew(PlayUntilClosed, TaskCreationOptions.LongRunning);
        if (!heard)
            Mixer.Skip(length);
        if (Interlocked.Exchange(ref news, null) is { } line)
            Log.Notice(line);
        if (libraryBusy)
        {
            SDL_PumpEvents();
            libraryBusy = false;
        }
    }

    /// <summary>A device that hangs doesn't keep the game from ending.</summary>
    internal override void Close()
    {
        closed.Set();
        playing?.Wait(patienceMilliseconds);
    }

    void PlayUntilClosed()
    {
        Alsa.Hush();
        while (true)
        {
            SDL_AudioStream* stream = !PulseAudio.LacksDevice() && SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) ? OpenDevice() : null;
            if (stream is not null)
            {
                Feed(stream);
                SDL_DestroyAudioStream(stream);
            }
            Report(heard: false);
            for (libraryBusy = true; libraryBusy;)
                if (closed.Wait(searchMilliseconds))
                    return;
            // Begun anew each time: the sound server may be another one than before.
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
    }

    /// <summary>The device that the player has chosen for all programs, also when he chooses another one later.</summary>
    static SDL_AudioStream* OpenDevice()
    {
        SDL_AudioSpec stereo = new() { format = SDL_AUDIO_F32, channels = 2, freq = Clip.StandardRate };
        return SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &stereo, null, 0);
    }

    /// <summary>Feeds the device until there is none any more, or the game ends.</summary>
    void Feed(SDL_AudioStream* stream)
    {
        SDL_ResumeAudioStreamDevice(stream);
        long takenAt = Environment.TickCount64, searchedAt = takenAt;
        while (!closed.IsSet)
        {
            long now = Environment.TickCount64;
            if (SDL_GetAudioStreamQueued(stream) < SamplesAhead * sizeof(Vector2))
            {
                Mixer.Fetch(sound);
                fixed (Vector2* samples = sound)
                    SDL_PutAudioStreamData(stream, (nint)samples, sound.Length * sizeof(Vector2));
                takenAt = now;
            }
            else
            {
                Thread.Sleep(2);
            }
            Report(heard: now - takenAt < patienceMilliseconds);
            // The library goes on as if a device that has vanished still took the sound.
            if (now - searchedAt < searchMilliseconds)
                continue;
            searchedAt = now;
            if (!HasDevice())
                return;
        }
    }

    static bool HasDevice()
    {
        int count;
        SDL_free(SDL_GetAudioPlaybackDevices(&count));
        return count > 0;
    }

    void Report(bool heard)
    {
        if (!heard && !missed)
            news = "There is no sound device: the game plays on, silent until there is one.";
        else if (heard && missed)
            news = "There is a sound device now.";
        (this.heard, missed) = (heard, !heard);
    }
}
