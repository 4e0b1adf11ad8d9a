using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 平端2-7.</summary>
static class Track271
{
    public static LTrack Row(LLTrack l) => new("平端2-7", 838.184511, new(31904.13216, 73.563921, 3806.233742, 0, -3.08161, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563921, 0), 0, 838.184511, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(31904.13216, 73.563921, 3806.233742, 0, -3.08161, 0), -190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(31903.840947, 73.563921, 3790.419203, 0, -3.164751, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(633, "平端2-7[平端2-7S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 73.563921, 838.184511, 73.563921, 35, l),
            ],
            static l =>
            [
                new(1326, "平端2-7-1", -1, 0, 73.563921, 49.404195, 73.563921, true, [], static l => [new("平端2-7出", T_3, RV, [new(31902.534097, 78.163921, 3756.497622, 0, 6.260027, 0), new(31902.534097, 77.953921, 3756.497622, 0, 6.260027, 0), new(31902.534097, 77.738921, 3756.497622, 0, 6.260027, 0)], l)], l),
                new(1327, "平端2-7-2", -1, 49.404195, 73.563921, 838.184511, 73.563921, true, [new(FW, [new(1327, Y)])], static l => [], l),
            ],
            l),
    ];
}
