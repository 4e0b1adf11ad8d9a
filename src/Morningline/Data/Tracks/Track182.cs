using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 尼崎2-4.</summary>
static class Track182
{
    public static LTrack Row(LLTrack l) => new("尼崎2-4", 400.837265, new(2308.3574, -23.49882, 13911.544826, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 400.837265, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(2308.3574, -23.49882, 13911.544826, 0, 2.821526, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(2409.038872, -23.49882, 13607.796178, 0, 2.821526, 0), -190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(2414.635097, -23.49882, 13593.002033, 0, 2.738385, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(2433.937272, -23.49882, 13547.753306, 0, 2.738385, 0), 190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 400.837265, 400.837265, new(2439.533497, -23.49882, 13532.959161, 0, 2.821526, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(513, "尼崎2-4[(null) - 尼崎2-3E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 379.171515, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1138, static l => new KTCircuitHome(l), "尼崎B4S1", 1, 0, -23.49882, 300, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1138, Y)])], static l => [], [new(200, 128), new(500, 128)], l),
                new LCircuit<Mode>(1139, static l => new KTCircuitHome(l), "尼崎B4L1", 1, 300, -23.49882, 379.171515, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1139, Y), new(1140, Y)])], static l => [new("尼崎2-4出", T_3, FW, [new(2404.637648, -18.89882, 13627.723438, 0, 2.821526, 0), new(2404.637648, -19.10882, 13627.723438, 0, 2.821526, 0), new(2404.637648, -19.32382, 13627.723438, 0, 2.821526, 0)], l)], [new(500, 128), new(579, 85)], l),
            ],
            l),
        new(514, "尼崎2-4[尼崎2-3E - 尼崎2-4E]", 379.171515, 400.837265, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 21.66575, -23.49882, 35, l),
            ],
            static l =>
            [
                new(1140, "尼崎B4L1", 1, 0, -23.49882, 21.66575, -23.49882, true, [new(NT, [new(1139, Y), new(1140, Y)])], static l => [], [new(579, 85), new(601, 74)], l),
            ],
            l),
    ];
}
