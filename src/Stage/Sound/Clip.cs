namespace Stage.Sound;

/// <summary>A recorded or computed sound: one channel of samples from -1 to 1, which may be computed only when they are first needed.</summary>
public sealed class Clip(string name, Lazy<float[]> samples, int rate = Clip.StandardRate)
{
    public const int StandardRate = 48_000;

    public Clip(string name, float[] samples, int rate = StandardRate) : this(name, new Lazy<float[]>(samples), rate) { }

    public string Name => name;

    public float[] Samples => samples.Value;

    public int Rate => rate;

    public double Seconds => Samples.Length / (double)rate;
}
