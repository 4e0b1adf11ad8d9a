/*
 * Lays out a level depot track with four routes, the last two cut into circuits that take drive
 * modes. Row passes Profile, Plan and Routes to LTrack as delegates. Track024 branches off where
 * the first route ends, and the depot stations place a stop mark on route 196 by its distance, so
 * a change to the plan or to a route border reaches those files too.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検10号.</summary>
static class Track023
{
    public static LTrack Row(LLTrack l) => new("西検10号", 623.350508, new(32017.179529, 71.02281, 12503.295591, 0, -3.019443, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 623.350508, 0, l),
    ];

    /// <summary>
    /// Both curves turn by the same angle although their radii differ: 16.447495 / 115.328 and
    /// 25.670688 / 180 are both 0.142615, which takes -3.019443 to -2.876828 and then to -2.734214.
    /// Track024 starts on the straight between them, 24.636443 - 16.447495 = 8.188948 along it,
    /// with the heading of that straight.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 16.447495, 16.447495, new(32017.179529, 71.02281, 12503.295591, 0, -3.019443, 0), 115.328, 0, l),
        new(Straight, 16.447495, 16.447495, 75.588454, 75.588454, new(32014.02014, 71.02281, 12487.16859, 0, -2.876828, 0), l),
        new(Curve, 75.588454, 75.588454, 101.259142, 101.259142, new(31998.544033, 71.02281, 12430.088443, 0, -2.876828, 0), 180, 0, l),
        new(Straight, 101.259142, 101.259142, 623.350508, 623.350508, new(31990.085499, 71.02281, 12405.874372, 0, -2.734214, 0), l),
    ];

    /// <summary>
    /// Each route counts its circuits from 0 and the last circuit has to end at the route's length:
    /// 427.960809 - 52.779301 = 375.181508 for route 195. Circuits 575 to 577 share one name across
    /// the route borders, as do 580 and 581. A signal belongs to the circuit that it leads into: an
    /// FW signal stands about 0.3 before that circuit's start, an RV signal about 0.3 beyond its
    /// end. So at 198.960809 the RV signal is in circuit 578 and the FW one in 579. Circuit 578 has
    /// a mode for both directions, the other LCircuit&lt;Mode&gt; rows for FW alone.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(193, "西検10号[西検10号S - 西検12号S]", 0, 24.636443, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 24.636443, 71.02281, 35, l),
            ],
            static l =>
            [
                new(575, "西検10L1", -1, 0, 71.02281, 24.636443, 71.02281, true, [], static l => [], l),
            ],
            l),
        new(194, "西検10号[西検12号S - 西検11号S]", 24.636443, 52.779301, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 28.142858, 71.02281, 35, l),
            ],
            static l =>
            [
                new(576, "西検10L1", -1, 0, 71.02281, 28.142858, 71.02281, true, [], static l => [], l),
            ],
            l),
        new(195, "西検10号[西検11号S - 西検10号逆渡S]", 52.779301, 427.960809, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 375.181508, 71.02281, 35, l),
            ],
            static l =>
            [
                new(577, "西検10L1", -1, 0, 71.02281, 51.181508, 71.02281, true, [], static l => [new("西検10S1出", SH_Y, RV, [new(31986.939671, 72.90281, 12403.960258, 0, 0.407379, 0), new(31987.104941, 73.10281, 12403.888941, 0, 0.407379, 0), new(31987.178394, 72.90281, 12403.857245, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(578, static l => new KTCircuitHome(l), "西検10S1", -1, 51.181508, 71.02281, 146.181508, 71.02281, true, [new(RV, ORS2D), new(FW, ORS2D)], [], static l => [new("西検10S2出", SH_Y, RV, [new(31949.300262, 71.40281, 12316.734832, 0, 0.407379, 0), new(31949.465531, 71.60281, 12316.663516, 0, 0.407379, 0), new(31949.538984, 71.40281, 12316.631819, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(579, static l => new KTCircuitHome(l), "西検10S2", -1, 146.181508, 71.02281, 371.181508, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検10S2入", SH_Y, FW, [new(31949.686475, -29.09719, 12317.22601, 0, -2.734214, 0), new(31949.521206, -28.89719, 12317.297327, 0, -2.734214, 0), new(31949.447753, -29.09719, 12317.329023, 0, -2.734214, 0)], l)], l),
                new(580, "西検10L2", -1, 371.181508, 71.02281, 375.181508, 71.02281, true, [], static l => [new("西検10S3入", SH_Y, FW, [new(31860.540505, 71.40281, 12110.639476, 0, -2.734214, 0), new(31860.375236, 71.60281, 12110.710793, 0, -2.734214, 0), new(31860.301783, 71.40281, 12110.742489, 0, -2.734214, 0)], l)], l),
            ],
            l),
        new(196, "西検10号[西検10号逆渡S - (null)]", 427.960809, 623.350508, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 195.389699, 71.02281, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(581, static l => new KTCircuitHome(l), "西検10L2", -1, 0, 71.02281, 61.998585, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検10S3出", SH_Y, RV, [new(31834.0056, 71.40281, 12049.551418, 0, 0.407379, 0), new(31834.170869, 71.60281, 12049.480101, 0, 0.407379, 0), new(31834.244322, 71.40281, 12049.448405, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(582, static l => new KTCircuitHome(l), "西検10S3", -1, 61.998585, 71.02281, 195.389699, 71.02281, true, [new(FW, ORS2D)], [], static l => [], l),
            ],
            l),
    ];
}
