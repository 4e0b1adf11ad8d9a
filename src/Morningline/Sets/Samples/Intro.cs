namespace Morningline.Sets;

/// <summary>The tune to which the game opens: a few struck notes over soft chords, as early as the first train.</summary>
static class Intro
{
    const double Beat = 0.75;

    /// <summary>One chord a bar of four beats, in semitones above the concert pitch.</summary>
    static readonly int[][] chords = [[-19, -3, 0, 9], [-14, -7, 2, 5], [-22, -10, 2, 5], [-12, -5, 2, 7], [-19, -3, 0, 9], [-14, -2, 2, 5], [-12, -8, -5, 7], [-19, -7, 0, 9]];

    /// <summary>The beat of each note, and its height.</summary>
    static readonly (double At, int Height)[] melody =
    [
        (0, 0), (1.5, 5), (2, 7), (3, 9), (5, 7), (6, 5), (8, 2), (9.5, 5), (10, 2), (11, 0), (13, -3), (14, 2),
        (16, 0), (17.5, 5), (18, 7), (19, 12), (21, 9), (22, 7), (24, 5), (25.5, 7), (26, 2), (27, 4), (28, 5),
    ];

    public static SampleSet Sounds { get; } = new() { { "Intro", () => Play().Peak(0.3) } };

    static Wave Play()
    {
        Wave tune = Wave.Once((4 * chords.Length + 4) * Beat);
        for (int bar = 0; bar < chords.Length; bar++)
            tune.Add(Held(chords[bar]), 0.16, at: bar * 4 * Beat);
        foreach (IGrouping<int, (double At, int Height)> notes in melody.GroupBy(note => note.Height))
        {
            Wave struck = Struck(Pitch(notes.Key));
            foreach ((double at, _) in notes)
                tune.Add(struck, 0.5, at: at * Beat);
        }
        return tune;
    }

    static double Pitch(int semitones) => 440 * Math.Pow(2, semitones / 12.0);

    /// <summary>Swells into its bar and out of it, while the next one comes in.</summary>
    static Wave Held(int[] chord)
    {
        const double length = 5.5 * Beat;
        Wave held = Wave.Once(length);
        foreach (int height in chord)
            held.Tones(Pitch(height), 1, 0.3, 3).Tone(Pitch(height) * 1.003, 0.6);
        return held.Shape(time => (1 - Math.Cos(Math.Tau * time / length)) / 2);
    }

    /// <summary>A wooden bar under a soft mallet: its overtone lies two octaves above.</summary>
    static Wave Struck(double pitch) =>
        Wave.Once(2.5).Tone(pitch, 1).Fade(0.6).Add(Wave.Once(0.6).Tone(pitch * 4, 0.25).Fade(0.1)).Shape(time => Math.Min(1, time / 0.004));
}
