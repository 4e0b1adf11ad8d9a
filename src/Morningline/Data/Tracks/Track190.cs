/*
 * Builds the level track 西検03号, split at 287.431548 into routes 523 and 524. The split is the
 * point where the track 西検03号順渡 begins, with the same position and heading. Profile and Plan
 * measure from the start of the track, while circuits measure from the start of their route, so
 * moving the split changes lengths and circuit ranges in both routes. Signals are given in world
 * coordinates and have to be moved separately.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検03号.</summary>
static class Track190
{
    public static LTrack Row(LLTrack l) => new("西検03号", 576.156455, new(32025.935292, 71.02281, 12452.40773, 0, 3.138904, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 576.156455, 0, l),
    ];

    /// <summary>
    /// Headings follow from length over radius: 48.141459 / 180 = 0.267453 takes 3.281519 to
    /// 3.548972. The pair at -300 and 300, each 18 long, turns by 0.06 and back, which shifts the
    /// track sideways but leaves its final heading unchanged.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(32025.935292, 71.02281, 12452.40773, 0, 3.138904, 0), 105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 53.366405, 53.366405, new(32024.906222, 71.02281, 12437.434433, 0, 3.281519, 0), l),
        new(Curve, 53.366405, 53.366405, 101.507864, 101.507864, new(32019.558221, 71.02281, 12399.464148, 0, 3.281519, 0), 180, 0, l),
        new(Straight, 101.507864, 101.507864, 326.58435, 326.58435, new(32006.586726, 71.02281, 12353.252047, 0, 3.548972, 0), l),
        new(Curve, 326.58435, 326.58435, 344.58435, 344.58435, new(31917.410455, 71.02281, 12146.595285, 0, 3.548972, 0), -300, 0, l),
        new(Straight, 344.58435, 344.58435, 352.58435, 352.58435, new(31910.778715, 71.02281, 12129.86439, 0, 3.488972, 0), l),
        new(Curve, 352.58435, 352.58435, 370.58435, 370.58435, new(31908.055237, 71.02281, 12122.342245, 0, 3.488972, 0), 300, 0, l),
        new(Straight, 370.58435, 370.58435, 576.156455, 576.156455, new(31901.423497, 71.02281, 12105.61135, 0, 3.548972, 0), l),
    ];

    /// <summary>
    /// Route 524 spans 576.156455 - 287.431548 = 288.724907 and counts from 0 again. 西検03L2 names
    /// two circuits, 1155 at the end of the first route and 1156 at the start of the second, so
    /// only the ids tell them apart. The far end of 1156 is at 287.431548 + 65.024964 = 352.456512
    /// on the track, still on the short straight before 352.58435, so its RV signal has that
    /// heading less π: 3.488972 - 3.141593 = 0.347379. The FW heading -2.734214 is 3.548972 less a
    /// full turn.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(523, "西検03号[西検03号S - 西検03号順渡S]", 0, 287.431548, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 287.431548, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1153, "西検03L1", -1, 0, 71.02281, 51.804121, 71.02281, true, [], static l => [new("西検03S1出", SH_Y, RV, [new(32017.624828, 72.90281, 12401.009306, 0, 0.139927, 0), new(32017.803069, 73.10281, 12400.984201, 0, 0.139927, 0), new(32017.882287, 72.90281, 12400.973044, 0, 0.139927, 0)], l)], l),
                new LCircuit<Mode>(1154, static l => new KTCircuitHome(l), "西検03S1", -1, 51.804121, 71.02281, 284.431548, 71.02281, true, [new(RV, ORS2D), new(FW, ORS2D)], [], static l => [], l),
                new(1155, "西検03L2", -1, 284.431548, 71.02281, 287.431548, 71.02281, true, [], static l => [new("西検03S2入", SH_Y, FW, [new(31932.422271, 71.40281, 12186.355794, 0, -2.734214, 0), new(31932.257002, 71.60281, 12186.427111, 0, -2.734214, 0), new(31932.183549, 71.40281, 12186.458808, 0, -2.734214, 0)], l)], l),
            ],
            l),
        new(524, "西検03号[西検03号順渡S - (null)]", 287.431548, 576.156455, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 288.724907, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1156, "西検03L2", -1, 0, 71.02281, 65.024964, 71.02281, true, [], static l => [new("西検03S2出", SH_Y, RV, [new(31905.993009, 71.40281, 12122.903153, 0, 0.347379, 0), new(31906.162257, 71.60281, 12122.841875, 0, 0.347379, 0), new(31906.237479, 71.40281, 12122.81464, 0, 0.347379, 0)], l)], l),
                new LCircuit<Mode>(1157, static l => new KTCircuitHome(l), "西検03S2", -1, 65.024964, 71.02281, 288.724907, 71.02281, true, [new(FW, ORS2D)], [], static l => [], l),
            ],
            l),
    ];
}
