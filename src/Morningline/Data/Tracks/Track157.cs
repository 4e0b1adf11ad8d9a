using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 平端1-3.</summary>
static class Track157
{
    public static LTrack Row(LLTrack l) => new("平端1-3", 838.184511, new(31956.75536, 73.563922, 3807.452631, 0, -3.08161, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563922, 0), 0, 838.184511, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(31956.75536, 73.563922, 3807.452631, 0, -3.08161, 0), -190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(31956.464147, 73.563922, 3791.638092, 0, -3.164751, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(478, "平端1-3[平端1-3S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 73.563922, 838.184511, 73.563922, 35, l),
            ],
            static l =>
            [
                new(1085, "平端1-3-1", -1, 0, 73.563922, 48.583252, 73.563922, true, [], static l => [new("平端1-3出", T_3, RV, [new(31955.138286, 78.163922, 3758.537291, 0, 6.260027, 0), new(31955.138286, 77.953922, 3758.537291, 0, 6.260027, 0), new(31955.138286, 77.738922, 3758.537291, 0, 6.260027, 0)], l)], l),
                new(1086, "平端1-3-2", -1, 48.583252, 73.563922, 838.184511, 73.563922, true, [new(FW, [new(1086, Y)])], static l => [], l),
            ],
            l),
    ];
}
