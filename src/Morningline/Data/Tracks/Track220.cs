using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 平端2-3.</summary>
static class Track220
{
    public static LTrack Row(LLTrack l) => new("平端2-3", 838.184511, new(31918.528299, 73.563921, 3806.567193, 0, -3.08161, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563921, 0), 0, 838.184511, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(31918.528299, 73.563921, 3806.567193, 0, -3.08161, 0), -190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(31918.237086, 73.563921, 3790.752654, 0, -3.164751, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(567, "平端2-3[平端2-3S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 73.563921, 838.184511, 73.563921, 35, l),
            ],
            static l =>
            [
                new(1220, "平端2-3-1", -1, 0, 73.563921, 48.583252, 73.563921, true, [], static l => [new("平端2-3出", T_3, RV, [new(31916.911225, 78.163921, 3757.651853, 0, 6.260027, 0), new(31916.911225, 77.953921, 3757.651853, 0, 6.260027, 0), new(31916.911225, 77.738921, 3757.651853, 0, 6.260027, 0)], l)], l),
                new(1221, "平端2-3-2", -1, 48.583252, 73.563921, 838.184511, 73.563921, true, [new(FW, [new(1221, Y)])], static l => [], l),
            ],
            l),
    ];
}
