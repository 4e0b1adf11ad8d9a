/*
 * Builds the fixed data of one level track, 379.021775 long: start pose, height profile, plan
 * geometry and a single route with two circuits. Row hands Profile, Plan and Routes over as method
 * groups and calls none of them itself, so the receiver decides when the lists are built. No state
 * is kept here, and the total length recurs in all four methods, so they must change together.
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

/// <summary>The track 田辺2-2.</summary>
static class Track086
{
    public static LTrack Row(LLTrack l) => new("田辺2-2", 379.021775, new(33655.084531, 77.264674, 22410.652249, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 379.021775, 0, l),
    ];

    /// <summary>
    /// Heading grows by arc length over signed radius: 15.821777 / 190.3 = 0.083141 takes -2.904422
    /// to -2.821281. The closing zero-length Straight adds no track and only records the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(33655.084531, 77.264674, 22410.652249, 0, -2.904422, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(33569.749522, 77.264674, 22057.619425, 0, -2.904422, 0), 190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(33565.397485, 77.264674, 22042.412708, 0, -2.821281, 0), l),
    ];

    /// <summary>
    /// The circuits meet at 320 with no gap, and the signal listed in 892 stands about 0.3 before
    /// that boundary. Each static lambda has its own l and cannot capture the method's.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(356, "田辺2-2[(null) - 田辺2-2E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.021775, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(891, static l => new KTCircuitHome(l), "田辺2-2-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(891, Y)])], static l => [], [new(0, 56), new(320, 56)], l),
                new(892, "田辺2-2-1", 51, 320, 77.264674, 379.021775, 77.264674, true, [], static l => [new("田辺2-2出", T_3, FW, [new(33582.003425, 81.864674, 22099.410191, 0, -2.904422, 0), new(33582.003425, 81.654674, 22099.410191, 0, -2.904422, 0), new(33582.003425, 81.439674, 22099.410191, 0, -2.904422, 0)], l)], [new(320, 56), new(379, 63)], l),
            ],
            l),
    ];
}
