/*
 * Builds the track 東花下本順渡, an S-bend falling at 6.99 per mille with one route and one circuit. The
 * grade in Profile also decides the level distances and angles in Plan and the end height in
 * Routes, so a new grade means recalculating those as well.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 東花下本順渡.</summary>
static class Track198
{
    public static LTrack Row(LLTrack l) => new("東花下本順渡", 49.526199, new(17504.159145, 10.288013, 9557.243745, 0, 1.623146, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 10.288013, -0.00699), 0, 49.526199, -6.99, l),
    ];

    /// <summary>
    /// The second and fourth numbers of an element are level distances: 20.63966 along the slope is
    /// 20.639156 on the level. That shorter length over the radius, 20.639156 / 165.328003 =
    /// 0.124838, gives the turn from 1.623146 to 1.747984.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.63966, 20.639156, new(17504.159145, 10.288013, 9557.243745, 0, 1.623146, 0), 165.328003, 0, l),
        new(Straight, 20.63966, 20.639156, 28.887045, 28.886339, new(17524.649211, 10.143743, 9554.881751, -0.00699, 1.747984, 0), l),
        new(Curve, 28.887045, 28.886339, 49.526705, 49.525495, new(17532.767271, 10.086094, 9553.42809, -0.00699, 1.747984, 0), -165.328003, 0, l),
        new(Straight, 49.526705, 49.525495, 49.526199, 49.524989, new(17553.257338, 9.941824, 9551.066096, -0.00699, 1.623146, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(540, "東花下本順渡[東花下本順渡S - 東花下本順渡E]", 0, 49.526199, false, -1, -1,
            static l =>
            [
                new(0, 10.288013, 49.526199, 9.941828, 35, l),
            ],
            static l =>
            [
                new(1181, "東花下本順渡01", 23, 0, 10.288013, 49.526199, 9.941828, true, [], static l => [], [new(650, 60), new(700, 100)], l),
            ],
            l),
    ];
}
