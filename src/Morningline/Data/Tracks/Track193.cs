/*
 * Builds the short level track 西検引SS, a single curve covered by one route and one circuit, both
 * running from 0 to 15.645649.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検引SS.</summary>
static class Track193
{
    public static LTrack Row(LLTrack l) => new("西検引SS", 15.645649, new(31925.421375, 71.02281, 12802.788818, 0, 2.211198, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 15.645649, 0, l),
    ];

    /// <summary>
    /// The curve turns by 15.645649 / 125.328 = 0.124838, from 2.211198 to 2.336036. The element
    /// after it starts and ends at the same distance, so it adds no length and only gives the pose
    /// at the end.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.645649, 15.645649, new(31925.421375, 71.02281, 12802.788818, 0, 2.211198, 0), 125.328, 0, l),
        new(Straight, 15.645649, 15.645649, 15.645649, 15.645649, new(31937.351601, 71.02281, 12792.682469, 0, 2.336036, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(529, "西検引SS[西検引SSS - 西検引SSE]", 0, 15.645649, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 15.645649, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1163, "西検引SS01", -1, 0, 71.02281, 15.645649, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
