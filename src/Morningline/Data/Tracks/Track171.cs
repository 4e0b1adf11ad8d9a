using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 尼崎上逆渡.</summary>
static class Track171
{
    public static LTrack Row(LLTrack l) => new("尼崎上逆渡", 49.586511, new(2554.770959, -23.49882, 13203.094857, 0, 2.821526, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 49.586511, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(2554.770959, -23.49882, 13203.094857, 0, 2.821526, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(2562.469057, -23.49882, 13183.959522, 0, 2.696688, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(2566.017963, -23.49882, 13176.516123, 0, 2.696688, 0), 165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.586511, 49.586511, new(2573.716062, -23.49882, 13157.380789, 0, 2.821526, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(499, "尼崎上逆渡[尼崎上逆渡S - 尼崎上逆渡E]", 0, 49.586511, false, -1, -1,
            static l =>
            [
                new(0, -23.49882, 49.586511, -23.49882, 35, l),
            ],
            static l =>
            [
                new(1117, "尼崎上逆渡00", 1, 0, -23.49882, 49.586511, -23.49882, true, [], static l => [], [new(950, 18), new(999, -18)], l),
            ],
            l),
    ];
}
