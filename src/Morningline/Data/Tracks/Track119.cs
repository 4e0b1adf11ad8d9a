/*
 * Describes a level crossover of 43.171859: two opposite curves around a short straight, carrying
 * one route and one circuit. Row supplies the start pose with the delegates for profile, plan and
 * route.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 桜川逆渡.</summary>
static class Track119
{
    public static LTrack Row(LLTrack l) => new("桜川逆渡", 43.171859, new(4069.385105, -12.752089, 10311.773961, 0, 1.352971, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -12.752089, 0), 0, 43.171859, 0, l),
    ];

    /// <summary>
    /// The curves cancel out, 1.352971 to 1.210357 and back, so the track ends parallel to its
    /// start. The sideways shift is about 3.6, and the length of the middle straight, 7.424571,
    /// tunes it without changing the direction. The zero-length entry marks the end.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(4069.385105, -12.752089, 10311.773961, 0, 1.352971, 0), -125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 25.298215, 25.298215, new(4086.502328, -12.752089, 10316.865789, 0, 1.210357, 0), l),
        new(Curve, 25.298215, 25.298215, 43.171859, 43.171859, new(4093.44981, -12.752089, 10319.484329, 0, 1.210357, 0), 125.328, 0, l),
        new(Straight, 43.171859, 43.171859, 43.171859, 43.171859, new(4110.567033, -12.752089, 10324.576157, 0, 1.352971, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(413, "桜川逆渡[桜川逆渡S - 桜川逆渡E]", 0, 43.171859, false, -1, -1,
            static l =>
            [
                new(0, -12.752089, 43.171859, -12.752089, 35, l),
            ],
            static l =>
            [
                new(983, "桜川逆渡01", -1, 0, -12.752089, 43.171859, -12.752089, true, [], static l => [], l),
            ],
            l),
    ];
}
