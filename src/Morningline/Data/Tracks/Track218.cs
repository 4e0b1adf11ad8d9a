using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 花庫順渡1.</summary>
static class Track218
{
    public static LTrack Row(LLTrack l) => new("花庫順渡1", 43.171861, new(17790.833859, 6.533169, 9714.706748, 0, 0.337953, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.533169, 0), 0, 43.171861, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(17790.833859, 6.533169, 9714.706748, 0, 0.337953, 0), -125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 25.298217, 25.298217, new(17795.53952, 6.533169, 9731.934133, 0, 0.195338, 0), l),
        new(Curve, 25.298217, 25.298217, 43.171861, 43.171861, new(17796.980617, 6.533169, 9739.217506, 0, 0.195338, 0), 125.328, 0, l),
        new(Straight, 43.171861, 43.171861, 43.171861, 43.171861, new(17801.686278, 6.533169, 9756.444891, 0, 0.337953, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(564, "花庫順渡1[花庫順渡1S - 花庫順渡1E]", 0, 43.171861, false, -1, -1,
            static l =>
            [
                new(0, 6.533169, 43.171861, 6.533169, 35, l),
            ],
            static l =>
            [
                new(1216, "花庫順渡101", -1, 0, 6.533169, 43.171861, 6.533169, true, [], static l => [], l),
            ],
            l),
    ];
}
