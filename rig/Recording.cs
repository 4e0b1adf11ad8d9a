using System.Runtime.InteropServices;
using Stage;
using Stage.Sound;

namespace Rig;

/// <summary>A WAV file of what the player hears while frames pass.</summary>
public sealed class Recording
{
    const int HeaderLength = 44;

    /// <summary>A thousandth of the loudest that a file can hold.</summary>
    const float LeastHeard = 0.001f;

    readonly string file;
    readonly List<bool> awaited = [];

    public Recording(string file)
    {
        this.file = file;
        Mixer.Output = new WaveFile(file);
    }

    /// <summary>What was heard, for each ear, where 1 is the loudest that a file can hold.</summary>
    public Vector2[] Sound { get; private set; } = [];

    public float Peak => Sound.Max(sample => Math.Max(Math.Abs(sample.X), Math.Abs(sample.Y)));

    /// <summary>The longest time without a sound where one was awaited, in seconds.</summary>
    public double LongestSilence
    {
        get
        {
            int silent = 0, longest = 0;
            for (int i = 0; i < awaited.Count; i++)
            {
                silent = awaited[i] && Power(Sound[FirstSample(i)..FirstSample(i + 1)]) < LeastHeard * LeastHeard ? silent + 1 : 0;
                longest = Math.Max(longest, silent);
            }
            return longest / 60.0;
        }
    }

    /// <summary>Lets a frame pass.</summary>
    /// <param name="awaited">Whether something should be heard in it.</param>
    public void Frame(bool awaited)
    {
        Loop.Frame();
        this.awaited.Add(awaited);
    }

    public Recording Stop()
    {
        Mixer.Output = null;
        ReadOnlySpan<short> samples = MemoryMarshal.Cast<byte, short>(File.ReadAllBytes(file).AsSpan(HeaderLength));
        Sound = new Vector2[samples.Length / 2];
        for (int i = 0; i < Sound.Length; i++)
            Sound[i] = new Vector2(samples[2 * i], samples[2 * i + 1]) / short.MaxValue;
        return this;
    }

    static float Power(ReadOnlySpan<Vector2> sound)
    {
        float sum = 0;
        foreach (Vector2 sample in sound)
            sum += sample.LengthSquared();
        return sum / sound.Length / 2;
    }

    int FirstSample(int frame) => (int)((long)Sound.Length * frame / awaited.Count);
}
