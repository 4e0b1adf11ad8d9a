/*
 * Builds the track 鶴奈上逆渡, an S-bend that climbs at a steady grade and leaves on its starting
 * heading. Row hands over Profile, Plan and Routes as method groups, and each of them writes out
 * the length 54.378092 and the start height 7.7002 again, so they must change together.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 鶴奈上逆渡.</summary>
static class Track186
{
    public static LTrack Row(LLTrack l) => new("鶴奈上逆渡", 54.378092, new(8930.285152, 7.7002, 9988.965864, 0, 1.548326, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 7.7002, 0.0025), 0, 54.378092, 2.5, l),
    ];

    /// <summary>
    /// Each element gives its start and its end as a pair, distance along the slope and then on the
    /// level. Level length over radius gives the turn: 20.63909 / -165.328 = -0.124837, so heading
    /// 1.548326 becomes 1.423489.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.63909, new(8930.285152, 7.7002, 9988.965864, 0, 1.548326, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.63909, 33.704981, 33.704876, new(8950.836571, 7.751798, 9990.714655, 0.0025, 1.423489, 0), l),
        new(Curve, 33.704981, 33.704876, 54.344135, 54.343965, new(8963.760853, 7.784462, 9992.632391, 0.0025, 1.423489, 0), 165.328, 0, l),
        new(Straight, 54.344135, 54.343965, 54.378092, 54.377922, new(8984.312272, 7.83606, 9994.381182, 0.0025, 1.548326, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(519, "鶴奈上逆渡[鶴奈上逆渡S - 鶴奈上逆渡E]", 0, 54.378092, false, -1, -1,
            static l =>
            [
                new(0, 7.7002, 54.378092, 7.836145, 35, l),
            ],
            static l =>
            [
                new(1146, "鶴奈上逆渡01", 12, 0, 7.7002, 54.378092, 7.836145, true, [], static l => [], [new(650, 20), new(700, -20)], l),
            ],
            l),
    ];
}
