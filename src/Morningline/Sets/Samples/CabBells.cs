namespace Morningline.Sets;

/// <summary>What is heard in the cab alone: the horn and the bells.</summary>
static class CabBells
{
    /// <summary>A struck bar's overtones: they are no multiples of its tone, which makes it a bell.</summary>
    static readonly (double Ratio, double Level, double Seconds)[] overtones = [(1, 1, 0.5), (2.76, 0.5, 0.15), (5.4, 0.3, 0.08), (8.9, 0.15, 0.04)];

    public static SampleSet Cab { get; } = new()
    {
        { "KTHorn", () => Horn(2).Loud(0.25) },
        { "KO_ATCBell", () => Bell(1568, 1).Peak(0.1) },
        { "KTBellDouble", () => Wave.Once(2).Add(Bell(1175, 1.5)).Add(Bell(1175, 1.5), at: 0.32).Peak(0.1) },
        { "ATS_warning", () => Ring(2093, 12).Peak(0.15) },
        { "KTDispatcher_Waiting", () => Pips(880, 880, 880).Peak(0.1) },
        { "KTDispatcher_Restoration", () => Pips(880, 1109, 1319).Peak(0.1) },
        { "TB50090AirHorn", () => Wave.Once(1.5).Add(Horn(1.5)).Envelope(time => Math.Min(1, Math.Min(time / 0.05, (1.5 - time) / 0.3))).Loud(0.25) },
    };

    /// <summary>Two reeds that don't quite agree.</summary>
    static Wave Horn(double seconds) =>
        Wave.Loop(seconds).Tones(311, 1, 0.85, 14).Tones(370, 0.9, 0.85, 12).About(1100, 0.5).Add(Wave.Loop(seconds).Noise(0.1).Above(1500)).PressPeaks(1.5);

    static Wave Bell(double frequency, double seconds)
    {
        Wave bell = Wave.Once(seconds);
        foreach ((double ratio, double level, double decay) in overtones)
            bell.Add(Wave.Once(seconds).Tone(frequency * ratio, level).Fade(decay));
        return bell;
    }

    static Wave Ring(double frequency, double strokesASecond)
    {
        Wave ringing = Wave.Once(2);
        Wave bell = Bell(frequency, 0.7);
        for (int i = 0; i < strokesASecond; i++)
            ringing.Add(bell, at: i / strokesASecond);
        return ringing;
    }

    static Wave Pips(params double[] notes)
    {
        Wave pips = Wave.Once(0.25 * notes.Length);
        for (int i = 0; i < notes.Length; i++)
            pips.Add(Wave.Once(0.15).Tone(notes[i], 1).Envelope(time => Math.Sin(Math.PI * time / 0.15)), at: i * 0.25);
        return pips;
    }
}
