/*
 * Describes a level track that leaves 西検16号 91.438776 along it, curves once and then runs straight
 * as a single route. Row starts it at a point and heading on that track's first straight, so
 * moving either track means moving both. Plan carries the pose on from there, and Routes divides
 * the same length into four circuits with signals at their joints.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検15号.</summary>
static class Track026
{
    /// <summary>
    /// The heading -2.591599 is that of the straight it branches from, not that of the track's own
    /// long straight.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("西検15号", 452.750192, new(31951.86617, 71.02281, 12367.609094, 0, -2.591599, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 452.750192, 0, l),
    ];

    /// <summary>
    /// The curve turns by 15.021345 / -105.328 = -0.142615, giving -2.734214, the heading on which
    /// 西検16号 also ends, so the two finish parallel.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(31951.86617, 71.02281, 12367.609094, 0, -2.591599, 0), -105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 452.750192, 452.750192, new(31944.952999, 71.02281, 12354.287432, 0, -2.734214, 0), l),
    ];

    /// <summary>
    /// The route starts at zero, so circuit distances here equal track distances. Each circuit must
    /// begin where the last ended: 50.476133, 142.476133, 372.473737. The later three name
    /// LCircuit&lt;Mode&gt; because a bare new cannot select that generic type; they add a
    /// KTCircuitHome factory and a mode list by direction, with both RV and FW on 西検15-2 but only
    /// FW on the next two.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(204, "西検15号[西検15号S - (null)]", 0, 452.750192, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 452.750192, 71.02281, 35, l),
            ],
            static l =>
            [
                new(596, "西検15-1", -1, 0, 71.02281, 50.476133, 71.02281, true, [], static l => [new("西検15-1出", SH_Y, RV, [new(31928.830385, 72.90281, 12322.300925, 0, 0.407379, 0), new(31928.995654, 73.10281, 12322.229608, 0, 0.407379, 0), new(31929.069107, 72.90281, 12322.197912, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(597, static l => new KTCircuitHome(l), "西検15-2", -1, 50.476133, 71.02281, 142.476133, 71.02281, true, [new(RV, ORS2D), new(FW, ORS2D)], [], static l => [new("西検15-2出", SH_Y, RV, [new(31892.379623, -29.09719, 12237.829972, 0, 0.407379, 0), new(31892.544892, -28.89719, 12237.758655, 0, 0.407379, 0), new(31892.618345, -29.09719, 12237.726959, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(598, static l => new KTCircuitHome(l), "西検15-3", -1, 142.476133, 71.02281, 372.473737, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検15-3入", SH_Y, FW, [new(31892.765836, -29.09719, 12238.321149, 0, -2.734214, 0), new(31892.600567, -28.89719, 12238.392466, 0, -2.734214, 0), new(31892.527114, -29.09719, 12238.424162, 0, -2.734214, 0)], l), new("西検15-3出", SH_Y, RV, [new(31801.25351, -29.09719, 12026.654425, 0, 0.407379, 0), new(31801.418779, -28.89719, 12026.583109, 0, 0.407379, 0), new(31801.492232, -29.09719, 12026.551412, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(599, static l => new KTCircuitHome(l), "西検15-4", -1, 372.473737, 71.02281, 452.750192, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検15-4入", SH_Y, FW, [new(31801.639723, -29.09719, 12027.145603, 0, -2.734214, 0), new(31801.474454, -28.89719, 12027.21692, 0, -2.734214, 0), new(31801.401001, -29.09719, 12027.248616, 0, -2.734214, 0)], l)], l),
            ],
            l),
    ];
}
