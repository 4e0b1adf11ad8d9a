/*
 * Lays out a track that leaves 花庫22号 and ends parallel to it, with a single route over its whole
 * length. Row passes Profile, Plan and Routes on as delegates, and since that route starts at 0,
 * its circuit distances are also track distances.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫23号.</summary>
static class Track123
{
    /// <summary>
    /// The start pose lies on 花庫22号 at distance 25, which is 4.360846 into that track's first
    /// straight, hence the shared heading -0.120153.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("花庫23号", 233.459614, new(17802.159103, 6.53314, 9913.870723, 0, -0.120153, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 233.459614, 0, l),
    ];

    /// <summary>
    /// The curves add 17.873644 / 125.328 = 0.142615 and 6.40396 / 500 = 0.012808, so the heading
    /// ends at 0.03527 like that of 花庫22号.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(17802.159103, 6.53314, 9913.870723, 0, -0.120153, 0), 125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 35.398629, 35.398629, new(17801.28714, 6.53314, 9931.707924, 0, 0.022462, 0), l),
        new(Curve, 35.398629, 35.398629, 41.802589, 41.802589, new(17801.68075, 6.53314, 9949.228488, 0, 0.022462, 0), 500, 0, l),
        new(Straight, 41.802589, 41.802589, 233.459614, 233.459614, new(17801.865579, 6.53314, 9955.629736, 0, 0.03527, 0), l),
    ];

    /// <summary>
    /// The two circuits meet at 37.42937 and must leave no gap up to 233.459614. Each has one RV
    /// signal just past its far end, so 花庫23号上02 stands about 0.3 beyond the end of the track.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(421, "花庫23号[花庫23号S - (null)]", 0, 233.459614, true, -1, -1,
            static l =>
            [
                new(0, 6.53314, 233.459614, 6.53314, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(994, static l => new KTCircuitHome(l), "花庫23号01", -1, 0, 6.53314, 37.42937, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫23号上01", SH_Y, RV, [new(17799.969165, 8.71314, 9951.607434, 0, 3.168315, 0), new(17799.789229, 8.91314, 9951.612244, 0, 3.168315, 0), new(17799.709257, 8.71314, 9951.614381, 0, 3.168315, 0)], l)], l),
                new LCircuit<Mode>(995, static l => new KTCircuitHome(l), "花庫23号02", -1, 37.42937, 6.53314, 233.459614, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫23号上02", SH_Y, RV, [new(17806.865636, -93.58686, 10147.53218, 0, 3.176862, 0), new(17806.685748, -93.38686, 10147.538527, 0, 3.176862, 0), new(17806.605798, -93.58686, 10147.541348, 0, 3.176862, 0)], l)], l),
            ],
            l),
    ];
}
