/*
 * Describes a level track of 400.837265 with an S-bend at its far end, divided into two routes at
 * 379.171515. Track097 ends at that very point, so the geometry of the two classes must be changed
 * together. Row passes Profile, Plan and Routes on uncalled; ranges inside each route count from
 * that route's own start.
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

/// <summary>The track 田辺1-8.</summary>
static class Track096
{
    public static LTrack Row(LLTrack l) => new("田辺1-8", 400.837265, new(33662.471782, 77.264674, 22408.866605, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 400.837265, 0, l),
    ];

    /// <summary>
    /// The opposite curves each turn by 0.083141, so the heading goes from -2.904422 to -2.987563
    /// and back. Between them, at 379.171515, the pose equals the end pose of Track097.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(33662.471782, 77.264674, 22408.866605, 0, -2.904422, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(33587.286752, 77.264674, 22097.824468, 0, -2.904422, 0), -190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(33584.212597, 77.264674, 22082.308862, 0, -2.987563, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(33576.665255, 77.264674, 22033.697558, 0, -2.987563, 0), 190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 400.837265, 400.837265, new(33573.5911, 77.264674, 22018.181952, 0, -2.904422, 0), l),
    ];

    /// <summary>
    /// The second route is 400.837265 - 379.171515 = 21.66575 long, which is where circuit 921
    /// ends. Circuits 920 and 921 carry the same name across the boundary under separate ids. Their
    /// closing point pairs keep counting along the track, from 379 to 401, although the range of
    /// 921 restarts at 0.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(373, "田辺1-8[(null) - 田辺1-7E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.171515, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(919, static l => new KTCircuitHome(l), "田辺1-8-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(919, Y)])], static l => [], [new(0, -20), new(320, -20)], l),
                new(920, "田辺1-8-1", 51, 320, 77.264674, 379.171515, 77.264674, true, [], static l => [new("田辺1-8出", T_3, FW, [new(33589.390676, 81.864674, 22097.624547, 0, -2.904422, 0), new(33589.390676, 81.654674, 22097.624547, 0, -2.904422, 0), new(33589.390676, 81.439674, 22097.624547, 0, -2.904422, 0)], l)], [new(320, -20), new(379, -63)], l),
            ],
            l),
        new(374, "田辺1-8[田辺1-7E - 田辺1-8E]", 379.171515, 400.837265, false, -1, -1,
            static l =>
            [
                new(0, 77.264674, 21.66575, 77.264674, 35, l),
            ],
            static l =>
            [
                new(921, "田辺1-8-1", 51, 0, 77.264674, 21.66575, 77.264674, true, [], static l => [], [new(379, -63), new(401, -74)], l),
            ],
            l),
    ];
}
