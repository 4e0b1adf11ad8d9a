using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 尼崎2-5.</summary>
static class Track211
{
    public static LTrack Row(LLTrack l) => new("尼崎2-5", 510.837265, new(2304.940227, -23.49882, 13910.412159, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 510.837265, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(2304.940227, -23.49882, 13910.412159, 0, 2.821526, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(2405.621699, -23.49882, 13606.663511, 0, 2.821526, 0), 190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(2409.970007, -23.49882, 13591.455727, 0, 2.904667, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(2421.516499, -23.49882, 13543.636278, 0, 2.904667, 0), -190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 408.32513, 408.32513, new(2425.864807, -23.49882, 13528.428495, 0, 2.821526, 0), l),
        new(Curve, 408.32513, 408.32513, 424.146907, 424.146907, new(2428.220711, -23.49882, 13521.320904, 0, 2.821526, 0), -190.3, 0, l),
        new(Straight, 424.146907, 424.146907, 495.015488, 495.015488, new(2433.816936, -23.49882, 13506.526759, 0, 2.738385, 0), l),
        new(Curve, 495.015488, 495.015488, 510.837265, 510.837265, new(2461.623696, -23.49882, 13441.341333, 0, 2.738385, 0), 190.3, 0, l),
        new(Straight, 510.837265, 510.837265, 510.837265, 510.837265, new(2467.219921, -23.49882, 13426.547188, 0, 2.821526, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(554, "尼崎2-5[(null) - 尼崎2-6E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 379.171515, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1201, static l => new KTCircuitHome(l), "尼崎B5S1", 1, 0, -23.49882, 300, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1201, Y)])], static l => [], [new(200, 164), new(500, 164)], l),
                new LCircuit<Mode>(1202, static l => new KTCircuitHome(l), "尼崎B5L1", 1, 300, -23.49882, 379.171515, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1202, Y), new(1203, Y), new(1204, Y)])], static l => [new("尼崎2-5出", T_3, FW, [new(2401.220475, -18.89882, 13626.590771, 0, 2.821526, 0), new(2401.220475, -19.10882, 13626.590771, 0, 2.821526, 0), new(2401.220475, -19.32382, 13626.590771, 0, 2.821526, 0)], l)], [new(500, 164), new(579, 207)], l),
            ],
            l),
        new(555, "尼崎2-5[尼崎2-6E - 尼崎2-8E]", 379.171515, 400.837265, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 21.66575, -23.49882, 35, l),
            ],
            static l =>
            [
                new(1203, "尼崎B5L1", 1, 0, -23.49882, 21.66575, -23.49882, true, [new(NT, [new(1202, Y), new(1203, Y), new(1204, Y)])], static l => [], [new(579, 207), new(601, 218)], l),
            ],
            l),
        new(556, "尼崎2-5[尼崎2-8E - 尼崎2-5E]", 400.837265, 510.837265, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 110, -23.49882, 35, l),
            ],
            static l =>
            [
                new(1204, "尼崎B5L1", 1, 0, -23.49882, 110, -23.49882, true, [new(NT, [new(1202, Y), new(1203, Y), new(1204, Y)])], static l => [], [new(601, 218), new(710, 146)], l),
            ],
            l),
    ];
}
