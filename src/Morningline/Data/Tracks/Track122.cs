/*
 * Lays out a track that leaves 花庫21号 and curves round until it runs parallel to it. Row supplies
 * the length and start pose and passes Profile, Plan and Routes on as delegates. Nothing in the
 * code ties the two tracks together except equal coordinates, so moving one means moving the
 * other.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫22号.</summary>
static class Track122
{
    /// <summary>
    /// The start pose is that of 花庫21号 at distance 38, where that track has both a plan joint and a
    /// route break.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("花庫22号", 258.835732, new(17806.30038, 6.53314, 9889.232877, 0, -0.232507, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 258.835732, 0, l),
    ];

    /// <summary>
    /// Both curves bend the same way: 20.639154 / 183.698 = 0.112354 and 31.08457 / 200 = 0.155423
    /// bring -0.232507 to 0.03527, the final heading of 花庫21号.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(17806.30038, 6.53314, 9889.232877, 0, -0.232507, 0), 183.698, 0, l),
        new(Straight, 20.639154, 20.639154, 46.670129, 46.670129, new(17802.681812, 6.53314, 9909.541317, 0, -0.120153, 0), l),
        new(Curve, 46.670129, 46.670129, 77.754699, 77.754699, new(17799.56163, 6.53314, 9935.384616, 0, -0.120153, 0), 200, 0, l),
        new(Straight, 77.754699, 77.754699, 258.835732, 258.835732, new(17798.244072, 6.53314, 9966.409945, 0, 0.03527, 0), l),
    ];

    /// <summary>
    /// The break at 25 is where 花庫23号 starts. It cuts 花庫22号01 in two, so that name appears on
    /// circuit 991 before the break and on 992 after it. The second route is 258.835732 - 25 =
    /// 233.835732 long, and its last circuit must end there. Signal 花庫22号上02 stands about 0.3
    /// beyond the end of the track.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(419, "花庫22号[花庫22号S - 花庫23号S]", 0, 25, false, -1, -1,
            static l =>
            [
                new(0, 6.53314, 25, 6.53314, 35, l),
            ],
            static l =>
            [
                new(991, "花庫22号01", -1, 0, 6.53314, 25, 6.53314, true, [], static l => [], l),
            ],
            l),
        new(420, "花庫22号[花庫23号S - (null)]", 25, 258.835732, true, -1, -1,
            static l =>
            [
                new(0, 6.53314, 233.835732, 6.53314, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(992, static l => new KTCircuitHome(l), "花庫22号01", -1, 0, 6.53314, 37.782118, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫22号上01", SH_Y, RV, [new(17796.49596, 8.71314, 9951.673367, 0, 3.102499, 0), new(17796.316097, 8.91314, 9951.666332, 0, 3.102499, 0), new(17796.236158, 8.71314, 9951.663205, 0, 3.102499, 0)], l)], l),
                new LCircuit<Mode>(993, static l => new KTCircuitHome(l), "花庫22号02", -1, 37.782118, 6.53314, 233.835732, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫22号上02", SH_Y, RV, [new(17802.87119, -93.58686, 10147.742856, 0, 3.176862, 0), new(17802.691302, -93.38686, 10147.749203, 0, 3.176862, 0), new(17802.611352, -93.58686, 10147.752024, 0, 3.176862, 0)], l)], l),
            ],
            l),
    ];
}
