using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 尼崎2-6.</summary>
static class Track223
{
    public static LTrack Row(LLTrack l) => new("尼崎2-6", 379.021775, new(2301.523055, -23.49882, 13909.279493, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 379.021775, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(2301.523055, -23.49882, 13909.279493, 0, 2.821526, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(2415.796525, -23.49882, 13564.524779, 0, 2.821526, 0), 190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(2420.144833, -23.49882, 13549.316996, 0, 2.904667, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(571, "尼崎2-6[(null) - 尼崎2-6E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 379.021775, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1227, static l => new KTCircuitHome(l), "尼崎B6S1", 1, 0, -23.49882, 300, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1227, Y)])], static l => [], [new(200, 200), new(500, 200)], l),
                new LCircuit<Mode>(1228, static l => new KTCircuitHome(l), "尼崎B6L1", 1, 300, -23.49882, 379.021775, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1228, Y)])], static l => [new("尼崎2-6出", T_3, FW, [new(2397.803303, -18.89882, 13625.458105, 0, 2.821526, 0), new(2397.803303, -19.10882, 13625.458105, 0, 2.821526, 0), new(2397.803303, -19.32382, 13625.458105, 0, 2.821526, 0)], l)], [new(500, 200), new(579, 207)], l),
            ],
            l),
    ];
}
