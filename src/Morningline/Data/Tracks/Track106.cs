/*
 * Describes a single level curve of 15.645649 with one route and one circuit over its full length,
 * which Row exposes through delegates beside the start pose.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 奈京上SS.</summary>
static class Track106
{
    public static LTrack Row(LLTrack l) => new("奈京上SS", 15.645649, new(31563.266846, 73.258982, 13056.437185, 0, 2.288631, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.258982, 0), 0, 15.645649, 0, l),
    ];

    /// <summary>
    /// The closing straight has no length. It records the pose at the end of the curve, where the
    /// heading has fallen by 15.645649 / 125.328 = 0.124837 to 2.163794.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.645649, 15.645649, new(31563.266846, 73.258982, 13056.437185, 0, 2.288631, 0), -125.328, 0, l),
        new(Straight, 15.645649, 15.645649, 15.645649, 15.645649, new(31575.662577, 73.258982, 13046.907523, 0, 2.163794, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(390, "奈京上SS[奈京上SSS - 奈京上SSE]", 0, 15.645649, false, -1, -1,
            static l =>
            [
                new(0, 73.258982, 15.645649, 73.258982, 35, l),
            ],
            static l =>
            [
                new(946, "奈京上SS01", -1, 0, 73.258982, 15.645649, 73.258982, true, [], static l => [], l),
            ],
            l),
    ];
}
