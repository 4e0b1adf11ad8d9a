namespace Stage.Sound;

/// <summary>A recorded or computed sound: one channel of samples from -1 to 1.</summary>
public sealed record Clip(string Name, float[] Samples, int Rate = Clip.StandardRate)
{
    public const int StandardRate = 48_000;

    public double Seconds => Samples.Length / (double)Rate;
}
