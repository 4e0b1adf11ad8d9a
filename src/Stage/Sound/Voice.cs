namespace Stage.Sound;

/// <summary>One sounding clip. The game steers it and the output plays it, each while it holds the mixer's lock.</summary>
sealed class Voice
{
    AudioSource source = null!;
    float[] samples = [];
    double rate;
    double position;
    double positionStep;
    bool loop;
    bool held;
    Vector2 loudness;
    Vector2 wantedLoudness;

    /// <summary>Whether the clip has come to its end, or has faded out after its source let go.</summary>
    public bool Finished { get; private set; }

    /// <summary>Begins a clip, held until the voice first follows its source.</summary>
    public void Begin(AudioSource source, Clip clip, float from)
    {
        this.source = source;
        samples = clip.Samples;
        rate = clip.Rate / (double)Clip.StandardRate;
        position = from * samples.Length;
        held = true;
        loudness = wantedLoudness = Vector2.Zero;
        Finished = false;
    }

    /// <summary>Takes over what the source wants now, and tells it of the clip's end.</summary>
    public void FollowSource()
    {
        if (source.Voice != this)
        {
            held = true;
            wantedLoudness = Vector2.Zero;
            Finished |= loudness == Vector2.Zero;
            return;
        }
        if (Finished)
        {
            source.Stop();
            return;
        }
        held = source.Held;
        loop = source.Loop;
        positionStep = source.Pitch * rate;
        wantedLoudness = held ? Vector2.Zero : WantedLoudness();
    }

    /// <summary>Adds the next samples to a block, in which the loudness goes evenly from what it was to what is wanted.</summary>
    public void Mix(Span<Vector2> block)
    {
        if (loudness == Vector2.Zero && wantedLoudness == Vector2.Zero)
        {
            Skip(block.Length);
            return;
        }
        Vector2 change = (wantedLoudness - loudness) / block.Length;
        double at = position;
        for (int i = 0; i < block.Length && !Finished; i++)
        {
            loudness += change;
            block[i] += loudness * SampleAt(at);
            at = WithinClip(at + positionStep);
        }
        position = at;
        loudness = wantedLoudness;
    }

    public void Hold() => (held, wantedLoudness) = (true, Vector2.Zero);

    /// <summary>Lets time pass unheard.</summary>
    public void Skip(int length)
    {
        loudness = wantedLoudness;
        if (!held)
            position = WithinClip(position + positionStep * length);
    }

    Vector2 WantedLoudness()
    {
        // In this order, a volume that is not a number is silent rather than spoil the whole mix.
        float volume = float.MinNumber(1, float.MaxNumber(0, source.Volume));
        return source.FullVolumeMetres > 0 ? volume * Listener.Loudness(source.Transform.Position, source.FullVolumeMetres) : new(volume);
    }

    /// <summary>Past either end of the clip a loop goes on from the other one, and anything else is over.</summary>
    double WithinClip(double at)
    {
        if (at >= 0 && at < samples.Length)
            return at;
        Finished = !loop;
        return at - Math.Floor(at / samples.Length) * samples.Length;
    }

    /// <summary>The clip between two of its samples: a cubic curve through them that is as steep at each as its neighbours say.</summary>
    float SampleAt(double position)
    {
        int at = (int)position;
        float t = (float)(position - at);
        (float before, float from, float to, float after) = at > 0 && at < samples.Length - 2
            ? (samples[at - 1], samples[at], samples[at + 1], samples[at + 2])
            : (AcrossSeam(at - 1), AcrossSeam(at), AcrossSeam(at + 1), AcrossSeam(at + 2));
        float slope = (to - before) / 2;
        float bend = before - 2.5f * from + 2 * to - after / 2;
        float twist = (after - before) / 2 + 1.5f * (from - to);
        return ((twist * t + bend) * t + slope) * t + from;
    }

    float AcrossSeam(int at)
    {
        if (loop)
            return samples[(at + samples.Length) % samples.Length];
        return at >= 0 && at < samples.Length ? samples[at] : 0;
    }
}
