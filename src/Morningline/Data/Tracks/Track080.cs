/*
 * Describes a level track that is straight for 363.199998 and then curves to its end, where it
 * meets the track 田辺1-5 at that track's distance 379.171515. Row passes on the tables, and Routes
 * splits the length into two circuits.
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

/// <summary>The track 田辺1-6.</summary>
static class Track080
{
    /// <summary>
    /// The length ends at the junction, so changing it would pull the end away from the other
    /// track.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("田辺1-6", 379.021775, new(33669.47023, 77.264674, 22407.174942, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// Level at 77.264674, the height of the track it joins.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 379.021775, 0, l),
    ];

    /// <summary>
    /// Its single curve is not reversed: the heading ends at -2.904422 + 0.083141 = -2.821281,
    /// which is the other track's heading at the junction.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(33669.47023, 77.264674, 22407.174942, 0, -2.904422, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(33584.135221, 77.264674, 22054.142118, 0, -2.904422, 0), 190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(33579.783184, 77.264674, 22038.935401, 0, -2.821281, 0), l),
    ];

    /// <summary>
    /// Circuit 874 refers to its own id in its RV entry. The FW signal belongs to circuit 875 and
    /// stands 0.3 before it starts at 320.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(345, "田辺1-6[(null) - 田辺1-6E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.021775, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(874, static l => new KTCircuitHome(l), "田辺1-6-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(874, Y)])], static l => [], [new(0, -92), new(320, -92)], l),
                new(875, "田辺1-6-1", 51, 320, 77.264674, 379.021775, 77.264674, true, [], static l => [new("田辺1-6出", T_3, FW, [new(33596.389124, 81.864674, 22095.932884, 0, -2.904422, 0), new(33596.389124, 81.654674, 22095.932884, 0, -2.904422, 0), new(33596.389124, 81.439674, 22095.932884, 0, -2.904422, 0)], l)], [new(320, -92), new(379, -85)], l),
            ],
            l),
    ];
}
