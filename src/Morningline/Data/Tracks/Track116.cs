/*
 * Describes a track of 76.207791 that falls, levels out and falls again while curving one way and
 * then slightly back. Row hands the start pose and the delegates for profile, plan and routes to
 * its caller. Two routes share the track, meeting at 25.399882 on the level part.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 上町7渡.</summary>
static class Track116
{
    public static LTrack Row(LLTrack l) => new("上町7渡", 76.207791, new(7894.589775, 16.557919, 9990.121963, 0, 1.564895, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// A straight states its gradient in thousandths, but a transition states the gradient it
    /// reaches as a plain ratio: -0.008 leads into the straight marked -8. That transition is 1
    /// long and drops 0.004, from 16.331627 to 16.327627.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 16.557919, -0.01), 0, 22.129558, -10, l),
        new(Transition, new(22.128452, 16.336627, -0.01), 22.129558, 23.129558, 0, l),
        new(Straight, new(23.128435, 16.331627, 0), 23.129558, 62.61605, 0, l),
        new(Transition, new(62.614927, 16.331627, 0), 62.61605, 63.61605, -0.008, l),
        new(Straight, new(63.614916, 16.327627, -0.008), 63.61605, 76.207791, -8, l),
    ];

    /// <summary>
    /// Slope and horizontal distances drift apart only on the falling parts; the gap stays at
    /// 0.001123 across the level middle.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.645649, 15.644867, new(7894.589775, 16.557919, 9990.121963, 0, 1.564895, 0), -125.328, 0, l),
        new(Straight, 15.645649, 15.644867, 56.159814, 56.158691, new(7910.188014, 16.401465, 9991.189253, -0.01, 1.440063, 0), l),
        new(Curve, 56.159814, 56.158691, 76.205874, 76.204337, new(7950.356118, 16.331627, 9996.470671, 0, 1.440063, 0), 601.999976, 0, l),
        new(Straight, 76.205874, 76.204337, 76.207791, 76.206254, new(7970.270538, 16.22691, 9998.752491, -0.008, 1.473362, 0), l),
    ];

    /// <summary>
    /// Both circuits have the same name and differ by id. Their trailing pairs join at (350, 20),
    /// just as the route heights join at 16.331627.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(407, "上町7渡[上町7渡S - 上町7渡SSS]", 0, 25.399882, false, -1, -1,
            static l =>
            [
                new(0, 16.557919, 25.399882, 16.331627, 35, l),
            ],
            static l =>
            [
                new(974, "上町7渡", 8, 0, 16.557919, 25.399882, 16.331627, true, [], static l => [], [new(300, 60), new(350, 20)], l),
            ],
            l),
        new(408, "上町7渡[上町7渡SSS - 上町7渡E]", 25.399882, 76.207791, false, -1, -1,
            static l =>
            [
                new(0, 16.331627, 50.807909, 16.226894, 35, l),
            ],
            static l =>
            [
                new(975, "上町7渡", 8, 0, 16.331627, 50.807909, 16.226894, true, [], static l => [], [new(350, 20), new(400, -20)], l),
            ],
            l),
    ];
}
