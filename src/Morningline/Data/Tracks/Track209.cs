using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安3-7.</summary>
static class Track209
{
    public static LTrack Row(LLTrack l) => new("高安3-7", 838.184511, new(14892.404237, 18.101535, 4520.25131, 0, 2.804828, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 838.184511, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14892.404237, 18.101535, 4520.25131, 0, 2.804828, 0), -95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 838.184511, 838.184511, new(14898.87741, 18.101535, 4505.752401, 0, 2.638546, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(552, "高安3-7[高安3-7S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.184511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1197, "高安3-7-1", -1, 0, 18.101535, 42.162267, 18.101535, true, [], static l => [new("高安3-7出", T_3, RV, [new(14909.851673, 18.901535, 4481.46944, 0, 5.780138, 0), new(14909.851673, 18.691535, 4481.46944, 0, 5.780138, 0), new(14909.851673, 18.476535, 4481.46944, 0, 5.780138, 0)], l)], l),
                new(1198, "高安3-7-2", -1, 42.162267, 18.101535, 838.184511, 18.101535, true, [new(FW, [new(1198, Y)])], static l => [], l),
            ],
            l),
    ];
}
