using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 尼崎2-3.</summary>
static class Track183
{
    public static LTrack Row(LLTrack l) => new("尼崎2-3", 379.021775, new(2311.774572, -23.49882, 13912.677492, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 379.021775, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(2311.774572, -23.49882, 13912.677492, 0, 2.821526, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(2426.048042, -23.49882, 13567.922778, 0, 2.821526, 0), -190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(2431.644267, -23.49882, 13553.128633, 0, 2.738385, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(515, "尼崎2-3[(null) - 尼崎2-3E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 379.021775, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1141, static l => new KTCircuitHome(l), "尼崎B3S1", 1, 0, -23.49882, 300, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1141, Y)])], static l => [], [new(200, 92), new(500, 92)], l),
                new LCircuit<Mode>(1142, static l => new KTCircuitHome(l), "尼崎B3L1", 1, 300, -23.49882, 379.021775, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1142, Y)])], static l => [new("尼崎2-3出", T_3, FW, [new(2408.05482, -18.89882, 13628.856104, 0, 2.821526, 0), new(2408.05482, -19.10882, 13628.856104, 0, 2.821526, 0), new(2408.05482, -19.32382, 13628.856104, 0, 2.821526, 0)], l)], [new(500, 92), new(579, 85)], l),
            ],
            l),
    ];
}
