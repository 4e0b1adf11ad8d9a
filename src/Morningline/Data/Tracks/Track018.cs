/*
 * Lays out a short straight track on a slope, where length along the track and length on the
 * ground differ.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 瓢箪下副安側.</summary>
static class Track018
{
    public static LTrack Row(LLTrack l) => new("瓢箪下副安側", 50, new(18494.889972, 11.25999, 9506.733414, 0, 1.623146, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The slope 0.01 works as an angle in radians: the end height in Routes is 11.25999 + 50 × sin
    /// 0.01 = 11.759982.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 11.25999, 0.01), 0, 50, 10, l),
    ];

    /// <summary>
    /// The last distance is the length on the ground, 50 × cos 0.01 = 49.9975, so it changes with
    /// the slope.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 50, 49.9975, new(18494.889972, 11.25999, 9506.733414, 0, 1.623146, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(161, "瓢箪下副安側[瓢箪下副安側S - (null)]", 0, 50, false, -1, -1,
            static l =>
            [
                new(0, 11.25999, 50, 11.759982, 35, l),
            ],
            static l =>
            [
                new(512, "瓢箪下副安側01", 27, 0, 11.25999, 50, 11.759982, true, [], static l => [], [new(750, -60), new(800, -60)], l),
            ],
            l),
    ];
}
