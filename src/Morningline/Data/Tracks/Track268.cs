/*
 * Builds the data for a level track of 444.568133 that curves twice in the same direction and then
 * runs straight. Its one route is cut into four circuits: a plain first one and three of
 * LCircuit<Mode>, each with a factory that makes a KTCircuitHome when called. The boundaries at
 * 51.727488, 183.959999 and 293.959999 are written as one circuit's end and the next one's start,
 * so both must move together.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検17号.</summary>
static class Track268
{
    public static LTrack Row(LLTrack l) => new("西検17号", 444.568133, new(31970.879781, 71.02281, 12403.595605, 0, -2.448984, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 444.568133, 0, l),
    ];

    /// <summary>
    /// Both radii are negative, and 15.021345 / 105.328 and 25.670688 / 180 give the same angle,
    /// 0.142615, so the heading falls from -2.448984 to -2.591599 and then to -2.734214.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(31970.879781, 71.02281, 12403.595605, 0, -2.448984, 0), -105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 66.067097, 66.067097, new(31962.143355, 71.02281, 12391.391774, 0, -2.591599, 0), l),
        new(Curve, 66.067097, 66.067097, 91.737785, 91.737785, new(31935.462651, 71.02281, 12347.87386, 0, -2.591599, 0), -180, 0, l),
        new(Straight, 91.737785, 91.737785, 444.568133, 444.568133, new(31923.648397, 71.02281, 12325.107845, 0, -2.734214, 0), l),
    ];

    /// <summary>
    /// Signals are grouped by the circuit they lead into, not by position. Two stand near 183.96:
    /// the RV one, about 0.3 past it, belongs to 1319, which ends there, and the FW one, about 0.3
    /// before it, belongs to 1320, which starts there. Circuit 1319 has ORS2D entries for RV and
    /// FW, while 1320 and 1321 have one for FW only.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(629, "西検17号[西検17号S - (null)]", 0, 444.568133, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 444.568133, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1318, "西検17-1", -1, 0, 71.02281, 51.727488, 71.02281, true, [], static l => [new("西検17-1出", SH_Y, RV, [new(31940.98423, 72.90281, 12360.955039, 0, 0.549994, 0), new(31941.137685, 73.10281, 12360.860956, 0, 0.549994, 0), new(31941.205888, 72.90281, 12360.819141, 0, 0.549994, 0)], l)], l),
                new LCircuit<Mode>(1319, static l => new KTCircuitHome(l), "西検17-2", -1, 51.727488, 71.02281, 183.959999, 71.02281, true, [new(RV, ORS2D), new(FW, ORS2D)], [], static l => [new("西検17-2出", SH_Y, RV, [new(31885.034219, -29.09719, 12240.999507, 0, 0.407379, 0), new(31885.199488, -28.89719, 12240.92819, 0, 0.407379, 0), new(31885.272941, -29.09719, 12240.896494, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(1320, static l => new KTCircuitHome(l), "西検17-3", -1, 183.959999, 71.02281, 293.959999, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検17-3入", SH_Y, FW, [new(31885.420433, -29.09719, 12241.490684, 0, -2.734214, 0), new(31885.255163, -28.89719, 12241.562001, 0, -2.734214, 0), new(31885.18171, -29.09719, 12241.593697, 0, -2.734214, 0)], l), new("西検17-3出", SH_Y, RV, [new(31841.451746, -29.09719, 12140.001645, 0, 0.407379, 0), new(31841.617016, -28.89719, 12139.930328, 0, 0.407379, 0), new(31841.690469, -29.09719, 12139.898632, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(1321, static l => new KTCircuitHome(l), "西検17-4", -1, 293.959999, 71.02281, 444.568133, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検17-4入", SH_Y, FW, [new(31841.83796, -29.09719, 12140.492823, 0, -2.734214, 0), new(31841.672691, -28.89719, 12140.564139, 0, -2.734214, 0), new(31841.599238, -29.09719, 12140.595836, 0, -2.734214, 0)], l)], l),
            ],
            l),
    ];
}
