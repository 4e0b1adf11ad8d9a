using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 尼崎1-7.</summary>
static class Track177
{
    public static LTrack Row(LLTrack l) => new("尼崎1-7", 499.021775, new(2262.897027, -23.49882, 14107.176915, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 499.021775, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 483.199998, 483.199998, new(2262.897027, -23.49882, 14107.176915, 0, 2.821526, 0), l),
        new(Curve, 483.199998, 483.199998, 499.021775, 499.021775, new(2414.926048, -23.49882, 13648.516458, 0, 2.821526, 0), -190.3, 0, l),
        new(Straight, 499.021775, 499.021775, 499.021775, 499.021775, new(2420.522273, -23.49882, 13633.722313, 0, 2.738385, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(506, "尼崎1-7[(null) - 尼崎1-7E]", 0, 499.021775, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 499.021775, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1126, static l => new KTCircuitHome(l), "尼崎A7S2", 1, 0, -23.49882, 220, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1126, Y)])], static l => [new("尼崎A7S2", T_2, RV, [new(2330.224171, -18.99882, 13897.40675, 0, 5.963119, 0), new(2330.224171, -19.19882, 13897.40675, 0, 5.963119, 0)], l)], [new(0, -56), new(220, -56)], l),
                new LCircuit<Mode>(1127, static l => new KTCircuitHome(l), "尼崎A7S1", 1, 220, -23.49882, 440, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1127, Y)])], static l => [], [new(220, -56), new(440, -56)], l),
                new(1128, "尼崎A7L1", 1, 440, -23.49882, 499.021775, -23.49882, true, [new(NT, [new(1128, Y)])], static l => [new("尼崎1-7出", T_3, FW, [new(2403.225418, -18.89882, 13690.465493, 0, 2.821526, 0), new(2403.225418, -19.10882, 13690.465493, 0, 2.821526, 0), new(2403.225418, -19.32382, 13690.465493, 0, 2.821526, 0)], l)], [new(440, -56), new(499, -63)], l),
            ],
            l),
    ];
}
