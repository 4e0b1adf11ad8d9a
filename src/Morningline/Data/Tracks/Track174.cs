using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 登美下順渡.</summary>
static class Track174
{
    public static LTrack Row(LLTrack l) => new("登美下順渡", 49.558411, new(25602.637956, 144.643515, 13966.740852, 0, -0.429969, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 144.643515, 0), 0, 49.558411, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(25602.637956, 144.643515, 13966.740852, 0, -0.429969, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(25595.226497, 144.643515, 13985.989021, 0, -0.305131, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(25592.749202, 144.643515, 13993.854257, 0, -0.305131, 0), -165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.558411, 49.558411, new(25585.337743, 144.643515, 14013.102427, 0, -0.429969, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(502, "登美下順渡[登美下順渡S - 登美下順渡E]", 0, 49.558411, false, -1, -1,
            static l =>
            [
                new(0, 144.643515, 49.558411, 144.643515, 35, l),
            ],
            static l =>
            [
                new(1120, "登美下順渡00", -1, 0, 144.643515, 49.558411, 144.643515, true, [], static l => [], l),
            ],
            l),
    ];
}
