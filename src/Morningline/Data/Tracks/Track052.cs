/*
 * Describes a level track with a single curve that runs into 花庫14号. Row carries the identity and
 * start pose, and the three list methods go along as delegates for the receiver to call. One route
 * covers the whole length, so Row, Profile, Plan and Routes all have to end at 243.618622.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫13号.</summary>
static class Track052
{
    public static LTrack Row(LLTrack l) => new("花庫13号", 243.618622, new(17765.185429, 6.533169, 9551.903467, 0, 0.210602, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.533169, 0), 0, 243.618622, 0, l),
    ];

    /// <summary>
    /// The curve turns by 28.522986 / 200 = 0.142615, from 0.210602 to 0.353217. The last 22.809461
    /// of straight then reaches x 17821.2009, z 9788.7163, which is the pose of 花庫14号 at
    /// 243.371935.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 192.286175, 192.286175, new(17765.185429, 6.533169, 9551.903467, 0, 0.210602, 0), l),
        new(Curve, 192.286175, 192.286175, 220.809161, 220.809161, new(17805.382592, 6.533169, 9739.941126, 0, 0.210602, 0), 200, 0, l),
        new(Straight, 220.809161, 220.809161, 243.618622, 243.618622, new(17813.310685, 6.533169, 9767.314984, 0, 0.353217, 0), l),
    ];

    /// <summary>
    /// The two sections meet at 171.002344 with no gap. The FW signal stands about 0.3 before that
    /// point, with its three points 2.18 to 2.38 above the track.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(290, "花庫13号[(null) - 花庫13号E]", 0, 243.618622, true, -1, -1,
            static l =>
            [
                new(0, 6.533169, 243.618622, 6.533169, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(780, static l => new KTCircuitHome(l), "花庫13号H", -1, 0, 6.533169, 171.002344, 6.533169, true, [new(RV, ORS2A)], [], static l => [], l),
                new(781, "花庫13号L1", -1, 171.002344, 6.533169, 243.618622, 6.533169, true, [], static l => [new("花庫13号A出", SH_Y, FW, [new(17802.600995, 8.713169, 9718.462213, 0, 0.210602, 0), new(17802.777018, 8.913169, 9718.424584, 0, 0.210602, 0), new(17802.855251, 8.713169, 9718.40786, 0, 0.210602, 0)], l)], l),
            ],
            l),
    ];
}
