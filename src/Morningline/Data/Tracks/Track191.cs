/*
 * Builds the level connecting track 西検03号順渡, which starts on 西検03号 at the split between its two
 * routes, then bends away and back. Row's start pose has to stay on that point if either track is
 * moved.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検03号順渡.</summary>
static class Track191
{
    public static LTrack Row(LLTrack l) => new("西検03号順渡", 72.001703, new(31932.922963, 71.02281, 12182.543914, 0, -2.734214, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 72.001703, 0, l),
    ];

    /// <summary>
    /// The curves differ in radius and length but turn equally, 17.873644 / 125.328 = 15.021345 /
    /// 105.328 = 0.142615, so the track ends on its starting heading -2.734214. The zero-length
    /// straight holds that end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(31932.922963, 71.02281, 12182.543914, 0, -2.734214, 0), 125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 56.980358, 56.980358, new(31924.697099, 71.02281, 12166.692693, 0, -2.591599, 0), l),
        new(Curve, 56.980358, 56.980358, 72.001703, 72.001703, new(31904.256733, 71.02281, 12133.353129, 0, -2.591599, 0), -105.328, 0, l),
        new(Straight, 72.001703, 72.001703, 72.001703, 72.001703, new(31897.343562, 71.02281, 12120.031467, 0, -2.734214, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(525, "西検03号順渡[西検03号順渡S - 西検03号順渡E]", 0, 72.001703, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 72.001703, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1158, "西検03号順渡00", -1, 0, 71.02281, 72.001703, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
