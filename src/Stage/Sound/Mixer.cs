using Stage.Device;

namespace Stage.Sound;

/// <summary>Mixes all sounding sources into one stream: a left and a right sample, 48,000 times a second.</summary>
public static class Mixer
{
    /// <summary>4 ms: over a block a voice changes its loudness, which is too fast to be noticed and too slow to click.</summary>
    const int BlockLength = 192;

    /// <summary>The output may have a thread of its own.</summary>
    static readonly Lock voicesLock = new();

    static readonly List<Voice> voices = [];
    static readonly Stack<Voice> spareVoices = [];
    static readonly Vector2[] block = new Vector2[BlockLength];
    static Limiter limiter = new(BlockLength);
    static int fetchedOfBlock = BlockLength;
    static double samplesDue;

    /// <summary>Holds every source that doesn't ignore it.</summary>
    public static bool Paused { get; set; }

    /// <summary>Where the sound goes; none when the game is silent.</summary>
    public static Output? Output
    {
        get;
        set
        {
            field?.Close();
            field = value;
        }
    }

    internal static Voice Start(AudioSource source, Clip clip, float from)
    {
        if (!spareVoices.TryPop(out Voice? voice))
            voice = new();
        voice.Begin(source, clip, from);
        lock (voicesLock)
            voices.Add(voice);
        return voice;
    }

    /// <summary>Lets the time of the last frame sound as it was, and then takes over what the sources want now.</summary>
    internal static void PassTime()
    {
        samplesDue += Clock.RealDelta * (double)Clip.StandardRate;
        int length = (int)samplesDue;
        samplesDue -= length;
        if (Output is null)
            Skip(length);
        else
            Output.PassTime(length);
        lock (voicesLock)
            SteerVoices();
    }

    /// <summary>Hands the next sound to the output, in whatever lengths it asks for.</summary>
    internal static void Fetch(Span<Vector2> sound)
    {
        while (!sound.IsEmpty)
        {
            if (fetchedOfBlock == BlockLength)
                MixBlock();
            int length = Math.Min(sound.Length, BlockLength - fetchedOfBlock);
            block.AsSpan(fetchedOfBlock, length).CopyTo(sound);
            fetchedOfBlock += length;
            sound = sound[length..];
        }
    }

    /// <summary>Fades every voice out and holds it there until the next frame.</summary>
    internal static void Hush()
    {
        lock (voicesLock)
            foreach (Voice voice in voices)
                voice.Hold();
    }

    /// <summary>Lets time pass unheard: every clip still ends when it should.</summary>
    internal static void Skip(int length)
    {
        lock (voicesLock)
            foreach (Voice voice in voices)
                voice.Skip(length);
    }

    /// <summary>Silence, and no output.</summary>
    internal static void Clear()
    {
        Output = null;
        voices.Clear();
        limiter = new(BlockLength);
        fetchedOfBlock = BlockLength;
        samplesDue = 0;
        Paused = false;
        Listener.Place = null;
    }

    static void SteerVoices()
    {
        for (int i = voices.Count - 1; i >= 0; i--)
        {
            Voice voice = voices[i];
            voice.FollowSource();
            if (!voice.Finished)
                continue;
            voices[i] = voices[^1];
            voices.RemoveAt(voices.Count - 1);
            spareVoices.Push(voice);
        }
    }

    static void MixBlock()
    {
        Array.Clear(block);
        lock (voicesLock)
            foreach (Voice voice in voices)
                voice.Mix(block);
        limiter.Exchange(block);
        fetchedOfBlock = 0;
    }
}
