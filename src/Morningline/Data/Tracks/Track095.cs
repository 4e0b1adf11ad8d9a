/*
 * Describes a level piece of 15.645649 that is a single curve from end to end, with one route and
 * one circuit of the same length. Row passes the three list methods on uncalled, and the length
 * must agree in all of them.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 瓢箪下副SS1.</summary>
static class Track095
{
    public static LTrack Row(LLTrack l) => new("瓢箪下副SS1", 15.645649, new(18307.792252, 11.36171, 9512.931896, 0, 1.623146, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 11.36171, 0), 0, 15.645649, 0, l),
    ];

    /// <summary>
    /// The curve turns by 15.645649 / -125.328 = -0.124838, from 1.623146 to 1.498308. The
    /// zero-length Straight adds no track and holds the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.645649, 15.645649, new(18307.792252, 11.36171, 9512.931896, 0, 1.623146, 0), -125.328, 0, l),
        new(Straight, 15.645649, 15.645649, 15.645649, 15.645649, new(18323.426951, 11.36171, 9513.089329, 0, 1.498308, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(372, "瓢箪下副SS1[瓢箪下副SS1S - 瓢箪下副SS1E]", 0, 15.645649, false, -1, -1,
            static l =>
            [
                new(0, 11.36171, 15.645649, 11.36171, 35, l),
            ],
            static l =>
            [
                new(918, "瓢箪下副SS101", -1, 0, 11.36171, 15.645649, 11.36171, true, [], static l => [], l),
            ],
            l),
    ];
}
