using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 田辺下順渡.</summary>
static class Track227
{
    public static LTrack Row(LLTrack l) => new("田辺下順渡", 49.558411, new(33486.062466, 77.264674, 21679.908586, 0, -2.904422, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 49.558411, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(33486.062466, 77.264674, 21679.908586, 0, -2.904422, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(33479.975229, 77.264674, 21660.201549, 0, -2.779584, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(33477.054831, 77.264674, 21652.489857, 0, -2.779584, 0), -165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.558411, 49.558411, new(33470.967594, 77.264674, 21632.78282, 0, -2.904422, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(575, "田辺下順渡[田辺下順渡S - 田辺下順渡E]", 0, 49.558411, false, -1, -1,
            static l =>
            [
                new(0, 77.264674, 49.558411, 77.264674, 35, l),
            ],
            static l =>
            [
                new(1236, "田辺下順渡00", -1, 0, 77.264674, 49.558411, 77.264674, true, [], static l => [], l),
            ],
            l),
    ];
}
