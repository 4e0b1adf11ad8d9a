namespace Morningline.Sets;

/// <summary>The flying craft: a drive that isn't quite of this world, with a motor's tune in it.</summary>
static class CraftHum
{
    const double Seconds = 3;

    public static SampleSet Craft { get; } = new()
    {
        { "PowerAsync", () => Beating(165).Loud(0.16) },
        { "PowerSync", () => Beating(220).Loud(0.12) },
        { "Motor40", () => Wave.Loop(Seconds).Tones(110, 1, 0.4, 3).Tones(110.7, 0.7, 0.4, 3).Loud(0.2) },
        { "Motor70", () => Wave.Loop(Seconds).Tones(330, 1, 0.3, 3).Tones(331.3, 0.7, 0.3, 3).Loud(0.2) },
        { "AsyncReverse", () => Beating(131).Loud(0.12) },
    };

    /// <summary>Voices so close to each other that they swell and fade.</summary>
    static Wave Beating(double note) =>
        Wave.Loop(Seconds).Tones(note, 1, 0.5, 5).Tones(note * 1.004, 0.8, 0.5, 5).Tones(note * 1.5, 0.5, 0.4, 4).Tones(note * 2.005, 0.4, 0.4, 3);
}
