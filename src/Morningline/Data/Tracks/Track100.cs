/*
 * Describes a level track of 596.00388 divided into three consecutive routes, with circuits that
 * pick a KTCircuitHome or the plain form. Track101 branches off at the first route boundary,
 * 334.024644, so that distance and the geometry before it are shared between the two classes. Row
 * passes Profile, Plan and Routes on uncalled; Plan counts from the start of the track, the ranges
 * inside a route from the start of the route.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検04号.</summary>
static class Track100
{
    public static LTrack Row(LLTrack l) => new("西検04号", 596.00388, new(32025.872548, 71.02281, 12475.746731, 0, 3.138904, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 596.00388, 0, l),
    ];

    /// <summary>
    /// Headings are left to grow past π: 3.548972 is the same direction as the -2.734214 used by
    /// Track101. The first two curves add 15.021345 / 105.328 = 0.142615 and 48.141459 / 180 =
    /// 0.267453. The track ends inside the -800 curve, with no closing piece for the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(32025.872548, 71.02281, 12475.746731, 0, 3.138904, 0), 105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 58.681396, 58.681396, new(32024.843478, 71.02281, 12460.773434, 0, 3.281519, 0), l),
        new(Curve, 58.681396, 58.681396, 106.822855, 106.822855, new(32018.754193, 71.02281, 12417.540105, 0, 3.281519, 0), 180, 0, l),
        new(Straight, 106.822855, 106.822855, 532.468154, 532.468154, new(32005.782698, 71.02281, 12371.328004, 0, 3.548972, 0), l),
        new(Curve, 532.468154, 532.468154, 596.00388, 596.00388, new(31837.140201, 71.02281, 11980.516504, 0, 3.548972, 0), -800, 0, l),
    ];

    /// <summary>
    /// Circuits 930, 931 and 932 share the name 西検21L1 and form one stretch across all three
    /// routes: 10 + 46.493285 + 11.506715 = 68. Signals stand about 0.3 outside the circuit that
    /// lists them, so moving a circuit boundary means recalculating their poses. In each signal the
    /// middle pose is 0.2 higher than the outer two. The signal in 929 lies 100.12 below the track
    /// height, so its height does not follow the offsets of the others.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(379, "西検04号[西検04号S - 西検04号順渡S]", 0, 334.024644, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 334.024644, 71.02281, 35, l),
            ],
            static l =>
            [
                new(928, "西検04L1", -1, 0, 71.02281, 68.741192, 71.02281, true, [], static l => [new("西検04S1出", SH_Y, RV, [new(32014.925667, 72.90281, 12407.742582, 0, 0.196369, 0), new(32015.102207, 73.10281, 12407.707462, 0, 0.196369, 0), new(32015.18067, 72.90281, 12407.691854, 0, 0.196369, 0)], l)], l),
                new LCircuit<Mode>(929, static l => new KTCircuitHome(l), "西検04S1", -1, 68.741192, 71.02281, 324.024644, 71.02281, true, [new(RV, ORS2D), new(FW, ORS2D)], [], static l => [new("西検04S1出", SH_Y, RV, [new(31917.650935, -29.09719, 12172.467796, 0, 0.407379, 0), new(31917.816204, -28.89719, 12172.396479, 0, 0.407379, 0), new(31917.889657, -29.09719, 12172.364783, 0, 0.407379, 0)], l)], l),
                new(930, "西検21L1", -1, 324.024644, 71.02281, 334.024644, 71.02281, true, [], static l => [new("西検21S1入", SH_Y, FW, [new(31918.037148, 71.40281, 12172.958974, 0, -2.734214, 0), new(31917.871879, 71.60281, 12173.03029, 0, -2.734214, 0), new(31917.798426, 71.40281, 12173.061987, 0, -2.734214, 0)], l)], l),
            ],
            l),
        new(380, "西検04号[西検04号順渡S - 西検03号順渡E]", 334.024644, 380.517929, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 46.493285, 71.02281, 35, l),
            ],
            static l =>
            [
                new(931, "西検21L1", -1, 0, 71.02281, 46.493285, 71.02281, true, [], static l => [], l),
            ],
            l),
        new(381, "西検04号[西検03号順渡E - (null)]", 380.517929, 596.00388, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 215.485951, 71.02281, 35, l),
            ],
            static l =>
            [
                new(932, "西検21L1", -1, 0, 71.02281, 11.506715, 71.02281, true, [], static l => [new("西検21S1出", SH_Y, RV, [new(31894.473508, 71.40281, 12108.408317, 0, 0.407379, 0), new(31894.638777, 71.60281, 12108.337, 0, 0.407379, 0), new(31894.71223, 71.40281, 12108.305304, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(933, static l => new KTCircuitHome(l), "西検21S1", -1, 11.506715, 71.02281, 215.485951, 71.02281, true, [new(FW, ORS2D)], [], static l => [], l),
            ],
            l),
    ];
}
