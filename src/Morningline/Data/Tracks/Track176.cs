using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 尼崎1-8.</summary>
static class Track176
{
    public static LTrack Row(LLTrack l) => new("尼崎1-8", 520.837265, new(2259.479855, -23.49882, 14106.044249, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 520.837265, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 440, 440, new(2259.479855, -23.49882, 14106.044249, 0, 2.821526, 0), l),
        new(Curve, 440, 440, 455.821777, 455.821777, new(2397.916878, -23.49882, 13688.389858, 0, 2.821526, 0), -190.3, 0, l),
        new(Straight, 455.821777, 455.821777, 505.015488, 505.015488, new(2403.513103, -23.49882, 13673.595713, 0, 2.738385, 0), l),
        new(Curve, 505.015488, 505.015488, 520.837265, 520.837265, new(2422.815278, -23.49882, 13628.346986, 0, 2.738385, 0), 190.3, 0, l),
        new(Straight, 520.837265, 520.837265, 520.837265, 520.837265, new(2428.411503, -23.49882, 13613.552841, 0, 2.821526, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(504, "尼崎1-8[(null) - 尼崎1-7E]", 0, 499.171515, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 499.171515, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1122, static l => new KTCircuitHome(l), "尼崎A8S2", 1, 0, -23.49882, 220, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1122, Y)])], static l => [new("尼崎A8S2", T_2, RV, [new(2326.806999, -18.99882, 13896.274084, 0, 5.963119, 0), new(2326.806999, -19.19882, 13896.274084, 0, 5.963119, 0)], l)], [new(0, -20), new(220, -20)], l),
                new LCircuit<Mode>(1123, static l => new KTCircuitHome(l), "尼崎A8S1", 1, 220, -23.49882, 440, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1123, Y)])], static l => [], [new(220, -20), new(440, -20)], l),
                new(1124, "尼崎A8L1", 1, 440, -23.49882, 499.171515, -23.49882, true, [new(NT, [new(1124, Y), new(1125, Y)])], static l => [new("尼崎1-8出", T_3, FW, [new(2399.808246, -18.89882, 13689.332827, 0, 2.821526, 0), new(2399.808246, -19.10882, 13689.332827, 0, 2.821526, 0), new(2399.808246, -19.32382, 13689.332827, 0, 2.821526, 0)], l)], [new(440, -20), new(499, -63)], l),
            ],
            l),
        new(505, "尼崎1-8[尼崎1-7E - 尼崎1-8E]", 499.171515, 520.837265, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 21.66575, -23.49882, 35, l),
            ],
            static l =>
            [
                new(1125, "尼崎A8L1", 1, 0, -23.49882, 21.66575, -23.49882, true, [new(NT, [new(1124, Y), new(1125, Y)])], static l => [], [new(499, -63), new(521, -74)], l),
            ],
            l),
    ];
}
