/*
 * Describes a short level connecting track whose two opposite curves move it sideways onto a
 * parallel line, covered by one route with one circuit.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 高安上逆渡.</summary>
static class Track071
{
    /// <summary>
    /// The length 49.586511 must equal the end of the other three tables.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("高安上逆渡", 49.586511, new(14648.497226, 18.101535, 4872.443329, 0, 2.638546, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// Zero gradient keeps the height at 18.101535.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 49.586511, 0, l),
    ];

    /// <summary>
    /// Each curve turns 20.639154 / 165.328 = 0.124838, first down to 2.513708 and then back, which
    /// leaves the track 3.6 to the side.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(14648.497226, 18.101535, 4872.443329, 0, 2.638546, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(14659.548689, 18.101535, 4855.028194, 0, 2.513708, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(14664.392754, 18.101535, 4848.354818, 0, 2.513708, 0), 165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.586511, 49.586511, new(14675.444217, 18.101535, 4830.939683, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// Route and circuit span the full length, and no signals are listed.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(330, "高安上逆渡[高安上逆渡S - 高安上逆渡E]", 0, 49.586511, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 49.586511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(853, "高安上逆渡00", -1, 0, 18.101535, 49.586511, 18.101535, true, [], static l => [], l),
            ],
            l),
    ];
}
