/*
 * Describes the level track that runs beside 田辺1-4 and curves into it at its end. Its last Plan
 * pose lies on that track's second straight, with the same heading, so the geometry of the two
 * must be changed together.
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

/// <summary>The track 田辺1-3.</summary>
static class Track041
{
    public static LTrack Row(LLTrack l) => new("田辺1-3", 379.021775, new(33679.967902, 77.264674, 22404.637447, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 379.021775, 0, l),
    ];

    /// <summary>
    /// The only curve, 15.821777 / -190.3, turns -2.904422 to -2.987563, and the zero-length row
    /// records the resulting end pose at the join.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(33679.967902, 77.264674, 22404.637447, 0, -2.904422, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(33594.632818, 77.264674, 22051.604641, 0, -2.904422, 0), -190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(33591.558659, 77.264674, 22036.089036, 0, -2.987563, 0), l),
    ];

    /// <summary>
    /// The circuit joint at 320 comes 43.199998 before the curve, so the FW signal there keeps the
    /// straight's heading. The last point, (379, -207), is the one 田辺1-4 uses at its cut, so both
    /// drawings of the join must agree. The inner 706 repeats the circuit's own number.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(256, "田辺1-3[(null) - 田辺1-3E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.021775, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(706, static l => new KTCircuitHome(l), "田辺1-3-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(706, Y)])], static l => [], [new(0, -200), new(320, -200)], l),
                new(707, "田辺1-3-1", 51, 320, 77.264674, 379.021775, 77.264674, true, [], static l => [new("田辺1-3出", T_3, FW, [new(33606.886729, 81.864674, 22093.395405, 0, -2.904422, 0), new(33606.886729, 81.654674, 22093.395405, 0, -2.904422, 0), new(33606.886729, 81.439674, 22093.395405, 0, -2.904422, 0)], l)], [new(320, -200), new(379, -207)], l),
            ],
            l),
    ];
}
