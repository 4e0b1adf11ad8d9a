/*
 * Describes a level track of 400.837265 that runs straight for 320 and then shifts sideways
 * through two opposite curves. Row hands out the start pose and the delegates for the profile,
 * plan and routes. The two routes meet at 379.171515, the point where Track108 ends, so that
 * distance and the end of Track108 have to stay in step.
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

/// <summary>The track 田辺2-4.</summary>
static class Track107
{
    public static LTrack Row(LLTrack l) => new("田辺2-4", 400.837265, new(33648.086083, 77.264674, 22412.343913, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 400.837265, 0, l),
    ];

    /// <summary>
    /// The curves of -190.3 and 190.3 have equal length and cancel out: the heading goes from
    /// -2.904422 to -2.987563 and back, leaving the track about 5.4 to the side. The zero-length
    /// last entry holds the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(33648.086083, 77.264674, 22412.343913, 0, -2.904422, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(33572.901053, 77.264674, 22101.301776, 0, -2.904422, 0), -190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(33569.826898, 77.264674, 22085.78617, 0, -2.987563, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(33562.279556, 77.264674, 22037.174866, 0, -2.987563, 0), 190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 400.837265, 400.837265, new(33559.205401, 77.264674, 22021.65926, 0, -2.904422, 0), l),
    ];

    /// <summary>
    /// Circuit 947 repeats its own id in the nested entry with Y, so both must change together. The
    /// first number of the trailing pairs is the distance from the start of the track, rounded,
    /// even in the second route, whose own distances restart at 0: 379.171515 gives 379 and
    /// 400.837265 gives 401.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(391, "田辺2-4[(null) - 田辺2-3E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.171515, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(947, static l => new KTCircuitHome(l), "田辺2-4-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(947, Y)])], static l => [], [new(0, 128), new(320, 128)], l),
                new(948, "田辺2-4-1", 51, 320, 77.264674, 379.171515, 77.264674, true, [], static l => [new("田辺2-4出", T_3, FW, [new(33575.004977, 81.864674, 22101.101855, 0, -2.904422, 0), new(33575.004977, 81.654674, 22101.101855, 0, -2.904422, 0), new(33575.004977, 81.439674, 22101.101855, 0, -2.904422, 0)], l)], [new(320, 128), new(379, 85)], l),
            ],
            l),
        new(392, "田辺2-4[田辺2-3E - 田辺2-4E]", 379.171515, 400.837265, false, -1, -1,
            static l =>
            [
                new(0, 77.264674, 21.66575, 77.264674, 35, l),
            ],
            static l =>
            [
                new(949, "田辺2-4-1", 51, 0, 77.264674, 21.66575, 77.264674, true, [], static l => [], [new(379, 85), new(401, 74)], l),
            ],
            l),
    ];
}
