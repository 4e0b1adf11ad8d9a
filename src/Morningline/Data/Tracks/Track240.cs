/*
 * Describes a short level track with one curve at its start and one route; Row passes the list
 * builders to LTrack as delegates.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検逆引保1.</summary>
static class Track240
{
    /// <summary>
    /// The length 55 is typed again in Profile, Plan and Routes, so all of them change together.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("西検逆引保1", 55, new(32003.268559, 71.02281, 12673.929962, 0, 2.903531, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 55, 0, l),
    ];

    /// <summary>
    /// The curve adds 15.645649 / 125.328 = 0.124838 to the heading, and the straight keeps
    /// 3.028369 to the end.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.645649, 15.645649, new(32003.268559, 71.02281, 12673.929962, 0, 2.903531, 0), 125.328, 0, l),
        new(Straight, 15.645649, 15.645649, 55, 55, new(32006.000722, 71.02281, 12658.535032, 0, 3.028369, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(593, "西検逆引保1[西検逆引保1S - (null)]", 0, 55, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 55, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1260, "西検逆引保1S1", -1, 0, 71.02281, 55, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
