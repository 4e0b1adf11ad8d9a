/*
 * Builds the level track 平端上逆渡, an S-bend that returns to its starting heading, with one route and
 * one circuit.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 平端上逆渡.</summary>
static class Track207
{
    public static LTrack Row(LLTrack l) => new("平端上逆渡", 49.586511, new(31920.842806, 73.563921, 4167.990648, 0, 3.118434, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563921, 0), 0, 49.586511, 0, l),
    ];

    /// <summary>
    /// The first curve turns by 20.639154 / -165.328 = -0.124838, to 2.993596, and the second
    /// undoes it. The curves end at 49.524454, so a last straight of 0.062057 fills up the length
    /// to the 49.586511 given in Row, Profile and Routes.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(31920.842806, 73.563921, 4167.990648, 0, 3.118434, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(31922.605752, 73.563921, 4147.440374, 0, 2.993596, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(31923.821701, 73.563921, 4139.28437, 0, 2.993596, 0), 165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.586511, 49.586511, new(31925.584647, 73.563921, 4118.734096, 0, 3.118434, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(549, "平端上逆渡[平端上逆渡S - 平端上逆渡E]", 0, 49.586511, false, -1, -1,
            static l =>
            [
                new(0, 73.563921, 49.586511, 73.563921, 35, l),
            ],
            static l =>
            [
                new(1193, "平端上逆渡00", -1, 0, 73.563921, 49.586511, 73.563921, true, [], static l => [], l),
            ],
            l),
    ];
}
