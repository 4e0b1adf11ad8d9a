/*
 * Describes the level track that starts 70.5 along 花庫6号 and runs beside it to the end. Plan turns
 * it in two steps to the same final heading, and a single route holds three circuits. Since the
 * start pose is a point on the other track, changing that track's first two Plan rows affects this
 * one.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫5号.</summary>
static class Track038
{
    public static LTrack Row(LLTrack l) => new("花庫5号", 320.239395, new(17816.946314, 6.53314, 9826.264406, 0, 0.195338, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 320.239395, 0, l),
    ];

    /// <summary>
    /// Both curves turn the same way by 0.071307: 17.873644 / -250.656 and 12.835343 / -180. The
    /// sharper radius needs less length for the same turn, and the heading goes from 0.195338
    /// through 0.124031 to 0.052723.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(17816.946314, 6.53314, 9826.264406, 0, 0.195338, 0), -250.656, 0, l),
        new(Straight, 17.873644, 17.873644, 58.772627, 58.772627, new(17819.787737, 6.53314, 9843.906915, 0, 0.124031, 0), l),
        new(Curve, 58.772627, 58.772627, 71.60797, 71.60797, new(17824.847464, 6.53314, 9884.491715, 0, 0.124031, 0), -180, 0, l),
        new(Straight, 71.60797, 71.60797, 320.239395, 320.239395, new(17825.980095, 6.53314, 9897.274257, 0, 0.052723, 0), l),
    ];

    /// <summary>
    /// The first joint, 48.184532, falls on the straight between the curves, so signal 上01 faces
    /// 0.124031 plus pi = 3.265624, while 上02 lies beyond the second curve and faces 3.194316. The
    /// FW signal 下03 keeps the track heading, 0.052723. Circuits 697 and 698 carry an ORS2A mode
    /// for FW only.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(250, "花庫5号[花庫5号S - (null)]", 0, 320.239395, true, -1, -1,
            static l =>
            [
                new(0, 6.53314, 320.239395, 6.53314, 35, l),
            ],
            static l =>
            [
                new(696, "花庫5号01", -1, 0, 6.53314, 48.184532, 6.53314, true, [], static l => [new("花庫5号上01", SH_Y, RV, [new(17821.818554, 8.71314, 9874.503608, 0, 3.265624, 0), new(17821.639936, 8.91314, 9874.525876, 0, 3.265624, 0), new(17821.560551, 8.71314, 9874.535773, 0, 3.265624, 0)], l)], l),
                new LCircuit<Mode>(697, static l => new KTCircuitHome(l), "花庫5号02", -1, 48.184532, 6.53314, 187.239397, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫5号上02", SH_Y, RV, [new(17830.322081, -93.58686, 10013.139867, 0, 3.194316, 0), new(17830.142331, -93.38686, 10013.149353, 0, 3.194316, 0), new(17830.062442, -93.58686, 10013.153569, 0, 3.194316, 0)], l)], l),
                new LCircuit<Mode>(698, static l => new KTCircuitHome(l), "花庫5号03", -1, 187.239397, 6.53314, 320.239395, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫5号下03", SH_Y, FW, [new(17833.825332, -93.58686, 10012.350153, 0, 0.052723, 0), new(17834.005082, -93.38686, 10012.340667, 0, 0.052723, 0), new(17834.084971, -93.58686, 10012.336452, 0, 0.052723, 0)], l)], l),
            ],
            l),
    ];
}
