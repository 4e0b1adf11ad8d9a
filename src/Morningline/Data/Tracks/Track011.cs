/*
 * Lays out a short level crossover between two parallel lines, with one route and one circuit over
 * its whole length and no signals. Row passes the three tables to LTrack as delegates.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 登美上逆渡.</summary>
static class Track011
{
    public static LTrack Row(LLTrack l) => new("登美上逆渡", 49.586511, new(25605.910281, 144.645863, 13968.241488, 0, -0.429969, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 144.645863, 0), 0, 49.586511, 0, l),
    ];

    /// <summary>
    /// Two opposite curves with a straight between them move the track sideways by 2 × 165.328 × (1
    /// - cos 0.124837) + 8.246146 × sin 0.124837 = 3.6, and the heading comes back to -0.429969.
    /// The last 0.062057 fills up the length that Row gives.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(25605.910281, 144.645863, 13968.241488, 0, -0.429969, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(25596.159832, 144.645863, 13986.417035, 0, -0.554807, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(25591.815933, 144.645863, 13993.426276, 0, -0.554807, 0), 165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.586511, 49.586511, new(25582.065484, 144.645863, 14011.601823, 0, -0.429969, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(101, "登美上逆渡[登美上逆渡S - 登美上逆渡E]", 0, 49.586511, false, -1, -1,
            static l =>
            [
                new(0, 144.645863, 49.586511, 144.645863, 35, l),
            ],
            static l =>
            [
                new(301, "登美上逆渡00", -1, 0, 144.645863, 49.586511, 144.645863, true, [], static l => [], l),
            ],
            l),
    ];
}
