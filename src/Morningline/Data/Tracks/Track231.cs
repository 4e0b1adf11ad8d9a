/*
 * Describes a level track that shifts sideways through two opposite curves and carries one route
 * with one circuit; Row supplies the fixed values and leaves the lists to the delegates it passes
 * on.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 花庫順渡2.</summary>
static class Track231
{
    public static LTrack Row(LLTrack l) => new("花庫順渡2", 43.171864, new(17811.972674, 6.53314, 9785.714567, 0, 0.337953, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 43.171864, 0, l),
    ];

    /// <summary>
    /// Each curve turns by 17.873644 / 125.328 = 0.142615, so the heading goes from 0.337953 to
    /// 0.480568 and back. The end lies about 3.6 to the side of the start line. Changing one radius
    /// or length alone would leave the final heading and the later placements out of step.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(17811.972674, 6.53314, 9785.714567, 0, 0.337953, 0), 125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 25.29822, 25.29822, new(17819.079125, 6.53314, 9802.09823, 0, 0.480568, 0), l),
        new(Curve, 25.29822, 25.29822, 43.171864, 43.171864, new(17822.511379, 6.53314, 9808.681843, 0, 0.480568, 0), -125.328, 0, l),
        new(Straight, 43.171864, 43.171864, 43.171864, 43.171864, new(17829.617829, 6.53314, 9825.065506, 0, 0.337953, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(580, "花庫順渡2[花庫順渡2S - 花庫順渡2E]", 0, 43.171864, false, -1, -1,
            static l =>
            [
                new(0, 6.53314, 43.171864, 6.53314, 35, l),
            ],
            static l =>
            [
                new(1242, "花庫順渡201", -1, 0, 6.53314, 43.171864, 6.53314, true, [], static l => [], l),
            ],
            l),
    ];
}
