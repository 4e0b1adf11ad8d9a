namespace Morningline.Sets;

/// <summary>What a control sounds like under a finger.</summary>
static class ButtonSounds
{
    public static SampleSet Sounds { get; } = new()
    {
        { "Click", () => Wave.Once(0.08).Add(Tick(), at: 0.005).Peak(0.14) },
        { "Detent", () => Wave.Once(0.1).Add(Detent(), at: 0.005).Peak(0.2) },
        { "Count", () => Wave.Once(0.07).Add(Wave.Once(0.05).Tone(2400, 1).Tone(4790, 0.2).Fade(0.01), at: 0.005).Peak(0.06) },
    };

    /// <summary>It comes a little late, for a voice needs a moment to rise.</summary>
    static Wave Tick() =>
        Wave.Once(0.06).Tone(1850, 1).Tone(3100, 0.4).Fade(0.006).Add(Wave.Once(0.05).Tone(420, 0.5).Fade(0.012));

    /// <summary>The spring of the lever, and the body of the desk below it.</summary>
    static Wave Detent() =>
        Wave.Once(0.09).Tone(940, 0.7).Tone(1530, 0.5).Fade(0.008).Add(Wave.Once(0.08).Tone(175, 0.8).Fade(0.02));
}
