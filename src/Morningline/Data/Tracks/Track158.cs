using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 田辺2-8.</summary>
static class Track158
{
    public static LTrack Row(LLTrack l) => new("田辺2-8", 400.837265, new(33634.089186, 77.264674, 22415.727239, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 400.837265, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(33634.089186, 77.264674, 22415.727239, 0, -2.904422, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(33558.904156, 77.264674, 22104.685102, 0, -2.904422, 0), -190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(33555.830001, 77.264674, 22089.169496, 0, -2.987563, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(33548.282659, 77.264674, 22040.558192, 0, -2.987563, 0), 190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 400.837265, 400.837265, new(33545.208504, 77.264674, 22025.042586, 0, -2.904422, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(479, "田辺2-8[(null) - 田辺2-7E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.171515, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1087, static l => new KTCircuitHome(l), "田辺2-8-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(1087, Y)])], static l => [], [new(0, 272), new(320, 272)], l),
                new(1088, "田辺2-8-1", 51, 320, 77.264674, 379.171515, 77.264674, true, [], static l => [new("田辺2-8出", T_3, FW, [new(33561.00808, 81.864674, 22104.485181, 0, -2.904422, 0), new(33561.00808, 81.654674, 22104.485181, 0, -2.904422, 0), new(33561.00808, 81.439674, 22104.485181, 0, -2.904422, 0)], l)], [new(320, 272), new(379, 229)], l),
            ],
            l),
        new(480, "田辺2-8[田辺2-7E - 田辺2-8E]", 379.171515, 400.837265, false, -1, -1,
            static l =>
            [
                new(0, 77.264674, 21.66575, 77.264674, 35, l),
            ],
            static l =>
            [
                new(1089, "田辺2-8-1", 51, 0, 77.264674, 21.66575, 77.264674, true, [], static l => [], [new(379, 229), new(401, 218)], l),
            ],
            l),
    ];
}
