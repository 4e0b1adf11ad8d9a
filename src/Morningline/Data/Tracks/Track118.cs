/*
 * Describes a level crossover of 60.05758 that ends on Track117, 401.029926 along it. Row gives
 * the start pose and the delegates; one route with one circuit covers the full length. The link to
 * Track117 lies only in the matching coordinates.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検10号逆渡.</summary>
static class Track118
{
    public static LTrack Row(LLTrack l) => new("西検10号逆渡", 60.05758, new(31860.644891, 71.02281, 12105.909194, 0, -2.734214, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 60.05758, 0, l),
    ];

    /// <summary>
    /// Equal curves of opposite sign bring the heading back to -2.734214, the direction of
    /// Track117. With the slanted straight between them they shift the track sideways by about 6.0.
    /// The zero-length last entry is the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(31860.644891, 71.02281, 12105.909194, 0, -2.734214, 0), -125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 42.183936, 42.183936, new(31854.755495, 71.02281, 12089.049744, 0, -2.876828, 0), l),
        new(Curve, 42.183936, 42.183936, 60.05758, 60.05758, new(31848.393937, 71.02281, 12065.586562, 0, -2.876828, 0), 125.328, 0, l),
        new(Straight, 60.05758, 60.05758, 60.05758, 60.05758, new(31842.504542, 71.02281, 12048.727112, 0, -2.734214, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(412, "西検10号逆渡[西検10号逆渡S - 西検10号逆渡E]", 0, 60.05758, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 60.05758, 71.02281, 35, l),
            ],
            static l =>
            [
                new(982, "西検10号逆渡00", -1, 0, 71.02281, 60.05758, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
