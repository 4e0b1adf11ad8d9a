using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 生駒順渡.</summary>
static class Track281
{
    public static LTrack Row(LLTrack l) => new("生駒順渡", 52.524454, new(23716.835145, 145.873024, 12901.133484, 0, 1.376963, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 145.873024, -0.003), 0, 23.736986, -3, l),
        new(Straight, new(23.736879, 145.801813, 0), 23.736986, 52.524454, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639061, new(23716.835145, 145.873024, 12901.133484, 0, 1.376963, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639061, 31.8853, 31.885193, new(23737.282962, 145.811107, 12903.836206, -0.003, 1.5018, 0), l),
        new(Curve, 31.8853, 31.885193, 52.524454, 52.524347, new(23748.502336, 145.801813, 12904.611532, 0, 1.5018, 0), -236.182861, 0, l),
        new(Straight, 52.524454, 52.524347, 52.524454, 52.524347, new(23769.004057, 145.801813, 12906.931689, 0, 1.414414, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(644, "生駒順渡[生駒順渡S - 生駒順渡E]", 0, 52.524454, false, -1, -1,
            static l =>
            [
                new(0, 145.873024, 52.524454, 145.801813, 35, l),
            ],
            static l =>
            [
                new(1344, "生駒順渡01", 37, 0, 145.873024, 52.524454, 145.801813, true, [], static l => [], [new(380, 40), new(420, 90)], l),
            ],
            l),
    ];
}
