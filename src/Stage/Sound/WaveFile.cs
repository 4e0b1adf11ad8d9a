using System.Runtime.InteropServices;

namespace Stage.Sound;

/// <summary>A WAV file of what would be heard; it follows the game's clock, so it is as long as the time that has passed.</summary>
public sealed class WaveFile : Output
{
    const int HeaderLength = 44;
    const short Channels = 2;
    const short SampleBytes = sizeof(short);

    readonly FileStream file;
    readonly Vector2[] sound = new Vector2[1024];
    readonly short[] samples = new short[1024 * Channels];

    public WaveFile(string path)
    {
        file = File.Create(path);
        WriteHeader();
    }

    internal override void PassTime(int length)
    {
        for (; length > 0; length -= sound.Length)
            Write(sound.AsSpan(0, Math.Min(length, sound.Length)));
    }

    internal override void Close()
    {
        WriteHeader();
        file.Dispose();
    }

    void Write(Span<Vector2> stretch)
    {
        Mixer.Fetch(stretch);
        ReadOnlySpan<float> values = MemoryMarshal.Cast<Vector2, float>(stretch);
        for (int i = 0; i < values.Length; i++)
            samples[i] = (short)(values[i] * short.MaxValue);
        file.Write(MemoryMarshal.AsBytes(samples.AsSpan(0, values.Length)));
    }

    void WriteHeader()
    {
        int length = Math.Max(0, (int)file.Length - HeaderLength);
        file.Position = 0;
        BinaryWriter header = new(file);
        header.Write("RIFF"u8);
        header.Write(HeaderLength - 8 + length);
        header.Write("WAVEfmt "u8);
        header.Write(16);
        header.Write((short)1);
        header.Write(Channels);
        header.Write(Clip.StandardRate);
        header.Write(Clip.StandardRate * Channels * SampleBytes);
        header.Write((short)(Channels * SampleBytes));
        header.Write((short)(SampleBytes * 8));
        header.Write("data"u8);
        header.Write(length);
    }
}
