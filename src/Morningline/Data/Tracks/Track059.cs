/*
 * Describes a connecting track that falls steadily, first straight and then on a wide curve, with
 * its lists passed through Row as delegates.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 東花下副順渡.</summary>
static class Track059
{
    public static LTrack Row(LLTrack l) => new("東花下副順渡", 74.431041, new(17424.266563, 10.847921, 9566.333159, 0, 1.706429, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 10.847921, -0.00696), 0, 74.431041, -6.96, l),
    ];

    /// <summary>
    /// Sloped and flat distances differ slightly: 43.277145 × cos 0.00696 = 43.276097. The height
    /// there is 10.847921 - 43.277145 × sin 0.00696 = 10.546715.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 43.277145, 43.276097, new(17424.266563, 10.847921, 9566.333159, 0, 1.706429, 0), l),
        new(Curve, 43.277145, 43.276097, 74.431041, 74.429238, new(17467.145211, 10.546715, 9560.481486, -0.00696, 1.706429, 0), -374.062988, 0, l),
        new(Straight, 74.431041, 74.429238, 74.431041, 74.429238, new(17498.151883, 10.329885, 9557.558523, -0.00696, 1.623146, 0), l),
    ];

    /// <summary>
    /// The heights at both ends must match the slope in Profile: 74.431041 × sin 0.00696 is the
    /// drop from 10.847921 to 10.329885.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(301, "東花下副順渡[東花下副順渡S - 東花下副順渡E]", 0, 74.431041, false, -1, -1,
            static l =>
            [
                new(0, 10.847921, 74.431041, 10.329885, 50, l),
            ],
            static l =>
            [
                new(796, "東花下副順渡01", 23, 0, 10.847921, 74.431041, 10.329885, true, [], static l => [], [new(550, 20), new(600, 60)], l),
            ],
            l),
    ];
}
