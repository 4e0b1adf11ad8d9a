/*
 * Describes a short falling connector whose two opposite curves shift it sideways and restore its
 * heading, with one route and one circuit over its whole length.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 上町4逆渡.</summary>
static class Track034
{
    public static LTrack Row(LLTrack l) => new("上町4逆渡", 55.852271, new(7792.863139, 17.18273, 10013.847792, 0, 1.692917, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The gradient appears as a ratio, -0.0051, and per thousand, -5.1; keep both in step.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 17.18273, -0.0051), 0, 55.852271, -5.1, l),
    ];

    /// <summary>
    /// On a slope the second distance pair is horizontal, slightly shorter than the first:
    /// 23.375667 against 23.375971. The closing row has zero length and records the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 23.375971, 23.375667, new(7792.863139, 17.18273, 10013.847792, 0, 1.692917, 0), -210.6, 0, l),
        new(Straight, 23.375971, 23.375667, 32.4763, 32.475878, new(7816.174976, 17.063513, 10012.292388, -0.0051, 1.581921, 0), l),
        new(Curve, 32.4763, 32.475878, 55.852271, 55.851545, new(7825.274624, 17.017102, 10012.191149, -0.0051, 1.581921, 0), 210.6, 0, l),
        new(Straight, 55.852271, 55.851545, 55.852271, 55.851545, new(7848.586461, 16.897885, 10010.635746, -0.0051, 1.692917, 0), l),
    ];

    /// <summary>
    /// The end height 16.897885 matches the last Plan row, a fall of 0.0051 * 55.852271, about
    /// 0.2848.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(233, "上町4逆渡[上町4逆渡S - 上町4逆渡E]", 0, 55.852271, false, -1, -1,
            static l =>
            [
                new(0, 17.18273, 55.852271, 16.897885, 35, l),
            ],
            static l =>
            [
                new(667, "上町4逆渡", 8, 0, 17.18273, 55.852271, 16.897885, true, [], static l => [], [new(210, -60), new(250, -100)], l),
            ],
            l),
    ];
}
