/*
 * Lays out a link of 138.127897 on a steady fall that moves sideways through two long, opposite
 * curves, with one route and one circuit. Row passes the list methods on uncalled. Slope, heights
 * and horizontal distances in Plan and Routes all follow from the single gradient in Profile, so
 * they must be recalculated together.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 東花上本順渡.</summary>
static class Track093
{
    public static LTrack Row(LLTrack l) => new("東花上本順渡", 138.127897, new(17436.123356, 10.763588, 9557.203736, 0, 1.623146, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The slope appears twice, as -0.00698 and per thousand as -6.98. Over the full length it
    /// lowers 10.763588 to the 9.799463 used in Routes.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 10.763588, -0.00698), 0, 138.127897, -6.98, l),
    ];

    /// <summary>
    /// The turn uses the horizontal arc: 31.153137 / 374.062988 = 0.083283. The second curve undoes
    /// it, leaving the end parallel and about 8.9 to the side.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 31.153896, 31.153137, new(17436.123356, 10.763588, 9557.203736, 0, 1.623146, 0), 374.062988, 0, l),
        new(Straight, 31.153896, 31.153137, 106.974001, 106.971395, new(17467.130023, 10.546136, 9554.280769, -0.00698, 1.706429, 0), l),
        new(Curve, 106.974001, 106.971395, 138.127897, 138.124532, new(17542.251963, 10.016916, 9544.028826, -0.00698, 1.706429, 0), -374.062988, 0, l),
        new(Straight, 138.127897, 138.124532, 138.127897, 138.124532, new(17573.25863, 9.799463, 9541.105859, -0.00698, 1.623146, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(370, "東花上本順渡[東花上本順渡S - 東花上本順渡E]", 0, 138.127897, false, -1, -1,
            static l =>
            [
                new(0, 10.763588, 138.127897, 9.799463, 50, l),
            ],
            static l =>
            [
                new(916, "東花上本順渡01", 23, 0, 10.763588, 138.127897, 9.799463, true, [], static l => [], [new(550, 100), new(600, 170)], l),
            ],
            l),
    ];
}
