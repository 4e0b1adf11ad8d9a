using Stage.Sound;

namespace Morning;

/// <summary>What a listener makes of recorded sound, one sample for each ear.</summary>
static class Ear
{
    const int Rate = Clip.StandardRate;

    /// <summary>Anything softer than this, in LUFS, is a pause.</summary>
    const double Pause = -70;

    /// <summary>Such a share of the whole isn't heard beside it.</summary>
    const double Unheard = 3e-5;

    /// <summary>How much sound is taken apart at once, and how many such stretches, each half over the next, make a whistle: no bell lasts two seconds.</summary>
    const int Stretch = 4096, Lasting = 2 * Rate / (Stretch / 2);

    /// <summary>What lies between two of these frequencies is compared with each other.</summary>
    static readonly double[] bands = [2000, 2520, 3175, 4000, 5040];

    /// <summary>The loudness on the whole, in LUFS, as broadcasters measure it: what is ten decibels softer than the rest doesn't count.</summary>
    public static double Loudness(ReadOnlySpan<Vector2> sound)
    {
        double[] loud = [.. Moments(sound, Rate * 2 / 5, Rate / 10).Where(power => Decibels(power) > Pause)];
        if (loud.Length == 0)
            return double.NegativeInfinity;
        double gate = loud.Average() / 10;
        return Decibels(loud.Where(power => power > gate).Average());
    }

    /// <summary>How many decibels the knocks that come every so many seconds stand above what sounds between them.</summary>
    public static double Knocks(ReadOnlySpan<Vector2> sound, double seconds)
    {
        const int Moment = Rate / 20;
        double[] moments = Moments(sound, Moment, Moment / 2);
        double[] knocks = [.. moments.Chunk((int)Math.Ceiling(seconds * Rate / (Moment / 2))).Select(period => period.Max())];
        return Decibels(Median(knocks)) - Decibels(Median(moments));
    }

    /// <summary>By how many decibels a tone between 2 and 5 kHz stands out for two seconds, and where it is.</summary>
    public static (double Height, double Frequency) Whistle(ReadOnlySpan<Vector2> sound)
    {
        double[] mono = Mono(sound);
        List<(double Height, double Frequency)> strongest = [];
        for (int at = 0; at + Stretch <= mono.Length; at += Stretch / 2)
            strongest.Add(StrongestTone(Spectrum.Of(mono.AsSpan(at, Stretch))));
        return Enumerable.Range(0, strongest.Count - Lasting).Max(i => strongest.Slice(i, Lasting).Min());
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
        double unheard = spectrum.Sum() * Unheard;
        foreach ((double from, double to) in bands.Zip(bands.Skip(1)))
        {
            int first = (int)(from * Stretch / Rate);
            double[] band = spectrum[first..(int)(to * Stretch / Rate)];
            double peak = band.Max();
            double height = Decibels(peak) - Decibels(Math.Max(Median(band), unheard));
            if (height > strongest.Height)
                strongest = (height, (first + Array.IndexOf(band, peak)) * (double)Rate / Stretch);
        }
        return strongest;
    }

    /// <summary>The power of one moment after the other, as the ear weighs it: the head adds to high tones, and low ones are hardly heard.</summary>
    static double[] Moments(ReadOnlySpan<Vector2> sound, int length, int step)
    {
        double[] sums = new double[sound.Length + 1];
        (Filter Head, Filter Low) left = Weighing(), right = Weighing();
        for (int i = 0; i < sound.Length; i++)
        {
            double x = left.Low.Pass(left.Head.Pass(sound[i].X));
            double y = right.Low.Pass(right.Head.Pass(sound[i].Y));
            sums[i + 1] = sums[i] + x * x + y * y;
        }
        double[] moments = new double[Math.Max(0, (sound.Length - length) / step + 1)];
        for (int i = 0; i < moments.Length; i++)
            moments[i] = (sums[i * step + length] - sums[i * step]) / length;
        return moments;
    }

    static (Filter Head, Filter Low) Weighing() =>
        (new(1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585), new(1, -2, 1, -1.99004745483398, 0.99007225036621));

    static double Decibels(double power) => 10 * Math.Log10(power) - 0.691;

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
