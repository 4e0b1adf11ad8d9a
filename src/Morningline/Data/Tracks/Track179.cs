using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 上町5順渡.</summary>
static class Track179
{
    public static LTrack Row(LLTrack l) => new("上町5順渡", 55.371776, new(7792.849789, 17.18637, 10005.747567, 0, 1.769878, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 17.18637, -0.0051), 0, 55.371776, -5.1, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 23.375971, 23.375667, new(7792.849789, 17.18637, 10005.747567, 0, 1.769878, 0), 1053, 0, l),
        new(Straight, 23.375971, 23.375667, 33.2066, 33.206168, new(7815.710561, 17.067153, 10000.870635, -0.0051, 1.792077, 0), l),
        new(Curve, 33.2066, 33.206168, 55.371776, 55.371056, new(7825.301367, 17.017017, 9998.713043, -0.0051, 1.792077, 0), -165.328, 0, l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(508, "上町5順渡[上町5順渡S - 上町5順渡E]", 0, 55.371776, false, -1, -1,
            static l =>
            [
                new(0, 17.18637, 55.371776, 16.903975, 35, l),
            ],
            static l =>
            [
                new(1132, "上町5順渡", 8, 0, 17.18637, 55.371776, 16.903975, true, [], static l => [], [new(210, -20), new(250, 20)], l),
            ],
            l),
    ];
}
