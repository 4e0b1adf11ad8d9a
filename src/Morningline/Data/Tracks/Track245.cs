/*
 * Describes a level track with two curves of different radius and one route; Row passes its fixed
 * values to LTrack together with the list builders as delegates.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 布奈副上下渡.</summary>
static class Track245
{
    public static LTrack Row(LLTrack l) => new("布奈副上下渡", 86.50878, new(11673.698646, 19.489137, 9806.960115, 0, 1.492146, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 19.489137, 0), 0, 86.50878, 0, l),
    ];

    /// <summary>
    /// The curves do not cancel out: the first turns by -0.124838 and the second, 28.626972 long at
    /// radius 300, by only 0.095423. The track therefore ends on heading 1.462732 instead of the
    /// initial 1.492146, and anything placed to continue it needs that heading.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(11673.698646, 19.489137, 9806.960115, 0, 1.492146, 0), -165.328003, 0, l),
        new(Straight, 20.639154, 20.639154, 29.849253, 29.849253, new(11694.119509, 19.489137, 9809.860131, 0, 1.367308, 0), l),
        new(Curve, 29.849253, 29.849253, 58.476225, 58.476225, new(11703.139582, 19.489137, 9811.721368, 0, 1.367308, 0), 300, 0, l),
        new(Straight, 58.476225, 58.476225, 86.50878, 86.50878, new(11731.409193, 19.489137, 9816.161074, 0, 1.462732, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(600, "布奈副上下渡[布奈副上下渡S - 布奈副上下渡E]", 0, 86.50878, false, -1, -1,
            static l =>
            [
                new(0, 19.489137, 86.50878, 19.489137, 35, l),
            ],
            static l =>
            [
                new(1273, "布奈副上下渡01", 16, 0, 19.489137, 86.50878, 19.489137, true, [], static l => [], [new(510, 40), new(530, -40)], l),
            ],
            l),
    ];
}
