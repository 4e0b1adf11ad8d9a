/*
 * Describes a short connecting track on a falling slope, so lengths along the rail and on the flat
 * differ and the height changes from entry to entry.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 上町3順渡.</summary>
static class Track056
{
    public static LTrack Row(LLTrack l) => new("上町3順渡", 55.868325, new(7793.419937, 17.182869, 10018.386176, 0, 1.776164, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The slope is -0.0051 as an angle in radians, and -5.1 is the same value times 1000.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 17.182869, -0.0051), 0, 55.868325, -5.1, l),
    ];

    /// <summary>
    /// The first distance pair runs along the slope and the second is horizontal: 23.375971 × cos
    /// 0.0051 = 23.375667. Headings turn by horizontal length over radius, so the last curve gives
    /// 23.375667 / -210.6 = -0.110996.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 23.375971, 23.375667, new(7793.419937, 17.182869, 10018.386176, 0, 1.776164, 0), 842.399963, 0, l),
        new(Straight, 23.375971, 23.375667, 32.492354, 32.491931, new(7816.235318, 17.063652, 10013.302367, -0.0051, 1.803913, 0), l),
        new(Curve, 32.492354, 32.491931, 55.868325, 55.867598, new(7825.104998, 17.017159, 10011.19641, -0.0051, 1.803913, 0), -210.6, 0, l),
        new(Straight, 55.868325, 55.867598, 55.868325, 55.867598, new(7848.101092, 16.897942, 10007.068369, -0.0051, 1.692917, 0), l),
    ];

    /// <summary>
    /// The end height is 17.182869 - 55.868325 × sin 0.0051 = 16.897942, so it must follow any
    /// change of length or slope.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(296, "上町3順渡[上町3順渡S - 上町3順渡E]", 0, 55.868325, false, -1, -1,
            static l =>
            [
                new(0, 17.182869, 55.868325, 16.897942, 35, l),
            ],
            static l =>
            [
                new(789, "上町3順渡", 8, 0, 17.182869, 55.868325, 16.897942, true, [], static l => [], [new(210, -100), new(250, -60)], l),
            ],
            l),
    ];
}
