using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 平端1-4.</summary>
static class Track156
{
    public static LTrack Row(LLTrack l) => new("平端1-4", 860, new(31957.3969, 73.563922, 3829.100632, 0, 3.118434, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563922, 0), 0, 860, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(31957.3969, 73.563922, 3829.100632, 0, 3.118434, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 65.015489, 65.015489, new(31957.105687, 73.563922, 3813.286093, 0, 3.201575, 0), l),
        new(Curve, 65.015489, 65.015489, 80.837266, 80.837266, new(31954.15668, 73.563922, 3764.180852, 0, 3.201575, 0), -190.3, 0, l),
        new(Straight, 80.837266, 80.837266, 860, 860, new(31953.865467, 73.563922, 3748.366313, 0, 3.118434, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(476, "平端1-4[平端1-4S - 平端1-3S]", 0, 21.665749, false, -1, -1,
            static l =>
            [
                new(0, 73.563922, 21.665749, 73.563922, 35, l),
            ],
            static l =>
            [
                new(1082, "平端1-4-1", -1, 0, 73.563922, 21.665749, 73.563922, true, [], static l => [], l),
            ],
            l),
        new(477, "平端1-4[平端1-3S - (null)]", 21.665749, 860, true, -1, -1,
            static l =>
            [
                new(0, 73.563922, 838.334251, 73.563922, 35, l),
            ],
            static l =>
            [
                new(1083, "平端1-4-1", -1, 0, 73.563922, 48.917521, 73.563922, true, [], static l => [new("平端1-4出", T_3, RV, [new(31951.804132, 78.163922, 3758.382573, 0, 0.030201, 0), new(31951.804132, 77.953922, 3758.382573, 0, 0.030201, 0), new(31951.804132, 77.738922, 3758.382573, 0, 0.030201, 0)], l)], l),
                new(1084, "平端1-4-2", -1, 48.917521, 73.563922, 838.334251, 73.563922, true, [new(FW, [new(1084, Y)])], static l => [], l),
            ],
            l),
    ];
}
