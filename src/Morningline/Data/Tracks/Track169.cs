using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 上町7渡SS.</summary>
static class Track169
{
    public static LTrack Row(LLTrack l) => new("上町7渡SS", 18.350914, new(7919.858672, 16.331627, 9992.460779, 0, 1.440063, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 16.331627, 0), 0, 18.350914, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 18.350914, 18.350914, new(7919.858672, 16.331627, 9992.460779, 0, 1.440063, 0), 165.328, 0, l),
        new(Straight, 18.350914, 18.350914, 18.350914, 18.350914, new(7938.148283, 16.331627, 9993.839397, 0, 1.55106, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(497, "上町7渡SS[上町7渡SSS - 上町7渡SSE]", 0, 18.350914, false, -1, -1,
            static l =>
            [
                new(0, 16.331627, 18.350914, 16.331627, 35, l),
            ],
            static l =>
            [
                new(1114, "上町7渡SS", -1, 0, 16.331627, 18.350914, 16.331627, true, [], static l => [], l),
            ],
            l),
    ];
}
