/*
 * Describes a level track of 320.07873 that bends one way and then back, cut into three routes.
 * Row gives the name, length and start pose and passes Profile, Plan and Routes uncalled, as
 * delegates that build their lists on demand. The distances are literals repeated between the
 * methods, so a change of length or of a boundary has to be made in each place that states it.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫1号.</summary>
static class Track104
{
    public static LTrack Row(LLTrack l) => new("花庫1号", 320.07873, new(17814.775784, 6.53314, 9827.068111, 0, 0.052723, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 320.07873, 0, l),
    ];

    /// <summary>
    /// A curve turns the heading by length over signed radius: 17.873644 / -125.328 is -0.142615,
    /// taking 0.052723 to -0.089892. The 180 curve, 25.670688 long, turns it back by the same
    /// amount, so the last straight runs parallel to the start.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(17814.775784, 6.53314, 9827.068111, 0, 0.052723, 0), -125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 77.052796, 77.052796, new(17814.443913, 6.53314, 9844.923528, 0, -0.089892, 0), l),
        new(Curve, 77.052796, 77.052796, 102.723484, 102.723484, new(17809.131349, 6.53314, 9903.863741, 0, -0.089892, 0), 180, 0, l),
        new(Straight, 102.723484, 102.723484, 320.07873, 320.07873, new(17808.654705, 6.53314, 9929.50825, 0, 0.052723, 0), l),
    ];

    /// <summary>
    /// Route limits count from the start of the track, but distances inside a route restart at 0:
    /// 320.07873 - 52.815077 gives the 267.263653 that ends route 388. Circuits 940, 941 and 942
    /// share one name, so only the id tells them apart.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(386, "花庫1号[花庫1号S - 花庫21号S]", 0, 25, false, -1, -1,
            static l =>
            [
                new(0, 6.53314, 25, 6.53314, 35, l),
            ],
            static l =>
            [
                new(940, "花庫1号01", -1, 0, 6.53314, 25, 6.53314, true, [], static l => [], l),
            ],
            l),
        new(387, "花庫1号[花庫21号S - 花庫2号S]", 25, 52.815077, false, -1, -1,
            static l =>
            [
                new(0, 6.53314, 27.815077, 6.53314, 35, l),
            ],
            static l =>
            [
                new(941, "花庫1号01", -1, 0, 6.53314, 27.815077, 6.53314, true, [], static l => [], l),
            ],
            l),
        new(388, "花庫1号[花庫2号S - (null)]", 52.815077, 320.07873, true, -1, -1,
            static l =>
            [
                new(0, 6.53314, 267.263653, 6.53314, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(942, static l => new KTCircuitHome(l), "花庫1号01", -1, 0, 6.53314, 41.260329, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫1号上01", SH_Y, RV, [new(17806.638133, 8.71314, 9921.175415, 0, 3.146824, 0), new(17806.458135, 8.91314, 9921.176356, 0, 3.146824, 0), new(17806.378136, 8.71314, 9921.176775, 0, 3.146824, 0)], l)], l),
                new LCircuit<Mode>(943, static l => new KTCircuitHome(l), "花庫1号02", -1, 41.260329, 6.53314, 267.263653, 6.53314, true, [new(FW, ORS2A)], [], static l => [], l),
            ],
            l),
    ];
}
