/*
 * Describes a short level connecting track made of two opposite curves, which shifts sideways and
 * leaves in the direction it came.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 上奈上逆渡.</summary>
static class Track057
{
    public static LTrack Row(LLTrack l) => new("上奈上逆渡", 49.524808, new(7637.14413, 3.296015, 10056.291297, 0, 1.72525, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 3.296015, 0), 0, 49.524808, 0, l),
    ];

    /// <summary>
    /// Each curve turns by 20.639154 / 165.328 = 0.124838, first down from 1.72525 to 1.600412 and
    /// then back. The equal and opposite turns, with 8.2465 of straight between them, leave the end
    /// 3.6 to the side of the starting line. Changing one curve alone would end that parallel exit.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(7637.14413, 3.296015, 10056.291297, 0, 1.72525, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.885654, 28.885654, new(7657.682592, 3.296015, 10054.395687, 0, 1.600412, 0), l),
        new(Curve, 28.885654, 28.885654, 49.524808, 49.524808, new(7665.925476, 3.296015, 10054.151494, 0, 1.600412, 0), 165.328, 0, l),
        new(Straight, 49.524808, 49.524808, 49.524808, 49.524808, new(7686.463937, 3.296015, 10052.255884, 0, 1.72525, 0), l),
    ];

    /// <summary>
    /// The single route covers the whole length, so its bounds and its section both repeat Row's
    /// 49.524808.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(297, "上奈上逆渡[上奈上逆渡S - 上奈上逆渡E]", 0, 49.524808, false, -1, -1,
            static l =>
            [
                new(0, 3.296015, 49.524808, 3.296015, 35, l),
            ],
            static l =>
            [
                new(790, "上奈上逆渡", 8, 0, 3.296015, 49.524808, 3.296015, true, [], static l => [], [new(410, -140), new(470, -180)], l),
            ],
            l),
    ];
}
