/*
 * Builds the data for a level connecting track of 49.511389 that lies below height zero, at
 * -17.444221. Plan shifts it sideways through two opposite curves and closes with a straight of
 * only 0.033957, which makes up the full length.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 難波上逆.</summary>
static class Track263
{
    public static LTrack Row(LLTrack l) => new("難波上逆", 49.511389, new(5798.565002, -17.444221, 10180.577557, 0, 1.594871, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -17.444221, 0), 0, 49.511389, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(5798.565002, -17.444221, 10180.577557, 0, 1.594871, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.838278, 28.838278, new(5819.175596, -17.444221, 10181.36824, 0, 1.470033, 0), l),
        new(Curve, 28.838278, 28.838278, 49.477432, 49.477432, new(5827.333131, -17.444221, 10182.193011, 0, 1.470033, 0), 165.328, 0, l),
        new(Straight, 49.477432, 49.477432, 49.511389, 49.511389, new(5847.943725, -17.444221, 10182.983693, 0, 1.594871, 0), l),
    ];

    /// <summary>
    /// The circuit carries 5 as its third argument together with a trailing list of two number
    /// pairs. Circuits with -1 there, such as Track261's 1308, have no such list, so change the two
    /// together.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(624, "難波上逆[難波上逆S - 難波上逆E]", 0, 49.511389, false, -1, -1,
            static l =>
            [
                new(0, -17.444221, 49.511389, -17.444221, 40, l),
            ],
            static l =>
            [
                new(1311, "難波上逆", 5, 0, -17.444221, 49.511389, -17.444221, true, [], static l => [], [new(590, 40), new(630, 0)], l),
            ],
            l),
    ];
}
