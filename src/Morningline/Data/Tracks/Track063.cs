/*
 * Describes a short level connecting track with two opposite curves of different radius, so it
 * leaves in a new direction.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 生生順渡.</summary>
static class Track063
{
    public static LTrack Row(LLTrack l) => new("生生順渡", 60.639154, new(24038.353813, 145.801779, 12919.305291, 0, 1.822608, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 145.801779, 0), 0, 60.639154, 0, l),
    ];

    /// <summary>
    /// Both curves are 20.639154 long, but the radii differ. The first adds 20.639154 / 78.568125 =
    /// 0.262691 to the heading and the second takes off about 0.0416. The net turn is from 1.822608
    /// to 2.043687, which the zero-length last entry records.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(24038.353813, 145.801779, 12919.305291, 0, 1.822608, 0), 78.568125, 0, l),
        new(Straight, 20.639154, 20.639154, 40, 40, new(24057.441407, 145.801779, 12911.611496, 0, 2.085299, 0), l),
        new(Curve, 40, 40, 60.639154, 60.639154, new(24074.295749, 145.801779, 12902.083983, 0, 2.085299, 0), -495.983985, 0, l),
        new(Straight, 60.639154, 60.639154, 60.639154, 60.639154, new(24092.469011, 145.801779, 12892.304117, 0, 2.043687, 0), l),
    ];

    /// <summary>
    /// One section fills the one route, and both take their end from Row's length, 60.639154.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(317, "生生順渡[生生順渡S - 生生順渡E]", 0, 60.639154, false, -1, -1,
            static l =>
            [
                new(0, 145.801779, 60.639154, 145.801779, 25, l),
            ],
            static l =>
            [
                new(831, "生生順渡1", 37, 0, 145.801779, 60.639154, 145.801779, true, [], static l => [], [new(670, 90), new(730, 140)], l),
            ],
            l),
    ];
}
