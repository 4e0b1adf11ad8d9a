/*
 * Lays out a short level crossover between two parallel lines, with one route, one circuit and no
 * signals. Row passes the three tables to LTrack as delegates.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 尼崎下順渡.</summary>
static class Track016
{
    public static LTrack Row(LLTrack l) => new("尼崎下順渡", 49.558411, new(2558.188131, -23.49882, 13204.227524, 0, 2.821526, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 49.558411, 0, l),
    ];

    /// <summary>
    /// A positive radius adds to the heading and a negative one takes from it: 20.639154 / 165.328
    /// = 0.124837 takes 2.821526 to 2.946363 and back again. The track ends 3.6 to the side of its
    /// first line, and the last 0.033957 fills up the length.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(2558.188131, -23.49882, 13204.227524, 0, 2.821526, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(2563.443712, -23.49882, 13184.282584, 0, 2.946364, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(2565.043392, -23.49882, 13176.193088, 0, 2.946364, 0), -165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.558411, 49.558411, new(2570.298974, -23.49882, 13156.248149, 0, 2.821526, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(156, "尼崎下順渡[尼崎下順渡S - 尼崎下順渡E]", 0, 49.558411, false, -1, -1,
            static l =>
            [
                new(0, -23.49882, 49.558411, -23.49882, 35, l),
            ],
            static l =>
            [
                new(502, "尼崎下順渡00", 1, 0, -23.49882, 49.558411, -23.49882, true, [], static l => [], [new(950, -18), new(999, 18)], l),
            ],
            l),
    ];
}
