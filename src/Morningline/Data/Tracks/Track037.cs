/*
 * Describes a level track with three curves, cut into three routes at the places where other
 * routes' names begin. Row gives the start pose, Plan carries it through the curves, and Routes
 * divides the same 391.314207 into circuits. The cut at 70.5 is also the end of a Plan row and the
 * start of 花庫5号, so those three numbers depend on each other.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫6号.</summary>
static class Track037
{
    public static LTrack Row(LLTrack l) => new("花庫6号", 391.314207, new(17802.02598, 6.53314, 9757.411506, 0, 0.337953, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 391.314207, 0, l),
    ];

    /// <summary>
    /// Headings follow length over signed radius: 17.873644 / -125.328 takes 0.337953 to 0.195338,
    /// the middle curve adds 0.071307, and 38.50603 / -180 ends at 0.052723. At 70.5 this track
    /// bends with radius 250.656 while 花庫5号 leaves the same point with -250.656.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(17802.02598, 6.53314, 9757.411506, 0, 0.337953, 0), -125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 70.5, 70.5, new(17806.731641, 6.53314, 9774.638891, 0, 0.195338, 0), l),
        new(Curve, 70.5, 70.5, 88.373644, 88.373644, new(17816.946322, 6.53314, 9826.264405, 0, 0.195338, 0), 250.656, 0, l),
        new(Straight, 88.373644, 88.373644, 97.829123, 97.829123, new(17821.037502, 6.53314, 9843.659635, 0, 0.266646, 0), l),
        new(Curve, 97.829123, 97.829123, 136.335153, 136.335153, new(17823.528993, 6.53314, 9852.78096, 0, 0.266646, 0), -180, 0, l),
        new(Straight, 136.335153, 136.335153, 391.314207, 391.314207, new(17829.640036, 6.53314, 9890.724651, 0, 0.052723, 0), l),
    ];

    /// <summary>
    /// Local distances restart in each route, so 70.5 - 46 gives 24.5 and the last route is
    /// 320.814207 long. Circuit 花庫6号01 spans both cuts and is listed once per route, under a new
    /// number each time. In the last route it ends inside the third curve, so its RV signal has
    /// heading 3.294177, not the 3.194316 (0.052723 plus pi) used on the final straight. The 上02
    /// and 下03 signals stand about 0.3 either side of the joint at 187.814209.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(247, "花庫6号[花庫6号S - 花庫4号S]", 0, 46, false, -1, -1,
            static l =>
            [
                new(0, 6.53314, 46, 6.53314, 35, l),
            ],
            static l =>
            [
                new(691, "花庫6号01", -1, 0, 6.53314, 46, 6.53314, true, [], static l => [], l),
            ],
            l),
        new(248, "花庫6号[花庫4号S - 花庫5号S]", 46, 70.5, false, -1, -1,
            static l =>
            [
                new(0, 6.53314, 24.5, 6.53314, 35, l),
            ],
            static l =>
            [
                new(692, "花庫6号01", -1, 0, 6.53314, 24.5, 6.53314, true, [], static l => [], l),
            ],
            l),
        new(249, "花庫6号[花庫5号S - (null)]", 70.5, 391.314207, true, -1, -1,
            static l =>
            [
                new(0, 6.53314, 320.814207, 6.53314, 35, l),
            ],
            static l =>
            [
                new(693, "花庫6号01", -1, 0, 6.53314, 47.760244, 6.53314, true, [], static l => [new("花庫6号上01", SH_Y, RV, [new(17826.080131, 8.71314, 9873.320473, 0, 3.294177, 0), new(17825.902222, 8.91314, 9873.347832, 0, 3.294177, 0), new(17825.823152, 8.71314, 9873.359991, 0, 3.294177, 0)], l)], l),
                new LCircuit<Mode>(694, static l => new KTCircuitHome(l), "花庫6号02", -1, 47.760244, 6.53314, 187.814209, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫6号上02", SH_Y, RV, [new(17834.316533, -93.58686, 10012.92907, 0, 3.194316, 0), new(17834.136783, -93.38686, 10012.938555, 0, 3.194316, 0), new(17834.056894, -93.58686, 10012.942771, 0, 3.194316, 0)], l)], l),
                new LCircuit<Mode>(695, static l => new KTCircuitHome(l), "花庫6号03", -1, 187.814209, 6.53314, 320.814207, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫6号下03", SH_Y, FW, [new(17837.819784, -93.58686, 10012.139356, 0, 0.052723, 0), new(17837.999534, -93.38686, 10012.12987, 0, 0.052723, 0), new(17838.079423, -93.58686, 10012.125654, 0, 0.052723, 0)], l)], l),
            ],
            l),
    ];
}
