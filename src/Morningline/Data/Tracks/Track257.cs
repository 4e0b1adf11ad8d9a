/*
 * Builds the data for a short connecting track that climbs about 0.987 over its length. Two equal
 * curves of opposite sign shift it sideways and return it to its first heading, 0.457364.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 石切逆渡.</summary>
static class Track257
{
    public static LTrack Row(LLTrack l) => new("石切逆渡", 49.536637, new(19854.320893, 100.209016, 11811.594496, 0, 0.457364, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 100.209016, 0.019927), 0, 49.536637, 19.93, l),
    ];

    /// <summary>
    /// The slope makes the two distance pairs differ: 20.639154 along the rail is 20.635056 on the
    /// flat, the first divided by the square root of 1 + 0.019927 squared. Positions and headings
    /// follow the flat figure, so the pairs can't be swapped.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.635056, new(19854.320893, 100.209016, 11811.594496, 0, 0.457364, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.635056, 28.897483, 28.891746, new(19862.255471, 100.620265, 11830.628558, 0.019927, 0.332551, 0), l),
        new(Curve, 28.897483, 28.891746, 49.536637, 49.526802, new(19864.950913, 100.784818, 11838.432885, 0.019927, 0.332551, 0), 165.328, 0, l),
        new(Straight, 49.536637, 49.526802, 49.536637, 49.526802, new(19872.885491, 101.196067, 11857.466948, 0.019927, 0.457364, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(617, "石切逆渡[石切逆渡S - 石切逆渡E]", 0, 49.536637, false, -1, -1,
            static l =>
            [
                new(0, 100.209016, 49.536637, 101.196067, 35, l),
            ],
            static l =>
            [
                new(1302, "石切逆渡01", 30, 0, 100.209016, 49.536637, 101.196067, true, [], static l => [], [new(250, 20), new(300, -20)], l),
            ],
            l),
    ];
}
