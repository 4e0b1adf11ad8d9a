/*
 * Describes a short level connecting track with one route and one circuit, both as long as the
 * track.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 難神上逆.</summary>
static class Track129
{
    /// <summary>
    /// The length is two curves of 20.639154 with 8.264124 of straight between them, 49.542432 in
    /// all.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("難神上逆", 49.542432, new(5456.474423, -17.444221, 10212.73705, 0, 1.723657, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -17.444221, 0), 0, 49.542432, 0, l),
    ];

    /// <summary>
    /// The curves are equally long but not equally sharp: they turn by -0.031209 and 0.124838, so
    /// the track ends at 1.817285 and not on its first heading. The last entry has zero length and
    /// only fixes the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(5456.474423, -17.444221, 10212.73705, 0, 1.723657, 0), -661.312012, 0, l),
        new(Straight, 20.639154, 20.639154, 28.903278, 28.903278, new(5476.91864, -17.444221, 10209.913206, 0, 1.692448, 0), l),
        new(Curve, 28.903278, 28.903278, 49.542432, 49.542432, new(5485.121689, -17.444221, 10208.910343, 0, 1.692448, 0), 165.328, 0, l),
        new(Straight, 49.542432, 49.542432, 49.542432, 49.542432, new(5505.39901, -17.444221, 10205.135164, 0, 1.817285, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(430, "難神上逆[難神上逆S - 難神上逆E]", 0, 49.542432, false, -1, -1,
            static l =>
            [
                new(0, -17.444221, 49.542432, -17.444221, 35, l),
            ],
            static l =>
            [
                new(1009, "難神上逆", 5, 0, -17.444221, 49.542432, -17.444221, true, [], static l => [], [new(310, 40), new(350, 0)], l),
            ],
            l),
    ];
}
