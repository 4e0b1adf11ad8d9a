/*
 * Describes a level track of 544.897545, a short curve followed by one long straight, cut into
 * three routes. Row supplies the start pose and passes on the delegates that build the lists. The
 * cut at 401.029926 is the point where Track118 runs in, so it has to follow that track's end.
 * Inside the routes, circuits and signals are laid out around further boundaries that count from
 * the start of their own route.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検09号.</summary>
static class Track117
{
    public static LTrack Row(LLTrack l) => new("西検09号", 544.897545, new(32000.39236, 71.02281, 12417.314666, 0, -2.876828, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 544.897545, 0, l),
    ];

    /// <summary>
    /// The curve turns the heading by 15.021345 / 105.328 = 0.142615 to -2.734214, and the rest of
    /// the track keeps that direction.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(32000.39236, 71.02281, 12417.314666, 0, -2.876828, 0), 105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 544.897545, 544.897545, new(31995.442802, 71.02281, 12403.145668, 0, -2.734214, 0), l),
    ];

    /// <summary>
    /// 西検24L1 spans the three routes and so appears as circuits 978, 979 and 980. A track distance
    /// is the route's start plus the local one: 980 ends at 401.029926 + 2.308864 = 403.33879. Two
    /// signals stand about 0.3 on either side of that boundary, the RV one listed with 980 and the
    /// FW one with 981, so each faces traffic about to enter its circuit. The route flag is true
    /// for the two routes that hold home circuits and false for the middle one.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(409, "西検09号[西検09号S - 西検09号逆渡S]", 0, 297.340205, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 297.340205, 71.02281, 35, l),
            ],
            static l =>
            [
                new(976, "西検09L1", -1, 0, 71.02281, 54.340205, 71.02281, true, [], static l => [new("西検09S1出", SH_Y, RV, [new(31977.789242, 72.90281, 12367.611389, 0, 0.407379, 0), new(31977.954511, 73.10281, 12367.540072, 0, 0.407379, 0), new(31978.027964, 72.90281, 12367.508376, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(977, static l => new KTCircuitHome(l), "西検09S1", -1, 54.340205, 71.02281, 278.340205, 71.02281, true, [new(FW, ORS2D)], [], static l => [], l),
                new(978, "西検24L1", -1, 278.340205, 71.02281, 297.340205, 71.02281, true, [], static l => [new("西検24S1入", SH_Y, FW, [new(31889.425692, 71.40281, 12162.434193, 0, -2.734214, 0), new(31889.260423, 71.60281, 12162.50551, 0, -2.734214, 0), new(31889.18697, 71.40281, 12162.537206, 0, -2.734214, 0)], l)], l),
            ],
            l),
        new(410, "西検09号[西検09号逆渡S - 西検10号逆渡E]", 297.340205, 401.029926, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 103.689721, 71.02281, 35, l),
            ],
            static l =>
            [
                new(979, "西検24L1", -1, 0, 71.02281, 103.689721, 71.02281, true, [], static l => [], l),
            ],
            l),
        new(411, "西検09号[西検10号逆渡E - (null)]", 401.029926, 544.897545, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 143.867619, 71.02281, 35, l),
            ],
            static l =>
            [
                new(980, "西検24L1", -1, 0, 71.02281, 2.308864, 71.02281, true, [], static l => [new("西検24S1出", SH_Y, RV, [new(31839.514338, 71.40281, 12047.173637, 0, 0.407379, 0), new(31839.679607, 71.60281, 12047.10232, 0, 0.407379, 0), new(31839.75306, 71.40281, 12047.070624, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(981, static l => new KTCircuitHome(l), "西検24S1", -1, 2.308864, 71.02281, 143.867619, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検24S1入", SH_Y, FW, [new(31839.900551, 71.40281, 12047.664814, 0, -2.734214, 0), new(31839.735282, 71.60281, 12047.736131, 0, -2.734214, 0), new(31839.661829, 71.40281, 12047.767827, 0, -2.734214, 0)], l)], l),
            ],
            l),
    ];
}
