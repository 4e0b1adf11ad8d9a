/*
 * Builds the short track 東生下副SS, a single curve on a steady climb, covered by one route and one
 * circuit.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 東生下副SS.</summary>
static class Track204
{
    public static LTrack Row(LLTrack l) => new("東生下副SS", 17.826116, new(25119.581461, 140.121725, 12755.72263, 0, 1.770427, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 140.121725, 0.01), 0, 17.826116, 10, l),
    ];

    /// <summary>
    /// The curve is 17.826116 long on the slope and 17.825225 on the level. The level length over
    /// 160.6 gives a turn of 0.110991, from 1.770427 to 1.881418.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.826116, 17.825225, new(25119.581461, 140.121725, 12755.72263, 0, 1.770427, 0), 160.6, 0, l),
        new(Straight, 17.826116, 17.825225, 17.826116, 17.825225, new(25136.820856, 140.299983, 12751.226428, 0.01, 1.881418, 0), l),
    ];

    /// <summary>
    /// The height rises from 140.121725 by about 0.17826, the length times the grade in Profile.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(546, "東生下副SS[東生下副SSS - 東生下副SSE]", 0, 17.826116, false, -1, -1,
            static l =>
            [
                new(0, 140.121725, 17.826116, 140.299983, 40, l),
            ],
            static l =>
            [
                new(1189, "東生下副SS01", 40, 0, 140.121725, 17.826116, 140.299983, true, [], static l => [], [new(250, -40), new(250, -40)], l),
            ],
            l),
    ];
}
