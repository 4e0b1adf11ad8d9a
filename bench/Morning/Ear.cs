using Stage.Sound;

namespace Morning;

/// <summary>What a listener makes of recorded sound, one sample for each ear.</summary>
static class Ear
{
    const int Rate = Clip.StandardRate;

    const double PauseLufs = -70;
    const double UnheardShare = 3e-5;
    const int StretchSamples = 4096;

    /// <summary>Each lies half over the next. No bell lasts two seconds.</summary>
    const int WhistleStretches = 2 * Rate / (StretchSamples / 2);

    static readonly double[] bandEdges = [2000, 2520, 3175, 4000, 5040];

    /// <summary>How loud a recording is on the whole, in LUFS, as broadcasters measure it: what is ten decibels softer than the rest doesn't count.</summary>
    public static double Loudness(ReadOnlySpan<Vector2> sound)
    {
        Filter[] weighing =
        [
            new(1.53512485958697, -2.69169619938640, 1.19839281085285, -1.69065929318241, 0.73248077421585),
            new(1, -2, 1, -1.99004745483398, 0.99007225036621),
        ];
        // Each ear counts for itself.
        double[] loud = [.. Moments(sound, weighing, Rate * 2 / 5, Rate / 10).Select(power => 2 * power).Where(power => Decibels(power) > PauseLufs)];
        double gate = loud.Average() / 10;
        return Decibels(loud.Where(power => power > gate).Average()) - 0.691;
    }

    /// <summary>How loud a steady sound is, in dB(A) below the loudest that can be heard.</summary>
    public static double Level(ReadOnlySpan<Vector2> sound) => Decibels(Moments(sound, Hearing(), sound.Length, sound.Length)[0]);

    /// <summary>How many decibels the knocks that come every so many seconds stand above what sounds between them.</summary>
    public static double Knocks(ReadOnlySpan<Vector2> sound, double seconds)
    {
        const int Moment = Rate / 20;
        double[] moments = Moments(sound, Hearing(), Moment, Moment / 2);
        double[] knocks = [.. moments.Chunk((int)Math.Ceiling(seconds * Rate / (Moment / 2))).Select(period => period.Max())];
        return Decibels(Median(knocks)) - Decibels(Median(moments));
    }

    /// <summary>By how many decibels a tone between 2 and 5 kHz stands out for two seconds, and where it is.</summary>
    public static (double Height, double Frequency) Whistle(ReadOnlySpan<Vector2> sound)
    {
        double[] mono = Mono(sound);
        List<(double Height, double Frequency)> strongest = [];
        for (int at = 0; at + StretchSamples <= mono.Length; at += StretchSamples / 2)
            strongest.Add(StrongestTone(Spectrum.Of(mono.AsSpan(at, StretchSamples))));
        return Enumerable.Range(0, strongest.Count - WhistleStretches).Max(i => strongest.Slice(i, WhistleStretches).Min());
    }

    /// <summary>How far the loudspeaker's cone is pushed by what is too low to be heard, where 1 is as far as it goes.</summary>
    public static double Swing(ReadOnlySpan<Vector2> sound)
    {
        Filter inaudible = new(1.71030589e-6, 3.42061178e-6, 1.71030589e-6, -1.9962976, 0.99630444);
        return Mono(sound).Max(sample => Math.Abs(inaudible.Pass(sample)));
    }

    static (double Height, double Frequency) StrongestTone(double[] spectrum)
    {
        (double Height, double Frequency) strongest = default;
        double unheard = spectrum.Sum() * UnheardShare;
        foreach ((double from, double to) in bandEdges.Zip(bandEdges.Skip(1)))
        {
            int first = (int)(from * StretchSamples / Rate);
            double[] band = spectrum[first..(int)(to * StretchSamples / Rate)];
            double peak = band.Max();
            double height = Decibels(peak) - Decibels(Math.Max(Median(band), unheard));
            if (height > strongest.Height)
                strongest = (height, (first + Array.IndexOf(band, peak)) * (double)Rate / StretchSamples);
        }
        return strongest;
    }

    /// <summary>The power of one moment after the other.</summary>
    static double[] Moments(ReadOnlySpan<Vector2> sound, Filter[] weighing, int length, int step)
    {
        double[] sums = new double[sound.Length + 1];
        double[] weighed = Mono(sound);
        for (int i = 0; i < weighed.Length; i++)
        {
            foreach (Filter filter in weighing)
                weighed[i] = filter.Pass(weighed[i]);
            sums[i + 1] = sums[i] + weighed[i] * weighed[i];
        }
        double[] moments = new double[(sound.Length - length) / step + 1];
        for (int i = 0; i < moments.Length; i++)
            moments[i] = (sums[i * step + length] - sums[i * step]) / length;
        return moments;
    }

    /// <summary>An ear hears tones the less the lower they are.</summary>
    static Filter[] Hearing() =>
    [
        new(0.2343017923, 0.468603584599, 0.2343017923, -0.22455845806, 0.0126066252715),
        new(1, -2, 1, -1.89387049472, 0.895159769095),
        new(1, -2, 1, -1.99461445599, 0.994621707014),
    ];

    static double Decibels(double power) => 10 * Math.Log10(power);

    static double Median(double[] values) => values.Order().ElementAt(values.Length / 2);

    static double[] Mono(ReadOnlySpan<Vector2> sound)
    {
        double[] mono = new double[sound.Length];
        for (int i = 0; i < mono.Length; i++)
            mono[i] = (sound[i].X + sound[i].Y) / 2;
        return mono;
    }

    /// <summary>A filter of two poles, by the factors of the last three samples that came in and the last two that went out.</summary>
    sealed class Filter(double in0, double in1, double in2, double out1, double out2)
    {
        double first, second;

        public double Pass(double sample)
        {
            double passed = in0 * sample + first;
            first = in1 * sample - out1 * passed + second;
            second = in2 * sample - out2 * passed;
            return passed;
        }
    }
}
