using System.Runtime.InteropServices;
using Stage;
using Stage.Sound;

namespace Morning;

/// <summary>A WAV file of what the player hears while a train is driven, and its figures.</summary>
public sealed class Recording
{
    const int HeaderLength = 44;

    /// <summary>A thousandth of the loudest that a file can hold.</summary>
    const double Silence = short.MaxValue / 1000.0;

    readonly string file;
    readonly List<bool> runs = [];

    public Recording(string file)
    {
        this.file = file;
        Mixer.Output = new WaveFile(file);
    }

    /// <summary>The highest sample, where 1 is the loudest that a file can hold.</summary>
    public double Peak { get; private set; }

    /// <summary>In decibels below that, while the train runs.</summary>
    public double Loudness { get; private set; }

    /// <summary>The longest time in which nothing is heard of a running train, in seconds.</summary>
    public double LongestSilence { get; private set; }

    /// <summary>Lets a frame pass.</summary>
    /// <param name="runs">Whether the train runs in it.</param>
    public void Frame(bool runs)
    {
        Loop.Frame();
        this.runs.Add(runs);
    }

    public Recording Stop()
    {
        Mixer.Output = null;
        ReadOnlySpan<short> sound = MemoryMarshal.Cast<byte, short>(File.ReadAllBytes(file).AsSpan(HeaderLength));
        double power = 0;
        int silent = 0;
        for (int i = 0; i < runs.Count; i++)
        {
            ReadOnlySpan<short> frame = sound[Start(i, sound.Length)..Start(i + 1, sound.Length)];
            double mean = 0;
            foreach (short sample in frame)
            {
                Peak = Math.Max(Peak, Math.Abs(sample / (double)short.MaxValue));
                mean += (double)sample * sample / frame.Length;
            }
            power += runs[i] ? mean : 0;
            silent = runs[i] && mean < Silence * Silence ? silent + 1 : 0;
            LongestSilence = Math.Max(LongestSilence, silent / 60.0);
        }
        Loudness = 10 * Math.Log10(power / runs.Count(ran => ran)) - 20 * Math.Log10(short.MaxValue);
        return this;
    }

    int Start(int frame, int length) => (int)((long)length * frame / runs.Count);
}
