using Stage.Device;

namespace Stage.Sound;

/// <summary>Mixes all sounding sources into one stream: a left and a right sample, 48,000 times a second.</summary>
public static class Mixer
{
    /// <summary>4 ms: over a block a voice changes its loudness, which is too fast to be noticed and too slow to click.</summary>
    const int BlockLength = 192;

    /// <summary>Held while voices are steered or played: the output may have a thread of its own.</summary>
    static readonly Lock turn = new();

    static readonly List<Voice> voices = [];
    static readonly Stack<Voice> spare = [];
    static readonly Vector2[] block = new Vector2[BlockLength];
    static Limiter limiter = new(BlockLength);
    static int fetched = BlockLength;
    static double due;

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
        if (!spare.TryPop(out Voice? voice))
            voice = new();
        voice.Begin(source, clip, from);
        lock (turn)
            voices.Add(voice);
        return voice;
    }

    /// <summary>Lets the time of the last frame sound as it was, and then takes over what the sources want now.</summary>
    internal static void Frame()
    {
        due += Clock.RealDelta * (double)Clip.StandardRate;
        int length = (int)due;
        due -= length;
        if (Output is null)
            Skip(length);
        else
            Output.Pass(length);
        lock (turn)
            Steer();
    }

    /// <summary>Hands the next sound to the output, in whatever lengths it asks for.</summary>
    internal static void Fetch(Span<Vector2> sound)
    {
        while (!sound.IsEmpty)
        {
            if (fetched == BlockLength)
                MixBlock();
            int length = Math.Min(sound.Length, BlockLength - fetched);
            block.AsSpan(fetched, length).CopyTo(sound);
            fetched += length;
            sound = sound[length..];
        }
    }

    /// <summary>Fades every voice out and holds it there until the next frame.</summary>
    internal static void Hush()
    {
        lock (turn)
            foreach (Voice voice in voices)
                voice.Hold();
    }

    /// <summary>Lets time pass unheard: every clip still ends when it should.</summary>
    internal static void Skip(int length)
    {
        lock (turn)
            foreach (Voice voice in voices)
                voice.Skip(length);
    }

    /// <summary>Silence, and no output.</summary>
    internal static void Clear()
    {
        Output = null;
        voices.Clear();
        limiter = new(BlockLength);
        fetched = BlockLength;
        due = 0;
        Paused = false;
        Listener.Place = null;
    }

    static void Steer()
    {
        for (int i = voices.Count - 1; i >= 0; i--)
        {
            Voice voice = voices[i];
            voice.Follow();
            if (!voice.Finished)
                continue;
            voices[i] = voices[^1];
            voices.RemoveAt(voices.Count - 1);
            spare.Push(voice);
        }
    }

    static void MixBlock()
    {
        Array.Clear(block);
        lock (turn)
            foreach (Voice voice in voices)
                voice.Mix(block);
        limiter.Pass(block);
        fetched = 0;
    }
}
