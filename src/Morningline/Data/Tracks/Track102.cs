/*
 * Describes a level track of 575.725115, one short curve and a long Straight, with a single route
 * cut into four adjoining circuits. Row passes Profile, Plan and Routes on uncalled. As the route
 * starts at 0, circuit ranges are also distances along the track.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検11号.</summary>
static class Track102
{
    public static LTrack Row(LLTrack l) => new("西検11号", 575.725115, new(32004.512771, 71.02281, 12452.102794, 0, -2.876828, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 575.725115, 0, l),
    ];

    /// <summary>
    /// The curve turns by 15.021345 / 105.328 = 0.142615, bringing -2.876828 to -2.734214. Later
    /// signal headings are this value or this value plus π, 0.407379.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(32004.512771, 71.02281, 12452.102794, 0, -2.876828, 0), 105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 575.725115, 575.725115, new(31999.563213, 71.02281, 12437.933796, 0, -2.734214, 0), l),
    ];

    /// <summary>
    /// Each circuit starts exactly where the one before it ends, at 50.91388, 186.91388 and
    /// 390.913794. Signals sit about 0.3 to either side of these boundaries: at 186.91388, the one
    /// listed in 937 is just past it and the one in 938 just before it. Circuit 937 has a mode
    /// entry for both RV and FW, 938 and 939 for FW only, and 936 uses the plain form without
    /// modes. The signals of 937 to 939 are 100.12 below the track height, that of 936 is 1.88
    /// above it.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(384, "西検11号[西検11号S - (null)]", 0, 575.725115, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 575.725115, 71.02281, 35, l),
            ],
            static l =>
            [
                new(936, "西検11-1", -1, 0, 71.02281, 50.91388, 71.02281, true, [], static l => [new("西検11-1出", SH_Y, RV, [new(31983.267049, 72.90281, 12405.545141, 0, 0.407379, 0), new(31983.432318, 73.10281, 12405.473824, 0, 0.407379, 0), new(31983.505771, 72.90281, 12405.442128, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(937, static l => new KTCircuitHome(l), "西検11-2", -1, 50.91388, 71.02281, 186.91388, 71.02281, true, [new(RV, ORS2D), new(FW, ORS2D)], [], static l => [new("西検11-2出", SH_Y, RV, [new(31929.383264, -29.09719, 12280.675058, 0, 0.407379, 0), new(31929.548533, -28.89719, 12280.603741, 0, 0.407379, 0), new(31929.621986, -29.09719, 12280.572045, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(938, static l => new KTCircuitHome(l), "西検11-3", -1, 186.91388, 71.02281, 390.913794, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検11-3入", SH_Y, FW, [new(31929.769477, -29.09719, 12281.166235, 0, -2.734214, 0), new(31929.604208, -28.89719, 12281.237552, 0, -2.734214, 0), new(31929.530755, -29.09719, 12281.269248, 0, -2.734214, 0)], l), new("西検11-3出", SH_Y, RV, [new(31848.557586, -29.09719, 12093.369933, 0, 0.407379, 0), new(31848.722855, -28.89719, 12093.298616, 0, 0.407379, 0), new(31848.796308, -29.09719, 12093.26692, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(939, static l => new KTCircuitHome(l), "西検11-4", -1, 390.913794, 71.02281, 575.725115, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検11-4入", SH_Y, FW, [new(31848.943799, -29.09719, 12093.86111, 0, -2.734214, 0), new(31848.77853, -28.89719, 12093.932427, 0, -2.734214, 0), new(31848.705077, -29.09719, 12093.964123, 0, -2.734214, 0)], l)], l),
            ],
            l),
    ];
}
