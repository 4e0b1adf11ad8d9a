/*
 * Lays out a level depot track that leaves the track of Track023 on a curve and then runs straight
 * to its end, parallel to that one. Row passes the three tables to LTrack as delegates. The first
 * two routes are short stretches between junctions, and the third holds the signals and the
 * circuits with drive modes. The depot stations place stop marks on that third route, 199, by the
 * distance from its start.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検12号.</summary>
static class Track024
{
    public static LTrack Row(LLTrack l) => new("西検12号", 580.597612, new(32011.877242, 71.02281, 12479.264993, 0, -2.876828, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 580.597612, 0, l),
    ];

    /// <summary>
    /// The start is the point 24.636443 along Track023. The curve turns the heading by 15.021345 /
    /// 105.328 = 0.142615, to -2.734214, the same as on the last straight of that track.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(32011.877242, 71.02281, 12479.264993, 0, -2.876828, 0), 105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 580.597612, 580.597612, new(32006.927684, 71.02281, 12465.095995, 0, -2.734214, 0), l),
    ];

    /// <summary>
    /// Route 199 starts at 64, so its circuit border at 154.771024 lies at 218.771024 along the
    /// track. Two signals stand around it: the RV one at about 219.07, in circuit 586, which a
    /// train coming back enters there, and the FW one at about 218.47, in circuit 587. The border
    /// at 354.770938 has such a pair too, so moving a border means moving both signals. Circuits
    /// 583 to 585 share a name, as one stretch runs over the first two route borders up to
    /// 111.771024. Circuit ids run on from those in Track023.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(197, "西検12号[西検12号S - 西検16号S]", 0, 35.733662, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 35.733662, 71.02281, 35, l),
            ],
            static l =>
            [
                new(583, "西検12-1", -1, 0, 71.02281, 35.733662, 71.02281, true, [], static l => [], l),
            ],
            l),
        new(198, "西検12号[西検16号S - 西検13号S]", 35.733662, 64, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 28.266338, 71.02281, 35, l),
            ],
            static l =>
            [
                new(584, "西検12-1", -1, 0, 71.02281, 28.266338, 71.02281, true, [], static l => [], l),
            ],
            l),
        new(199, "西検12号[西検13号S - (null)]", 64, 580.597612, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 516.597612, 71.02281, 35, l),
            ],
            static l =>
            [
                new(585, "西検12-1", -1, 0, 71.02281, 47.771024, 71.02281, true, [], static l => [new("西検12-1出", SH_Y, RV, [new(31966.519716, 72.90281, 12376.830732, 0, 0.407379, 0), new(31966.684985, 73.10281, 12376.759415, 0, 0.407379, 0), new(31966.758438, 72.90281, 12376.727719, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(586, static l => new KTCircuitHome(l), "西検12-2", -1, 47.771024, 71.02281, 154.771024, 71.02281, true, [new(RV, ORS2D), new(FW, ORS2D)], [], static l => [new("西検12-2出", SH_Y, RV, [new(31924.125856, -29.09719, 12278.587357, 0, 0.407379, 0), new(31924.291125, -28.89719, 12278.51604, 0, 0.407379, 0), new(31924.364578, -29.09719, 12278.484344, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(587, static l => new KTCircuitHome(l), "西検12-3", -1, 154.771024, 71.02281, 354.770938, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検12-3入", SH_Y, FW, [new(31924.512069, -29.09719, 12279.078535, 0, -2.734214, 0), new(31924.3468, -28.89719, 12279.149851, 0, -2.734214, 0), new(31924.273347, -29.09719, 12279.181548, 0, -2.734214, 0)], l), new("西検12-3出", SH_Y, RV, [new(31844.884997, -29.09719, 12094.954881, 0, 0.407379, 0), new(31845.050266, -28.89719, 12094.883564, 0, 0.407379, 0), new(31845.123719, -29.09719, 12094.851868, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(588, static l => new KTCircuitHome(l), "西検12-4", -1, 354.770938, 71.02281, 516.597612, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検12-4入", SH_Y, FW, [new(31845.27121, -29.09719, 12095.446058, 0, -2.734214, 0), new(31845.105941, -28.89719, 12095.517375, 0, -2.734214, 0), new(31845.032488, -29.09719, 12095.549072, 0, -2.734214, 0)], l)], l),
            ],
            l),
    ];
}
