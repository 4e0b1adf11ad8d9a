/*
 * Describes a track of 122.081664 that falls gently at first and is level after 25.228478. Row
 * passes the start pose and the delegates for profile, plan and routes. The two routes meet at
 * 59.053451, on the level part, so both give the height 71.02281 there.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検引渡.</summary>
static class Track120
{
    public static LTrack Row(LLTrack l) => new("西検引渡", 122.081664, new(31878.40484, 71.17118, 12838.505827, 0, 2.271481, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The transition brings the gradient from -0.006 to 0 over a length of 1, which lowers the
    /// track by 0.003, from 71.02581 to 71.02281.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.17118, -0.006), 0, 24.228478, -6, l),
        new(Transition, new(24.228042, 71.02581, -0.006), 24.228478, 25.228478, 0, l),
        new(Straight, new(25.228036, 71.02281, 0), 25.228478, 122.081664, 0, l),
    ];

    /// <summary>
    /// The list ends on a curve, so the final heading is not stated: it is 2.211198 + 27.26073 /
    /// 115.328, about 2.447573.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 18.142402, 18.142075, new(31878.40484, 71.17118, 12838.505827, 0, 2.271481, 0), -300.94844, 0, l),
        new(Straight, 18.142402, 18.142075, 94.820934, 94.820492, new(31892.616714, 71.062326, 12827.233832, -0.006, 2.211198, 0), l),
        new(Curve, 94.820934, 94.820492, 122.081664, 122.081222, new(31954.101731, 71.02281, 12781.417107, 0, 2.211198, 0), 115.328, 0, l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(414, "西検引渡[西検引渡S - 西検引SSS]", 0, 59.053451, false, -1, -1,
            static l =>
            [
                new(0, 71.17118, 59.053451, 71.02281, 35, l),
            ],
            static l =>
            [
                new(984, "西検引渡-1", 47, 0, 71.17118, 59.053451, 71.02281, true, [], static l => [], [new(800, 140), new(920, 140)], l),
            ],
            l),
        new(415, "西検引渡[西検引SSS - 西検引渡E]", 59.053451, 122.081664, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 63.028213, 71.02281, 35, l),
            ],
            static l =>
            [
                new(985, "西検引渡-1", 47, 0, 71.02281, 63.028213, 71.02281, true, [], static l => [], [new(920, 140), new(960, 140)], l),
            ],
            l),
    ];
}
