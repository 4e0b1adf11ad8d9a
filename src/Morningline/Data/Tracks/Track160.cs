using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 尼崎1-6.</summary>
static class Track160
{
    public static LTrack Row(LLTrack l) => new("尼崎1-6", 499.021775, new(2266.314199, -23.49882, 14108.309582, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 499.021775, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 483.199998, 483.199998, new(2266.314199, -23.49882, 14108.309582, 0, 2.821526, 0), l),
        new(Curve, 483.199998, 483.199998, 499.021775, 499.021775, new(2418.343221, -23.49882, 13649.649125, 0, 2.821526, 0), 190.3, 0, l),
        new(Straight, 499.021775, 499.021775, 499.021775, 499.021775, new(2422.691528, -23.49882, 13634.441342, 0, 2.904667, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(482, "尼崎1-6[(null) - 尼崎1-6E]", 0, 499.021775, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 499.021775, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1092, static l => new KTCircuitHome(l), "尼崎A6S2", 1, 0, -23.49882, 220, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1092, Y)])], static l => [new("尼崎A6S2", T_2, RV, [new(2333.641343, -18.99882, 13898.539417, 0, 5.963119, 0), new(2333.641343, -19.19882, 13898.539417, 0, 5.963119, 0)], l)], [new(0, -92), new(220, -92)], l),
                new LCircuit<Mode>(1093, static l => new KTCircuitHome(l), "尼崎A6S1", 1, 220, -23.49882, 440, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1093, Y)])], static l => [], [new(220, -92), new(440, -92)], l),
                new(1094, "尼崎A6L1", 1, 440, -23.49882, 499.021775, -23.49882, true, [new(NT, [new(1094, Y)])], static l => [new("尼崎1-6出", T_3, FW, [new(2406.64259, -18.89882, 13691.59816, 0, 2.821526, 0), new(2406.64259, -19.10882, 13691.59816, 0, 2.821526, 0), new(2406.64259, -19.32382, 13691.59816, 0, 2.821526, 0)], l)], [new(440, -92), new(499, -85)], l),
            ],
            l),
    ];
}
