using Raylib_cs;
using Stage.Device;

namespace Stage.Sound;

/// <summary>The machine's sound device, fed from a thread of its own: neither a slow frame nor a garbage collection interrupts the sound. Without a device the clips follow the clock, until there is one.</summary>
public sealed class Speakers : Output
{
    /// <summary>40 ms are mixed ahead: a longer collection would be heard, and so would a longer delay.</summary>
    const int Ahead = Clip.StandardRate / 25;

    /// <summary>A device that has taken nothing for so many milliseconds is gone: some take a second to begin.</summary>
    const int Patience = 2000;

    /// <summary>How often a new one is looked for, which takes a few milliseconds.</summary>
    const int Interval = 1000;

    const string Silence = "There is no sound device: the game plays on, silent until there is one.";

    readonly ManualResetEventSlim closed = new();
    readonly Vector2[] sound = new Vector2[Ahead];
    Task? playing;
    volatile bool heard;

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
            Log.Line(line);
    }

    /// <summary>A device that hangs doesn't keep the game from ending.</summary>
    internal override void Close()
    {
        closed.Set();
        playing?.Wait(Patience);
    }

    void Play()
    {
        Alsa.Hush();
        bool missed = false;
        do
        {
            if (Open())
            {
                if (missed)
                    news = "There is a sound device now.";
                Feed();
                news = Silence;
                // If this was a sound server that has died, the library never returns from here, and the game stays silent.
                Raylib.CloseAudioDevice();
            }
            else if (!missed)
            {
                news = Silence;
            }
            missed = true;
        }
        while (!closed.Wait(Interval));
    }

    /// <summary>The window library would write a warning each time that there is no device.</summary>
    static bool Open()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        return Raylib.IsAudioDeviceReady();
    }

    /// <summary>Feeds the device until it takes no more, or the game ends.</summary>
    unsafe void Feed()
    {
        Raylib.SetAudioStreamBufferSizeDefault(Ahead);
        AudioStream stream = Raylib.LoadAudioStream(Clip.StandardRate, 8 * sizeof(float), 2);
        Raylib.PlayAudioStream(stream);
        heard = true;
        long taken = Environment.TickCount64;
        while (!closed.IsSet && Environment.TickCount64 - taken < Patience)
        {
            if (!Raylib.IsAudioStreamProcessed(stream))
            {
                Thread.Sleep(2);
                continue;
            }
            taken = Environment.TickCount64;
            Mixer.Fetch(sound);
            fixed (Vector2* samples = sound)
                Raylib.UpdateAudioStream(stream, samples, sound.Length);
        }
        heard = false;
        Raylib.UnloadAudioStream(stream);
    }
}
