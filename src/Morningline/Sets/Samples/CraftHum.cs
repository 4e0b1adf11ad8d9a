namespace Morningline.Sets;

/// <summary>The flying craft: a drive that isn't quite of this world, with a motor's tune in it.</summary>
static class CraftHum
{
    const double LoopSeconds = 3;

    public static SampleSet Craft { get; } = new()
    {
        { "PowerAsync", () => Beating(165).Loud(0.1) },
        { "PowerSync", () => Beating(220).Loud(0.08) },
        { "Motor40", () => Wave.Loop(LoopSeconds).Tones(110, 1, 0.4, 3).Tones(110.7, 0.7, 0.4, 3).Loud(0.13) },
        { "Motor70", () => Cruising(330).Loud(0.13) },
        { "AsyncReverse", () => Beating(131).Loud(0.08) },
    };

    /// <summary>Voices so close to each other that they swell and fade.</summary>
    static Wave Beating(double note) =>
        Wave.Loop(LoopSeconds).Tones(note, 1, 0.5, 5).Tones(note * 1.004, 0.8, 0.5, 5).Tones(note * 1.5, 0.5, 0.4, 4).Tones(note * 2.005, 0.4, 0.4, 3);

    /// <summary>A chord whose voices come and go by turns, so that it is never twice the same for a while.</summary>
    static Wave Cruising(double note)
    {
        const double length = 4 * LoopSeconds;
        Wave chord = Wave.Loop(length).Tones(note / 2, 0.6, 0.4, 3);
        foreach ((double interval, int swells) in ((double, int)[])[(1, 2), (1.5, 3), (2.5, 5), (3, 4)])
            chord.Add(Wave.Loop(length).Tones(note * interval, 1 / interval, 0.3, 3).Envelope(time => 0.55 - 0.45 * Math.Cos(Math.Tau * swells * time / length)));
        return chord;
    }
}
