using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 花庫下SS2.</summary>
static class Track166
{
    public static LTrack Row(LLTrack l) => new("花庫下SS2", 15.646033, new(17564.140552, 9.867306, 9557.70581, 0, 1.623146, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 9.867306, -0.007), 0, 15.646033, -7, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.646033, 15.64565, new(17564.140552, 9.867306, 9557.70581, 0, 1.623146, 0), -125.328, 0, l),
        new(Straight, 15.646033, 15.64565, 15.646033, 15.64565, new(17579.775252, 9.757785, 9557.863243, -0.007, 1.498308, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(492, "花庫下SS2[花庫下SS2S - 花庫下SS2E]", 0, 15.646033, false, -1, -1,
            static l =>
            [
                new(0, 9.867306, 15.646033, 9.757785, 35, l),
            ],
            static l =>
            [
                new(1108, "花庫下SS201", -1, 0, 9.867306, 15.646033, 9.757785, true, [], static l => [], l),
            ],
            l),
    ];
}
