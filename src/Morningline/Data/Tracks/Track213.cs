using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 八戸逆渡.</summary>
static class Track213
{
    public static LTrack Row(LLTrack l) => new("八戸逆渡", 49.558411, new(14101.019182, 10.341119, 9729.751712, 0, 1.623145, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 10.341119, 0), 0, 49.558411, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(14101.019182, 10.341119, 9729.751712, 0, 1.623145, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(14121.643891, 10.341119, 9729.959413, 0, 1.498307, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(14129.868381, 10.341119, 9730.556644, 0, 1.498307, 0), 165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.558411, 49.558411, new(14150.49309, 10.341119, 9730.764344, 0, 1.623145, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(558, "八戸逆渡[八戸逆渡S - 八戸逆渡E]", 0, 49.558411, false, -1, -1,
            static l =>
            [
                new(0, 10.341119, 49.558411, 10.341119, 35, l),
            ],
            static l =>
            [
                new(1207, "八戸逆渡01", 20, 0, 10.341119, 49.558411, 10.341119, true, [], static l => [], [new(600, 20), new(650, -20)], l),
            ],
            l),
    ];
}
