/*
 * Builds the short track 奈橿下SS, one curve on a falling grade, with a single route and circuit over
 * its full length.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 奈橿下SS.</summary>
static class Track201
{
    public static LTrack Row(LLTrack l) => new("奈橿下SS", 15.645649, new(31818.94359, 71.64829, 12892.101127, 0, 2.146644, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.64829, -0.006), 0, 15.645649, -6, l),
    ];

    /// <summary>
    /// The heading changes by level length over radius, 15.645367 / 125.328 = 0.124835, giving
    /// 2.271479.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.645649, 15.645367, new(31818.94359, 71.64829, 12892.101127, 0, 2.146644, 0), 125.328, 0, l),
        new(Straight, 15.645649, 15.645367, 15.645649, 15.645367, new(31831.500704, 71.554417, 12882.785619, -0.006, 2.271479, 0), l),
    ];

    /// <summary>
    /// The end height 71.554417 is about 71.64829 - 15.645649 × 0.006 and stands both in the height
    /// entry and in the circuit, so a new grade affects both.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(543, "奈橿下SS[奈橿下SSS - 奈橿下SSE]", 0, 15.645649, false, -1, -1,
            static l =>
            [
                new(0, 71.64829, 15.645649, 71.554417, 35, l),
            ],
            static l =>
            [
                new(1186, "奈橿下SS01", -1, 0, 71.64829, 15.645649, 71.554417, true, [], static l => [], l),
            ],
            l),
    ];
}
