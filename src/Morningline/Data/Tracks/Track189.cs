/*
 * Builds the level track 西検14号, a short curve and a long straight, with one route divided into
 * four circuits. The circuits run end to end from 0 to 485.316594; the first is a plain one and
 * the other three are LCircuit<Mode> objects, each given a factory for a KTCircuitHome. Signals
 * hang on the circuits but are placed by world coordinates, so moving a boundary or the track here
 * does not move them.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検14号.</summary>
static class Track189
{
    public static LTrack Row(LLTrack l) => new("西検14号", 485.316594, new(31970.253383, 71.02281, 12397.599799, 0, -2.591599, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 485.316594, 0, l),
    ];

    /// <summary>
    /// The curve takes the heading to -2.591599 - 15.021345 / 105.328 = -2.734214, which is also
    /// the heading of the FW signals in Routes. With no grade, slope and level distances are equal.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(31970.253383, 71.02281, 12397.599799, 0, -2.591599, 0), -105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 485.316594, 485.316594, new(31963.340206, 71.02281, 12384.278139, 0, -2.734214, 0), l),
    ];

    /// <summary>
    /// RV signals stand near the far end of their circuit and FW signals near its start; 西検14-3 has
    /// one of each. An RV heading is that of the straight plus π: -2.734214 + 3.141593 = 0.407379.
    /// Each circuit begins where the one before it ends, at 52.297564, 153.297564 and 287.297564,
    /// so a boundary has to be changed in two circuits at once.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(522, "西検14号[西検14号S - (null)]", 0, 485.316594, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 485.316594, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1149, "西検14-1", -1, 0, 71.02281, 52.297564, 71.02281, true, [], static l => [new("西検14-1出", SH_Y, RV, [new(31946.495696, 72.90281, 12350.618747, 0, 0.407379, 0), new(31946.660965, 73.10281, 12350.547431, 0, 0.407379, 0), new(31946.734418, 72.90281, 12350.515734, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(1150, static l => new KTCircuitHome(l), "西検14-2", -1, 52.297564, 71.02281, 153.297564, 71.02281, true, [new(RV, ORS2D), new(FW, ORS2D)], [], static l => [new("西検14-2出", SH_Y, RV, [new(31906.479061, -29.09719, 12257.884347, 0, 0.407379, 0), new(31906.64433, -28.89719, 12257.813031, 0, 0.407379, 0), new(31906.717783, -29.09719, 12257.781334, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(1151, static l => new KTCircuitHome(l), "西検14-3", -1, 153.297564, 71.02281, 287.297564, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検14-3入", SH_Y, FW, [new(31906.865275, -29.09719, 12258.375525, 0, -2.734214, 0), new(31906.700005, -28.89719, 12258.446842, 0, -2.734214, 0), new(31906.626552, -29.09719, 12258.478538, 0, -2.734214, 0)], l), new("西検14-3出", SH_Y, RV, [new(31853.387684, -29.09719, 12134.850589, 0, 0.407379, 0), new(31853.552954, -28.89719, 12134.779272, 0, 0.407379, 0), new(31853.626407, -29.09719, 12134.747576, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(1152, static l => new KTCircuitHome(l), "西検14-4", -1, 287.297564, 71.02281, 485.316594, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検14-4入", SH_Y, FW, [new(31853.773898, -29.09719, 12135.341766, 0, -2.734214, 0), new(31853.608629, -28.89719, 12135.413083, 0, -2.734214, 0), new(31853.535176, -29.09719, 12135.444779, 0, -2.734214, 0)], l)], l),
            ],
            l),
    ];
}
