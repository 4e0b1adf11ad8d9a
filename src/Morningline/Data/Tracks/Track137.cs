/*
 * Describes one track as data: Row hands the methods for heights, ground plan and routes to LTrack
 * as method groups and does not call them itself. Plan and Profile measure distance from the start
 * of the track, while the circuits count from 0 again inside each route. The length 510.837265 is
 * repeated in Row, Profile, the end of Plan and the last route, so a new length must reach them
 * together.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 田辺2-5.</summary>
static class Track137
{
    /// <summary>
    /// The pose repeats the one in the first Plan entry, so the two must move together.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("田辺2-5", 510.837265, new(33644.586859, 77.264674, 22413.189744, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 510.837265, 0, l),
    ];

    /// <summary>
    /// A curve turns the heading by length over signed radius: 15.821777 / 190.3 = 0.083141 takes
    /// -2.904422 to -2.821281, and the -190.3 curve takes it back. A straight moves x by length
    /// times the sine of the heading and z by length times its cosine. The last entry has zero
    /// length and only records the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(33644.586859, 77.264674, 22413.189744, 0, -2.904422, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(33569.401829, 77.264674, 22102.147607, 0, -2.904422, 0), 190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(33565.049792, 77.264674, 22086.94089, 0, -2.821281, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(33549.560542, 77.264674, 22040.249302, 0, -2.821281, 0), -190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 408.32513, 408.32513, new(33545.208505, 77.264674, 22025.042586, 0, -2.904422, 0), l),
        new(Curve, 408.32513, 408.32513, 424.146907, 424.146907, new(33543.449207, 77.264674, 22017.764331, 0, -2.904422, 0), -190.3, 0, l),
        new(Straight, 424.146907, 424.146907, 495.015488, 495.015488, new(33540.375051, 77.264674, 22002.248725, 0, -2.987563, 0), l),
        new(Curve, 495.015488, 495.015488, 510.837265, 510.837265, new(33529.502332, 77.264674, 21932.219161, 0, -2.987563, 0), 190.3, 0, l),
        new(Straight, 510.837265, 510.837265, 510.837265, 510.837265, new(33526.428177, 77.264674, 21916.703555, 0, -2.904422, 0), l),
    ];

    /// <summary>
    /// The first cut, 379.171515, is where 田辺2-6 ends with the same position and heading. Route 449
    /// spans 400.837265 - 379.171515 = 21.66575, so its circuit runs from 0 to that value. The FW
    /// signal stands about 0.3 before 320, just outside circuit 1039, which lists it.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(448, "田辺2-5[(null) - 田辺2-6E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.171515, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1038, static l => new KTCircuitHome(l), "田辺2-5-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(1038, Y)])], static l => [], [new(0, 164), new(320, 164)], l),
                new(1039, "田辺2-5-1", 51, 320, 77.264674, 379.171515, 77.264674, true, [], static l => [new("田辺2-5出", T_3, FW, [new(33571.505753, 81.864674, 22101.947686, 0, -2.904422, 0), new(33571.505753, 81.654674, 22101.947686, 0, -2.904422, 0), new(33571.505753, 81.439674, 22101.947686, 0, -2.904422, 0)], l)], [new(320, 164), new(379, 207)], l),
            ],
            l),
        new(449, "田辺2-5[田辺2-6E - 田辺2-8E]", 379.171515, 400.837265, false, -1, -1,
            static l =>
            [
                new(0, 77.264674, 21.66575, 77.264674, 35, l),
            ],
            static l =>
            [
                new(1040, "田辺2-5-1", 51, 0, 77.264674, 21.66575, 77.264674, true, [], static l => [], [new(379, 207), new(401, 218)], l),
            ],
            l),
        new(450, "田辺2-5[田辺2-8E - 田辺2-5E]", 400.837265, 510.837265, false, -1, -1,
            static l =>
            [
                new(0, 77.264674, 110, 77.264674, 35, l),
            ],
            static l =>
            [
                new(1041, "田辺2-5-1", 51, 0, 77.264674, 110, 77.264674, true, [], static l => [], [new(401, 218), new(510, 146)], l),
            ],
            l),
    ];
}
