/*
 * Describes a short level connecting track made of two equal and opposite curves around a
 * straight, with one route and one circuit over it.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検上逆渡.</summary>
static class Track079
{
    /// <summary>
    /// A new length must also be entered as the end of Profile, Plan and Routes.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("西検上逆渡", 49.586511, new(32021.983105, 71.02281, 12583.407123, 0, 3.138904, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// Flat, so one entry is enough for the full length.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 49.586511, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(32021.983105, 71.02281, 12583.407123, 0, 3.138904, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(32023.325041, 71.02281, 12562.825069, 0, 3.014067, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(32024.373791, 71.02281, 12554.645885, 0, 3.014067, 0), 165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.586511, 49.586511, new(32025.715726, 71.02281, 12534.063831, 0, 3.138904, 0), l),
    ];

    /// <summary>
    /// No signals are listed, and the only circuit shares its bounds with the route.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(344, "西検上逆渡[西検上逆渡S - 西検上逆渡E]", 0, 49.586511, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 49.586511, 71.02281, 35, l),
            ],
            static l =>
            [
                new(873, "西検上逆渡00", -1, 0, 71.02281, 49.586511, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
