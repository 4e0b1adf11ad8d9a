/*
 * Defines one level track as constant tables: its length and starting pose, its height profile,
 * its plan geometry, and its routes with their circuits and signals. Row is the entry point and
 * passes Profile, Plan and Routes on as methods, so it builds none of those arrays itself. The
 * tables share a single distance scale from 0 to 510.837265 and repeat the same height and poses,
 * so a change to one must be carried into the others.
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

/// <summary>The track 田辺1-5.</summary>
static class Track068
{
    /// <summary>
    /// The start pose here must equal that of Plan's first entry, and the length must match the end
    /// of Profile and Plan.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("田辺1-5", 510.837265, new(33672.969454, 77.264674, 22406.32911, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// A single level span covers the whole length; its height, 77.264674, recurs in the other
    /// tables.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 510.837265, 0, l),
    ];

    /// <summary>
    /// Entries join end to end, and a curve turns the heading by length over signed radius:
    /// 15.821777 / 190.3 = 0.083141 takes -2.904422 to -2.821281. The four turns cancel out, and
    /// the last, zero-length entry holds the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(33672.969454, 77.264674, 22406.32911, 0, -2.904422, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(33597.784357, 77.264674, 22095.286989, 0, -2.904422, 0), 190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(33593.432317, 77.264674, 22080.080273, 0, -2.821281, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(33577.943057, 77.264674, 22033.388689, 0, -2.821281, 0), -190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 408.32513, 408.32513, new(33573.591016, 77.264674, 22018.181973, 0, -2.904422, 0), l),
        new(Curve, 408.32513, 408.32513, 424.146907, 424.146907, new(33571.831717, 77.264674, 22010.903719, 0, -2.904422, 0), -190.3, 0, l),
        new(Straight, 424.146907, 424.146907, 495.015488, 495.015488, new(33568.757558, 77.264674, 21995.388113, 0, -2.987563, 0), l),
        new(Curve, 495.015488, 495.015488, 510.837265, 510.837265, new(33557.884824, 77.264674, 21925.358552, 0, -2.987563, 0), 190.3, 0, l),
        new(Straight, 510.837265, 510.837265, 510.837265, 510.837265, new(33554.810666, 77.264674, 21909.842947, 0, -2.904422, 0), l),
    ];

    /// <summary>
    /// Route bounds are track distances, but the circuits inside restart at 0: the second route
    /// spans 400.837265 - 379.171515 = 21.66575. Circuit 845 names its own id in its RV entry, so
    /// the two must change together. The FW signal belongs to circuit 846 and stands 0.3 before
    /// that circuit's start at 320.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(325, "田辺1-5[(null) - 田辺1-6E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.171515, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(845, static l => new KTCircuitHome(l), "田辺1-5-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(845, Y)])], static l => [], [new(0, -128), new(320, -128)], l),
                new(846, "田辺1-5-1", 51, 320, 77.264674, 379.171515, 77.264674, true, [], static l => [new("田辺1-5出", T_3, FW, [new(33599.888281, 81.864674, 22095.087068, 0, -2.904422, 0), new(33599.888281, 81.654674, 22095.087068, 0, -2.904422, 0), new(33599.888281, 81.439674, 22095.087068, 0, -2.904422, 0)], l)], [new(320, -128), new(379, -85)], l),
            ],
            l),
        new(326, "田辺1-5[田辺1-6E - 田辺1-8E]", 379.171515, 400.837265, false, -1, -1,
            static l =>
            [
                new(0, 77.264674, 21.66575, 77.264674, 35, l),
            ],
            static l =>
            [
                new(847, "田辺1-5-1", 51, 0, 77.264674, 21.66575, 77.264674, true, [], static l => [], [new(379, -85), new(401, -74)], l),
            ],
            l),
        new(327, "田辺1-5[田辺1-8E - 田辺1-5E]", 400.837265, 510.837265, false, -1, -1,
            static l =>
            [
                new(0, 77.264674, 110, 77.264674, 35, l),
            ],
            static l =>
            [
                new(848, "田辺1-5-1", 51, 0, 77.264674, 110, 77.264674, true, [], static l => [], [new(401, -74), new(510, -146)], l),
            ],
            l),
    ];
}
