/*
 * Describes a level track that runs straight for 320, then shifts sideways through two opposite
 * curves near its end. 田辺1-3 joins it on the short straight between them, and Routes cuts the
 * track at that point. Row, Plan and Routes repeat the total 400.837265, which must stay equal in
 * all three.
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

/// <summary>The track 田辺1-4.</summary>
static class Track040
{
    public static LTrack Row(LLTrack l) => new("田辺1-4", 400.837265, new(33676.468678, 77.264674, 22405.483279, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 400.837265, 0, l),
    ];

    /// <summary>
    /// The curves turn by -0.083141 and back, so the track ends on its starting heading of
    /// -2.904422. The last row has zero length and only fixes the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(33676.468678, 77.264674, 22405.483279, 0, -2.904422, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(33601.283581, 77.264674, 22094.441158, 0, -2.904422, 0), -190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(33598.209423, 77.264674, 22078.925552, 0, -2.987563, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(33590.662071, 77.264674, 22030.31425, 0, -2.987563, 0), 190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 400.837265, 400.837265, new(33587.587912, 77.264674, 22014.798645, 0, -2.904422, 0), l),
    ];

    /// <summary>
    /// The join lies at 379.171515, 43.349738 into the second straight, which leaves 21.66575 for
    /// the last route. Circuit 703 names its own number in its RV entry. The T_3 signal faces along
    /// the track and stands about 0.3 before the joint at 320. The point pairs chain from circuit
    /// to circuit, (320, -164) and then (379, -207), so an edit to one end needs the same edit in
    /// its neighbour.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(254, "田辺1-4[(null) - 田辺1-3E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.171515, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(703, static l => new KTCircuitHome(l), "田辺1-4-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(703, Y)])], static l => [], [new(0, -164), new(320, -164)], l),
                new(704, "田辺1-4-1", 51, 320, 77.264674, 379.171515, 77.264674, true, [], static l => [new("田辺1-4出", T_3, FW, [new(33603.387505, 81.864674, 22094.241237, 0, -2.904422, 0), new(33603.387505, 81.654674, 22094.241237, 0, -2.904422, 0), new(33603.387505, 81.439674, 22094.241237, 0, -2.904422, 0)], l)], [new(320, -164), new(379, -207)], l),
            ],
            l),
        new(255, "田辺1-4[田辺1-3E - 田辺1-4E]", 379.171515, 400.837265, false, -1, -1,
            static l =>
            [
                new(0, 77.264674, 21.66575, 77.264674, 35, l),
            ],
            static l =>
            [
                new(705, "田辺1-4-1", 51, 0, 77.264674, 21.66575, 77.264674, true, [], static l => [], [new(379, -207), new(401, -218)], l),
            ],
            l),
    ];
}
