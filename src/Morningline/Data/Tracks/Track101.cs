/*
 * Lays out the level branch that leaves Track100 at 334.024644, as one curve and a Straight,
 * divided into two routes at 45.247144. Row supplies the start pose, which must match Track100
 * there, and passes the list methods on uncalled.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検04号順渡.</summary>
static class Track101
{
    public static LTrack Row(LLTrack l) => new("西検04号順渡", 76.935633, new(31915.764373, 71.02281, 12162.719869, 0, -2.734214, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 76.935633, 0, l),
    ];

    /// <summary>
    /// The curve turns by 15.021345 / 105.328 = 0.142615, from -2.734214 to -2.591599, and the
    /// Straight keeps that heading to the end.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(31915.764373, 71.02281, 12162.719869, 0, -2.734214, 0), 105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 76.935633, 76.935633, new(31908.851197, 71.02281, 12149.398209, 0, -2.591599, 0), l),
    ];

    /// <summary>
    /// The second route's ranges restart at 0 and end at 76.935633 - 45.247144 = 31.688489. Its
    /// circuit has the same name as the first one, so only the ids 934 and 935 tell them apart.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(382, "西検04号順渡[西検04号順渡S - 西検05号E]", 0, 45.247144, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 45.247144, 71.02281, 35, l),
            ],
            static l =>
            [
                new(934, "西検04号順渡00", -1, 0, 71.02281, 45.247144, 71.02281, true, [], static l => [], l),
            ],
            l),
        new(383, "西検04号順渡[西検05号E - 西検04号順渡E]", 45.247144, 76.935633, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 31.688489, 71.02281, 35, l),
            ],
            static l =>
            [
                new(935, "西検04号順渡00", -1, 0, 71.02281, 31.688489, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
