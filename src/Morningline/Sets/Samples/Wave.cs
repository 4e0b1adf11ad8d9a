namespace Morningline.Sets;

/// <summary>A sound in the making. Whatever is done to a loop goes on over its seam, so that nobody hears where it begins again.</summary>
sealed class Wave
{
    public const int Rate = 32_000;

    readonly Random random = new(1);
    readonly bool loop;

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

    /// <summary>Adds a steady tone.</summary>
    public Wave Tone(double frequency, double level)
    {
        double turn = Math.Tau * (loop ? Math.Round(frequency * Samples.Length / Rate) / Samples.Length : frequency / Rate);
        (double sin, double cos) = Math.SinCos(random.NextDouble() * Math.Tau);
        (double turnSin, double turnCos) = Math.SinCos(turn);
        for (int i = 0; i < Samples.Length; i++)
        {
            Samples[i] += (float)(level * sin);
            (sin, cos) = (sin * turnCos + cos * turnSin, cos * turnCos - sin * turnSin);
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
            Samples[i] += (float)(level * (2 * random.NextDouble() - 1));
        return this;
    }

    /// <summary>Keeps what lies below a frequency.</summary>
    public Wave Below(double frequency) => Filter(frequency, 0.7, low: 1);

    /// <summary>Keeps what lies above a frequency.</summary>
    public Wave Above(double frequency) => Filter(frequency, 0.7, high: 1);

    /// <summary>Keeps what lies about a frequency, the less of its neighbours the sharper it is.</summary>
    public Wave About(double frequency, double sharpness) => Filter(frequency, sharpness, band: 1 / sharpness);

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
    public Wave Shape(Func<double, double> levelAt)
    {
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] *= (float)levelAt(i / (double)Rate);
        return this;
    }

    /// <summary>Lets the sound die away, down to a third after so many seconds.</summary>
    public Wave Fade(double seconds) => Shape(time => Math.Exp(-time / seconds));

    /// <summary>Makes it as loud on the whole as a steady level.</summary>
    public Wave Loud(double level)
    {
        double power = 0;
        foreach (float sample in Samples)
            power += (double)sample * sample;
        float gain = (float)(level / Math.Sqrt(power / Samples.Length));
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] *= gain;
        return this;
    }

    /// <summary>Makes its highest peak this high.</summary>
    public Wave Peak(double level)
    {
        float peak = Samples.Max(MathF.Abs);
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] *= (float)level / peak;
        return this;
    }

    /// <summary>Goes through the sound with two coupled integrators, which split it at a frequency.</summary>
    Wave Filter(double frequency, double sharpness, double low = 0, double band = 0, double high = 0)
    {
        double g = Math.Tan(Math.PI * frequency / Rate);
        double k = 1 / sharpness;
        double first = 0, second = 0;
        // A loop is gone through twice: the filter must arrive at the seam as it leaves it.
        for (int round = loop ? 0 : 1; round < 2; round++)
        {
            for (int i = 0; i < Samples.Length; i++)
            {
                double rest = (Samples[i] - (g + k) * first - second) / (1 + g * (g + k));
                double middle = first + g * rest;
                double slow = second + g * middle;
                first = middle + g * rest;
                second = slow + g * middle;
                if (round == 1)
                    Samples[i] = (float)(low * slow + band * middle + high * rest);
            }
        }
        return this;
    }
}
