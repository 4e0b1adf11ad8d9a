/*
 * Describes a short level connecting track, one curve followed by a straight, whose lists are
 * handed over as delegates through Row.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西京逆渡.</summary>
static class Track053
{
    public static LTrack Row(LLTrack l) => new("西京逆渡", 49.585244, new(31517.825278, 73.258982, 13096.11878, 0, 2.288631, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.258982, 0), 0, 49.585244, 0, l),
    ];

    /// <summary>
    /// The curve turns by 20.639154 / -165.328 = -0.124838, taking the heading from 2.288631 to
    /// 2.163793, which the straight keeps to the end.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(31517.825278, 73.258982, 13096.11878, 0, 2.288631, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 49.585244, 49.585244, new(31534.177263, 73.258982, 13083.54761, 0, 2.163793, 0), l),
    ];

    /// <summary>
    /// One route and one section span the full length. Unlike the sections of the longer tracks,
    /// this one has 47 in place of -1 and ends with a pair of points.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(291, "西京逆渡[西京逆渡S - 西京逆渡E]", 0, 49.585244, false, -1, -1,
            static l =>
            [
                new(0, 73.258982, 49.585244, 73.258982, 35, l),
            ],
            static l =>
            [
                new(782, "西京逆渡01", 47, 0, 73.258982, 49.585244, 73.258982, true, [], static l => [], [new(220, -60), new(270, -60)], l),
            ],
            l),
    ];
}
