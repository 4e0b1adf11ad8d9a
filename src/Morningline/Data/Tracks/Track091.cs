/*
 * Lays out a falling link of 79.445831 whose gradient changes twice, with one route and one
 * circuit over its full length. Row passes Profile, Plan and Routes on uncalled. Plan's heights
 * and pitches are derived from Profile, and the route repeats the end height 73.129789, so a
 * change of gradient must be carried through all three.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西大上副渡.</summary>
static class Track091
{
    public static LTrack Row(LLTrack l) => new("西大上副渡", 79.445831, new(31540.83001, 73.237191, 13065.892055, 0, 2.288629, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// A Straight ends with its slope per thousand (-1.5 for -0.0015), a Transition with the plain
    /// slope it reaches (-0.0035). Over a Transition the mean slope counts: (0 + 0.0035) / 2 * 2 =
    /// 0.0035 takes 73.20135 down to 73.19785.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.237191, -0.0015), 0, 22.894168, -1.5, l),
        new(Transition, new(22.894142, 73.20285, -0.0015), 22.894168, 24.894168, 0, l),
        new(Straight, new(24.894141, 73.20135, 0), 24.894168, 58, 0, l),
        new(Transition, new(57.999973, 73.20135, 0), 58, 60, -0.0035, l),
        new(Straight, new(59.999969, 73.19785, -0.0035), 60, 79.445831, -3.5, l),
    ];

    /// <summary>
    /// The second distance of each pair is the horizontal one, slightly shorter on a slope:
    /// 20.639154 * cos(0.0015) = 20.639131. The radii differ, but both curves turn by 0.124838, so
    /// the end heading equals the start heading.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639131, new(31540.83001, 73.237191, 13065.892055, 0, 2.288629, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639131, 63.800182, 63.800128, new(31557.181998, 73.206232, 13053.320926, -0.0015, 2.163792, 0), l),
        new(Curve, 63.800182, 63.800128, 79.445831, 79.445681, new(31592.974135, 73.184549, 13029.200507, -0.0035, 2.163792, 0), 125.328, 0, l),
        new(Straight, 79.445831, 79.445681, 79.445831, 79.445681, new(31605.36981, 73.129789, 13019.67093, -0.0035, 2.288629, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(365, "西大上副渡[西大上副渡S - 西大上副渡E]", 0, 79.445831, false, -1, -1,
            static l =>
            [
                new(0, 73.237191, 79.445831, 73.129789, 35, l),
            ],
            static l =>
            [
                new(908, "西大上副渡01", 47, 0, 73.237191, 79.445831, 73.129789, true, [], static l => [], [new(270, 60), new(340, 60)], l),
            ],
            l),
    ];
}
