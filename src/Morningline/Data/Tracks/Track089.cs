/*
 * Lays out a short level link, 49.586511 long, that shifts sideways through two opposite curves
 * and is covered by one route with one circuit. Row supplies the length and start pose and hands
 * the three list methods on uncalled. The length is repeated as the end of the profile, plan,
 * route and circuit, so a change to it touches every method.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 田辺上逆渡.</summary>
static class Track089
{
    public static LTrack Row(LLTrack l) => new("田辺上逆渡", 49.586511, new(33482.563242, 77.264674, 21680.754418, 0, -2.904422, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 49.586511, 0, l),
    ];

    /// <summary>
    /// Each curve turns by 20.639154 / 165.328 = 0.124838, first down to -3.02926 and then back to
    /// -2.904422. The link thus ends parallel to its start, about 3.6 to the side.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(33482.563242, 77.264674, 21680.754418, 0, -2.904422, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(33478.977175, 77.264674, 21660.442799, 0, -3.02926, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(33478.052809, 77.264674, 21652.248626, 0, -3.02926, 0), 165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.586511, 49.586511, new(33474.466742, 77.264674, 21631.937007, 0, -2.904422, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(360, "田辺上逆渡[田辺上逆渡S - 田辺上逆渡E]", 0, 49.586511, false, -1, -1,
            static l =>
            [
                new(0, 77.264674, 49.586511, 77.264674, 35, l),
            ],
            static l =>
            [
                new(898, "田辺上逆渡00", -1, 0, 77.264674, 49.586511, 77.264674, true, [], static l => [], l),
            ],
            l),
    ];
}
