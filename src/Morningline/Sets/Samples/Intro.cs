namespace Morningline.Sets;

/// <summary>The tune to which the game opens: a few struck notes over soft chords, as early as the first train.</summary>
static class Intro
{
    const double BeatSeconds = 0.75;

    /// <summary>One chord a bar of four beats, in semitones above the concert pitch.</summary>
    static readonly int[][] chords = [[-19, -3, 0, 9], [-14, -7, 2, 5], [-22, -10, 2, 5], [-12, -5, 2, 7], [-19, -3, 0, 9], [-14, -2, 2, 5], [-12, -8, -5, 7], [-19, -7, 0, 9]];

    static readonly (double Beat, int Semitones)[] melody =
    [
        (0, 0), (1.5, 5), (2, 7), (3, 9), (5, 7), (6, 5), (8, 2), (9.5, 5), (10, 2), (11, 0), (13, -3), (14, 2),
        (16, 0), (17.5, 5), (18, 7), (19, 12), (21, 9), (22, 7), (24, 5), (25.5, 7), (26, 2), (27, 4), (28, 5),
    ];

    public static SampleSet Sounds { get; } = new() { { "Intro", () => Play().Peak(0.3) } };

    static Wave Play()
    {
        Wave tune = Wave.Once((4 * chords.Length + 4) * BeatSeconds);
        for (int bar = 0; bar < chords.Length; bar++)
            tune.Add(SwellingChord(chords[bar]), 0.16, at: bar * 4 * BeatSeconds);
        foreach (IGrouping<int, (double Beat, int Semitones)> notes in melody.GroupBy(note => note.Semitones))
        {
            Wave struck = StruckNote(Frequency(notes.Key));
            foreach ((double beat, _) in notes)
                tune.Add(struck, 0.5, at: beat * BeatSeconds);
        }
        return tune;
    }

    static double Frequency(int semitones) => 440 * Math.Pow(2, semitones / 12.0);

    /// <summary>Swells into its bar and out of it, while the next one comes in.</summary>
    static Wave SwellingChord(int[] chord)
    {
        const double length = 5.5 * BeatSeconds;
        Wave held = Wave.Once(length);
        foreach (int semitones in chord)
            held.Tones(Frequency(semitones), 1, 0.3, 3).Tone(Frequency(semitones) * 1.003, 0.6);
        return held.Envelope(time => (1 - Math.Cos(Math.Tau * time / length)) / 2);
    }

    /// <summary>A wooden bar under a soft mallet: its overtone lies two octaves above.</summary>
    static Wave StruckNote(double frequency) =>
        Wave.Once(2.5).Tone(frequency, 1).Fade(0.6).Add(Wave.Once(0.6).Tone(frequency * 4, 0.25).Fade(0.1)).Envelope(time => Math.Min(1, time / 0.004));
}
