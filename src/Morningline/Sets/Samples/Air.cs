namespace Morningline.Sets;

/// <summary>Air that has done its work, and the compressor that brings new.</summary>
static class Air
{
    /// <summary>Air that escapes from the brake cylinders. How fast they empty, the train says.</summary>
    public static Wave Hiss(double frequency) => Wave.Once(4).Noise(1).Above(frequency).Below(9000).Loud(0.02);

    /// <summary>Runs until the air is filled again, and at last blows its water off.</summary>
    public static Wave Compressor(double seconds, double strokesASecond) =>
        Wave.Loop(2, strokesASecond).Noise(1).About(350, 0.7).Loud(1).Tones(2 * strokesASecond, 0.8, 0.9, 8).Above(60)
            .Envelope(time => 0.7 + 0.3 * Math.Sin(Math.Tau * strokesASecond * time))
            .RepeatedFor(seconds).Envelope(time => Math.Min(1, Math.Min(time / 1.5, (seconds - time) / 0.2))).Loud(1)
            .Add(Wave.Once(0.5).Noise(1).Above(2500).Fade(0.1), at: seconds - 0.5);
}
