using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 尼崎2-2.</summary>
static class Track170
{
    public static LTrack Row(LLTrack l) => new("尼崎2-2", 379.021775, new(2315.191744, -23.49882, 13913.810159, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 379.021775, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(2315.191744, -23.49882, 13913.810159, 0, 2.821526, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(2429.465214, -23.49882, 13569.055445, 0, 2.821526, 0), 190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(2433.813522, -23.49882, 13553.847662, 0, 2.904667, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(498, "尼崎2-2[(null) - 尼崎2-2E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 379.021775, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1115, static l => new KTCircuitHome(l), "尼崎B2S1", 1, 0, -23.49882, 300, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1115, Y)])], static l => [], [new(200, 56), new(500, 56)], l),
                new LCircuit<Mode>(1116, static l => new KTCircuitHome(l), "尼崎B2L1", 1, 300, -23.49882, 379.021775, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1116, Y)])], static l => [new("尼崎2-2出", T_3, FW, [new(2411.471992, -18.89882, 13629.988771, 0, 2.821526, 0), new(2411.471992, -19.10882, 13629.988771, 0, 2.821526, 0), new(2411.471992, -19.32382, 13629.988771, 0, 2.821526, 0)], l)], [new(500, 56), new(579, 63)], l),
            ],
            l),
    ];
}
