/*
 * Builds the level track 西検06号順渡, a straight leading into one curve, under a single route and
 * circuit. Row's start pose is repeated in the first Plan element, and the two must agree.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検06号順渡.</summary>
static class Track197
{
    public static LTrack Row(LLTrack l) => new("西検06号順渡", 48.792774, new(31871.48338, 71.02281, 12088.448938, 0, -2.591599, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 48.792774, 0, l),
    ];

    /// <summary>
    /// The curve turns by (48.792774 - 33.771429) / -105.328 = -0.142615, from heading -2.591599 to
    /// -2.734214, which the zero-length last element records.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 33.771429, 33.771429, new(31871.48338, 71.02281, 12088.448938, 0, -2.591599, 0), l),
        new(Curve, 33.771429, 33.771429, 48.792774, 48.792774, new(31853.831668, 71.02281, 12059.657855, 0, -2.591599, 0), -105.328, 0, l),
        new(Straight, 48.792774, 48.792774, 48.792774, 48.792774, new(31846.918497, 71.02281, 12046.336192, 0, -2.734214, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(539, "西検06号順渡[西検06号順渡S - 西検06号順渡E]", 0, 48.792774, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 48.792774, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1180, "西検06号順渡00", -1, 0, 71.02281, 48.792774, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
