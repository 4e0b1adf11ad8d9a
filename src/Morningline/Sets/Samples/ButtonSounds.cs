namespace Morningline.Sets;

/// <summary>What a control sounds like under a finger.</summary>
static class ButtonSounds
{
    public static SampleSet Sounds { get; } = new()
    {
        { "Click", () => Wave.Once(0.08).Add(Tick(), at: 0.005).Peak(0.14) },
    };

    /// <summary>It comes a little late, for a voice needs a moment to rise.</summary>
    static Wave Tick() =>
        Wave.Once(0.06).Tone(1850, 1).Tone(3100, 0.4).Fade(0.006).Add(Wave.Once(0.05).Tone(420, 0.5).Fade(0.012));
}
