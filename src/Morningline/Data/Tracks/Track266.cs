/*
 * Builds the data for a level connecting track that starts on heading 1.443383, runs 0.124838 off
 * it between two opposite curves, and returns to it. One route and one circuit without signals
 * span the whole length.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 長田上逆渡.</summary>
static class Track266
{
    public static LTrack Row(LLTrack l) => new("長田上逆渡", 49.586511, new(18866.243589, 44.690141, 12294.590839, 0, 1.443383, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 49.586511, 0, l),
    ];

    /// <summary>
    /// The closing straight is only 49.586511 - 49.524454 = 0.062057 long, but dropping it would
    /// leave Plan short of the length used in Row, Profile and Routes.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(18866.243589, 44.690141, 12294.590839, 0, 1.443383, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(18886.498821, 44.690141, 12298.482796, 0, 1.318545, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(18894.484002, 44.690141, 12300.540905, 0, 1.318545, 0), 165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.586511, 49.586511, new(18914.739234, 44.690141, 12304.432862, 0, 1.443383, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(627, "長田上逆渡[長田上逆渡S - 長田上逆渡E]", 0, 49.586511, false, -1, -1,
            static l =>
            [
                new(0, 44.690141, 49.586511, 44.690141, 35, l),
            ],
            static l =>
            [
                new(1317, "長田上逆渡00", -1, 0, 44.690141, 49.586511, 44.690141, true, [], static l => [], l),
            ],
            l),
    ];
}
