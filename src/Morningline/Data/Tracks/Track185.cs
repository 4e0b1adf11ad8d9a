using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 鶴大上逆渡.</summary>
static class Track185
{
    public static LTrack Row(LLTrack l) => new("鶴大上逆渡", 49.558411, new(8864.382738, 7.696992, 9983.883829, 0, 1.548326, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 7.696992, 0), 0, 49.558411, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(8864.382738, 7.696992, 9983.883829, 0, 1.548326, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(8884.934221, 7.696992, 9985.632629, 0, 1.423488, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(8893.091059, 7.696992, 9986.842964, 0, 1.423488, 0), 165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.558411, 49.558411, new(8913.642542, 7.696992, 9988.591764, 0, 1.548326, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(518, "鶴大上逆渡[鶴大上逆渡S - 鶴大上逆渡E]", 0, 49.558411, false, -1, -1,
            static l =>
            [
                new(0, 7.696992, 49.558411, 7.696992, 35, l),
            ],
            static l =>
            [
                new(1145, "鶴大上逆渡01", 12, 0, 7.696992, 49.558411, 7.696992, true, [], static l => [], [new(550, 60), new(600, 20)], l),
            ],
            l),
    ];
}
