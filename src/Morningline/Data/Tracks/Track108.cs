/*
 * Describes a level track that is straight for 363.199998 and then curves into Track107, which it
 * meets 379.171515 along that track. Row supplies the start pose and the delegates that build the
 * profile, the plan and one route. The two lengths differ slightly, 379.021775 here, so a distance
 * on one track cannot be reused on the other.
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

/// <summary>The track 田辺2-3.</summary>
static class Track108
{
    public static LTrack Row(LLTrack l) => new("田辺2-3", 379.021775, new(33651.585307, 77.264674, 22411.498081, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 379.021775, 0, l),
    ];

    /// <summary>
    /// The zero-length last entry gives the pose at the junction; its heading -2.987563 matches the
    /// slanted straight of Track107 there.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(33651.585307, 77.264674, 22411.498081, 0, -2.904422, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(33566.250298, 77.264674, 22058.465257, 0, -2.904422, 0), -190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(33563.176143, 77.264674, 22042.949651, 0, -2.987563, 0), l),
    ];

    /// <summary>
    /// The three poses of the T_3 signal share one spot about 0.3 before the boundary at 320 and
    /// differ only in height: 4.6, 4.39 and 4.175 above the track. The signal is listed with
    /// circuit 951, which begins just after it.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(393, "田辺2-3[(null) - 田辺2-3E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.021775, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(950, static l => new KTCircuitHome(l), "田辺2-3-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(950, Y)])], static l => [], [new(0, 92), new(320, 92)], l),
                new(951, "田辺2-3-1", 51, 320, 77.264674, 379.021775, 77.264674, true, [], static l => [new("田辺2-3出", T_3, FW, [new(33578.504201, 81.864674, 22100.256023, 0, -2.904422, 0), new(33578.504201, 81.654674, 22100.256023, 0, -2.904422, 0), new(33578.504201, 81.439674, 22100.256023, 0, -2.904422, 0)], l)], [new(320, 92), new(379, 85)], l),
            ],
            l),
    ];
}
