using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安1-2.</summary>
static class Track277
{
    public static LTrack Row(LLTrack l) => new("高安1-2", 838.184511, new(14781.534512, 18.101535, 4688.092631, 0, 2.472263, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 838.184511, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14781.534512, 18.101535, 4688.092631, 0, 2.472263, 0), 95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 838.184511, 838.184511, new(14790.31822, 18.101535, 4674.865129, 0, 2.638546, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(640, "高安1-2[高安1-2S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.184511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1338, "高安1-2-1", -1, 0, 18.101535, 37.18859, 18.101535, true, [], static l => [new("高安1-2出", T_3, RV, [new(14798.895014, 18.901535, 4654.939101, 0, 5.780138, 0), new(14798.895014, 18.691535, 4654.939101, 0, 5.780138, 0), new(14798.895014, 18.476535, 4654.939101, 0, 5.780138, 0)], l)], l),
                new(1339, "高安1-2-2", -1, 37.18859, 18.101535, 838.184511, 18.101535, true, [new(FW, [new(1339, Y)])], static l => [], l),
            ],
            l),
    ];
}
