/*
 * Builds the track 東花上副安側, a straight followed by one curve, falling at a steady grade. Row passes
 * the three builder methods on without calling them, and its start pose must match the first Plan
 * element.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 東花上副安側.</summary>
static class Track188
{
    public static LTrack Row(LLTrack l) => new("東花上副安側", 42.157536, new(17159.56945, 11.735079, 9568.479671, 0, 1.664698, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The grade appears twice, as the angle -0.0045 and as -4.5 per mille. Over 42.157536 the fall
    /// is about 0.1897, which gives the end height 11.545371 used in Routes.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 11.735079, -0.0045), 0, 42.157536, -4.5, l),
    ];

    /// <summary>
    /// The zero-length last element records the pose after the curve, where 1.664698 - 20.638945 /
    /// 165.328 = 1.539862.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 21.518382, 21.518164, new(17159.56945, 11.735079, 9568.479671, 0, 1.664698, 0), l),
        new(Curve, 21.518382, 21.518164, 42.157536, 42.157109, new(17180.992815, 11.638247, 9566.462048, -0.0045, 1.664698, 0), -165.328, 0, l),
        new(Straight, 42.157536, 42.157109, 42.157536, 42.157109, new(17201.60814, 11.545371, 9565.812791, -0.0045, 1.539862, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(521, "東花上副安側[(null) - 東花上副安側E]", 0, 42.157536, false, -1, -1,
            static l =>
            [
                new(0, 11.735079, 42.157536, 11.545371, 35, l),
            ],
            static l =>
            [
                new(1148, "東花上副安側01", 23, 0, 11.735079, 42.157536, 11.545371, true, [], static l => [], [new(228, 130), new(278.57f, 130)], l),
            ],
            l),
    ];
}
