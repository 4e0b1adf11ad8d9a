using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安3-5.</summary>
static class Track180
{
    public static LTrack Row(LLTrack l) => new("高安3-5", 970, new(14862.454295, 18.101535, 4585.803313, 0, 2.472263, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 970, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14862.454295, 18.101535, 4585.803313, 0, 2.472263, 0), 95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 970, 970, new(14871.238002, 18.101535, 4572.575811, 0, 2.638546, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(509, "高安3-5[高安3-5S - 高安3-8S]", 0, 24.166664, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 24.166664, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1133, "高安3-5-1", -1, 0, 18.101535, 24.166664, 18.101535, true, [], static l => [], l),
            ],
            l),
        new(510, "高安3-5[高安3-8S - 高安3-6S]", 24.166664, 48.2966, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 24.129936, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1134, "高安3-5-1", -1, 0, 18.101535, 24.129936, 18.101535, true, [], static l => [], l),
            ],
            l),
        new(511, "高安3-5[高安3-6S - (null)]", 48.2966, 970, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 921.7034, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1135, "高安3-5-1", -1, 0, 18.101535, 65.513772, 18.101535, true, [], static l => [new("高安3-5出", T_5, RV, [new(14916.753563, 19.101535, 4485.520765, 0, 5.780138, 0), new(14916.753563, 18.898535, 4485.520765, 0, 5.780138, 0), new(14916.753563, 18.696535, 4485.520765, 0, 5.780138, 0), new(14916.753563, 18.494535, 4485.520765, 0, 5.780138, 0), new(14916.753563, 18.291535, 4485.520765, 0, 5.780138, 0)], l)], l),
                new(1136, "高安3-5-2", -1, 65.513772, 18.101535, 921.7034, 18.101535, true, [new(FW, [new(1136, Y)])], static l => [], l),
            ],
            l),
    ];
}
