/*
 * Describes a level track whose alignment swings out and then returns to its first heading. Row
 * gives the length and start pose and passes on the methods that build the profile, the plan and
 * one route with two circuits.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 東生8号.</summary>
static class Track124
{
    /// <summary>
    /// The length 401.672561 recurs as the end of the profile, the plan, the route and the last
    /// circuit.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("東生8号", 401.672561, new(24972.480237, 140.291399, 12819.454991, 0, 1.82352, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 140.291399, 0), 0, 401.672561, 0, l),
    ];

    /// <summary>
    /// The turns cancel out: 20.639154 / 165.328 = 0.124838, then 66.904 / -1000 = -0.066904 and
    /// 69.520343 / -1200 = -0.057934, which brings the heading back to 1.82352.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(24972.480237, 140.291399, 12819.454991, 0, 1.82352, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 34, 34, new(24992.090216, 140.291399, 12813.06199, 0, 1.948358, 0), l),
        new(Curve, 34, 34, 100.904, 100.904, new(25004.510008, 140.291399, 12808.136447, 0, 1.948358, 0), -1000, 0, l),
        new(Straight, 100.904, 100.904, 134.273864, 134.273864, new(25067.480093, 140.291399, 12785.570007, 0, 1.881454, 0), l),
        new(Curve, 134.273864, 134.273864, 203.794207, 203.794207, new(25099.252633, 140.291399, 12775.369342, 0, 1.881454, 0), -1200, 0, l),
        new(Straight, 203.794207, 203.794207, 401.672561, 401.672561, new(25166.023616, 140.291399, 12756.046758, 0, 1.82352, 0), l),
    ];

    /// <summary>
    /// 東生8出 belongs to the first circuit and stands about 0.3 past its end at 244.530994. Its
    /// heading 4.965113 is the track's 1.82352 plus pi, so moving the boundary or the last straight
    /// means recomputing its positions.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(422, "東生8号[東生8号S - (null)]", 0, 401.672561, true, -1, -1,
            static l =>
            [
                new(0, 140.291399, 401.672561, 140.291399, 40, l),
            ],
            static l =>
            [
                new(996, "東生8号L1", -1, 0, 140.291399, 244.530994, 140.291399, true, [], static l => [new("東生8出", SH_Y, RV, [new(25205.226216, 141.671399, 12743.722976, 0, 4.965113, 0), new(25205.271223, 141.871399, 12743.897259, 0, 4.965113, 0), new(25205.291227, 141.671399, 12743.974718, 0, 4.965113, 0)], l)], l),
                new(997, "東生8号S1", -1, 244.530994, 140.291399, 401.672561, 140.291399, true, [], static l => [], l),
            ],
            l),
    ];
}
