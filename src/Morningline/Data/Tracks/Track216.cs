using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 平端1-8.</summary>
static class Track216
{
    public static LTrack Row(LLTrack l) => new("平端1-8", 860, new(31943.000761, 73.563922, 3828.76718, 0, 3.118434, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563922, 0), 0, 860, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(31943.000761, 73.563922, 3828.76718, 0, 3.118434, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 65.015489, 65.015489, new(31942.709548, 73.563922, 3812.952641, 0, 3.201575, 0), l),
        new(Curve, 65.015489, 65.015489, 80.837266, 80.837266, new(31939.760541, 73.563922, 3763.8474, 0, 3.201575, 0), -190.3, 0, l),
        new(Straight, 80.837266, 80.837266, 860, 860, new(31939.469327, 73.563922, 3748.032861, 0, 3.118434, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(561, "平端1-8[平端1-8S - 平端1-7S]", 0, 21.665749, false, -1, -1,
            static l =>
            [
                new(0, 73.563922, 21.665749, 73.563922, 35, l),
            ],
            static l =>
            [
                new(1211, "平端1-8-1", -1, 0, 73.563922, 21.665749, 73.563922, true, [], static l => [], l),
            ],
            l),
        new(562, "平端1-8[平端1-7S - (null)]", 21.665749, 860, true, -1, -1,
            static l =>
            [
                new(0, 73.563922, 838.334251, 73.563922, 35, l),
            ],
            static l =>
            [
                new(1212, "平端1-8-1", -1, 0, 73.563922, 49.741997, 73.563922, true, [], static l => [new("平端1-8出", T_3, RV, [new(31937.385481, 78.163922, 3757.215355, 0, 0.025866, 0), new(31937.385481, 77.953922, 3757.215355, 0, 0.025866, 0), new(31937.385481, 77.738922, 3757.215355, 0, 0.025866, 0)], l)], l),
                new(1213, "平端1-8-2", -1, 49.741997, 73.563922, 838.334251, 73.563922, true, [new(FW, [new(1213, Y)])], static l => [], l),
            ],
            l),
    ];
}
