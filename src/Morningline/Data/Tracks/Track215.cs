using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 高安下順渡.</summary>
static class Track215
{
    public static LTrack Row(LLTrack l) => new("高安下順渡", 49.558411, new(14651.651233, 18.101535, 4874.17887, 0, 2.638546, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 49.558411, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(14651.651233, 18.101535, 4874.17887, 0, 2.638546, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(14660.44827, 18.101535, 4855.523204, 0, 2.763384, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(14663.493215, 18.101535, 4847.859834, 0, 2.763384, 0), -165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.558411, 49.558411, new(14672.290252, 18.101535, 4829.204168, 0, 2.638546, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(560, "高安下順渡[高安下順渡S - 高安下順渡E]", 0, 49.558411, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 49.558411, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1210, "高安下順渡00", -1, 0, 18.101535, 49.558411, 18.101535, true, [], static l => [], l),
            ],
            l),
    ];
}
