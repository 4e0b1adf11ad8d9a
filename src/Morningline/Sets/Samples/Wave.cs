namespace Morningline.Sets;

/// <summary>A sound in the making. Whatever is done to a loop goes on over its seam, so that nobody hears where it begins again.</summary>
sealed class Wave
{
    public const int Rate = 32_000;

    /// <summary>A loop enters a filter before its end, which has forgotten by the seam that there was nothing before.</summary>
    const int RunUpSamples = Rate / 4;

    const int StretchSamples = 64;

    readonly bool loop;
    uint dice = 2463534242;

    Wave(int length, bool loop)
    {
        Samples = new float[length];
        this.loop = loop;
    }

    public float[] Samples { get; }

    public static Wave Once(double seconds) => new((int)(seconds * Rate), loop: false);

    public static Wave Loop(double seconds) => new((int)Math.Round(seconds * Rate), loop: true);

    /// <summary>A loop of about so many seconds, into which a frequency and its multiples fit in whole periods.</summary>
    public static Wave Loop(double seconds, double frequency) => Loop(Math.Round(seconds * frequency) / frequency);

    public Wave EmptyCopy() => new(Samples.Length, loop);

    /// <summary>Adds a steady tone.</summary>
    public Wave Tone(double frequency, double level)
    {
        double turn = Math.Tau * Turns(frequency) / Samples.Length;
        double start = Math.PI * NextRandom();
        // The same short stretch of it everywhere, each time begun at another point of its turn.
        Span<float> sin = stackalloc float[StretchSamples], cos = stackalloc float[StretchSamples];
        for (int i = 0; i < StretchSamples; i++)
            (sin[i], cos[i]) = ((float)(level * Math.Sin(turn * i)), (float)(level * Math.Cos(turn * i)));
        for (int from = 0; from < Samples.Length; from += StretchSamples)
        {
            Span<float> stretch = Samples.AsSpan(from, Math.Min(StretchSamples, Samples.Length - from));
            (float ahead, float across) = ((float)Math.Cos(start + turn * from), (float)Math.Sin(start + turn * from));
            for (int i = 0; i < stretch.Length; i++)
                stretch[i] += ahead * sin[i] + across * cos[i];
        }
        return this;
    }

    /// <summary>Adds a tone with its overtones, each softer than the one before by the same share.</summary>
    public Wave Tones(double frequency, double level, double share, int count)
    {
        for (int i = 1; i <= count; i++, level *= share)
            Tone(frequency * i, level);
        return this;
    }

    public Wave Noise(double level)
    {
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] += (float)(level * NextRandom());
        return this;
    }

    /// <summary>Keeps what lies below a frequency.</summary>
    public Wave Below(double frequency) => Filter(frequency, 0.7, low: 1);

    /// <summary>Keeps what lies above a frequency.</summary>
    public Wave Above(double frequency) => Filter(frequency, 0.7, high: 1);

    /// <summary>Keeps everything but what lies near a frequency.</summary>
    public Wave Without(double frequency) => Filter(frequency, 1, low: 1, high: 1);

    /// <summary>Keeps what lies about a frequency, the less of its neighbours the sharper it is.</summary>
    /// <param name="below">The share that is left of what lies far below.</param>
    /// <param name="above">And of what lies far above.</param>
    public Wave About(double frequency, double sharpness, double below = 0, double above = 0) => Filter(frequency, sharpness, below, 1 / sharpness, above);

    /// <summary>The sound repeated for so long, to be heard once.</summary>
    public Wave RepeatedFor(double seconds)
    {
        Wave wave = Once(seconds);
        for (int i = 0; i < wave.Samples.Length; i++)
            wave.Samples[i] = Samples[i % Samples.Length];
        return wave;
    }

    /// <summary>Adds another sound that begins so many seconds after this one.</summary>
    public Wave Add(Wave other, double level = 1, double at = 0)
    {
        int to = (int)(at * Rate);
        for (int i = 0; i < other.Samples.Length; i++, to++)
        {
            if (to >= Samples.Length)
            {
                if (!loop)
                    break;
                to -= Samples.Length;
            }
            Samples[to] += (float)(level * other.Samples[i]);
        }
        return this;
    }

    /// <summary>Changes the loudness over time.</summary>
    public Wave Envelope(Func<double, double> levelAt)
    {
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] *= (float)levelAt(i / (double)Rate);
        return this;
    }

    /// <summary>Lets the sound die away, down to a third after so many seconds.</summary>
    public Wave Fade(double seconds)
    {
        double level = 1;
        double rest = Math.Exp(-1 / (seconds * Rate));
        for (int i = 0; i < Samples.Length; i++, level *= rest)
            Samples[i] *= (float)level;
        return this;
    }

    /// <summary>Presses the peaks together, the more the harder, as a throat does that is too narrow for them.</summary>
    public Wave PressPeaks(double hard)
    {
        Loud(hard);
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] = MathF.Tanh(Samples[i]);
        return this;
    }

    /// <summary>Makes it as loud on the whole as a steady level.</summary>
    public Wave Loud(double level)
    {
        double power = 0;
        foreach (float sample in Samples)
            power += (double)sample * sample;
        return Amplify(level / Math.Sqrt(power / Samples.Length));
    }

    /// <summary>Makes its highest peak this high.</summary>
    public Wave Peak(double level) => Amplify(level / Samples.Max(MathF.Abs));

    Wave Amplify(double gain)
    {
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] *= (float)gain;
        return this;
    }

    /// <summary>How often a frequency turns while the sound lasts: a loop has room for whole turns only.</summary>
    double Turns(double frequency)
    {
        double turns = frequency * Samples.Length / Rate;
        return loop ? Math.Round(turns) : turns;
    }

    /// <summary>Anything from -1 to 1, the same in every game.</summary>
    double NextRandom()
    {
        dice ^= dice << 13;
        dice ^= dice >> 17;
        dice ^= dice << 5;
        return (int)dice / 2147483648.0;
    }

    /// <summary>Goes through the sound with two coupled integrators, which split it at a frequency.</summary>
    Wave Filter(double frequency, double sharpness, double low = 0, double band = 0, double high = 0)
    {
        double g = Math.Tan(Math.PI * frequency / Rate);
        double k = 1 / sharpness;
        double share = 1 / (1 + g * (g + k));
        double first = 0, second = 0;
        for (int i = loop ? -Math.Min(RunUpSamples, Samples.Length) : 0; i < Samples.Length; i++)
        {
            double sample = Samples[i < 0 ? i + Samples.Length : i];
            double rest = (sample - (g + k) * first - second) * share;
            double middle = first + g * rest;
            double slow = second + g * middle;
            first = middle + g * rest;
            second = slow + g * middle;
            if (i >= 0)
                Samples[i] = (float)(low * slow + band * middle + high * rest);
        }
        return this;
    }
}
