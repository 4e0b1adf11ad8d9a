/*
 * Describes a level track that weaves through three curves before a long straight. Row passes its
 * three list methods as delegates, and the receiver calls them for heights, alignment and routes.
 * Two short routes lead into a long one whose sections carry signals for both directions. Poses
 * and signal positions are written out in full, so they do not follow when a curve or bound moves.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫4号.</summary>
static class Track058
{
    public static LTrack Row(LLTrack l) => new("花庫4号", 344.439781, new(17812.190911, 6.53314, 9802.230344, 0, 0.195338, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 344.439781, 0, l),
    ];

    /// <summary>
    /// The turns are -0.142615, then 17.873644 / 250.656 = 0.071308, then 17.826865 / -250 =
    /// -0.071307. The last two cancel, so the long straight has the same heading, 0.052723, as the
    /// one that starts at 17.873644.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(17812.190911, 6.53314, 9802.230344, 0, 0.195338, 0), -125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 50, 50, new(17814.400236, 6.53314, 9819.951657, 0, 0.052723, 0), l),
        new(Curve, 50, 50, 67.873644, 67.873644, new(17816.093251, 6.53314, 9852.033372, 0, 0.052723, 0), 250.656, 0, l),
        new(Straight, 67.873644, 67.873644, 98.985886, 98.985886, new(17817.670477, 6.53314, 9869.833489, 0, 0.124031, 0), l),
        new(Curve, 98.985886, 98.985886, 116.812751, 116.812751, new(17821.519459, 6.53314, 9900.706729, 0, 0.124031, 0), -250, 0, l),
        new(Straight, 116.812751, 116.812751, 344.439781, 344.439781, new(17823.092557, 6.53314, 9918.460259, 0, 0.052723, 0), l),
    ];

    /// <summary>
    /// Add 50 to a distance in the third route to get the track distance: 161.439783 becomes
    /// 211.439783. Around that cut the RV signal stands about 0.3 beyond and the FW signal about
    /// 0.3 before, each listed with the section it leads into. Those two signals have heights about
    /// 100 below the track, while the first one is 2.18 to 2.38 above it. The first signal stands
    /// on a curve, so its heading of 3.261571 differs from the straight's 3.194316.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(298, "花庫4号[花庫4号S - 花庫1号S]", 0, 25, false, -1, -1,
            static l =>
            [
                new(0, 6.53314, 25, 6.53314, 35, l),
            ],
            static l =>
            [
                new(791, "花庫4号01", -1, 0, 6.53314, 25, 6.53314, true, [], static l => [], l),
            ],
            l),
        new(299, "花庫4号[花庫1号S - 花庫3号S]", 25, 50, false, -1, -1,
            static l =>
            [
                new(0, 6.53314, 25, 6.53314, 35, l),
            ],
            static l =>
            [
                new(792, "花庫4号01", -1, 0, 6.53314, 25, 6.53314, true, [], static l => [], l),
            ],
            l),
        new(300, "花庫4号[花庫3号S - (null)]", 50, 344.439781, true, -1, -1,
            static l =>
            [
                new(0, 6.53314, 294.439781, 6.53314, 35, l),
            ],
            static l =>
            [
                new(793, "花庫4号01", -1, 0, 6.53314, 49.899031, 6.53314, true, [], static l => [new("花庫4号上01", SH_Y, RV, [new(17819.909663, 8.71314, 9902.124743, 0, 3.261571, 0), new(17819.730957, 8.91314, 9902.146287, 0, 3.261571, 0), new(17819.651532, 8.71314, 9902.155862, 0, 3.261571, 0)], l)], l),
                new LCircuit<Mode>(794, static l => new KTCircuitHome(l), "花庫4号02", -1, 49.899031, 6.53314, 161.439783, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫4号上02", SH_Y, RV, [new(17826.327641, -93.58686, 10013.35066, 0, 3.194316, 0), new(17826.147892, -93.38686, 10013.360146, 0, 3.194316, 0), new(17826.068003, -93.58686, 10013.364362, 0, 3.194316, 0)], l)], l),
                new LCircuit<Mode>(795, static l => new KTCircuitHome(l), "花庫4号03", -1, 161.439783, 6.53314, 294.439781, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫4号下03", SH_Y, FW, [new(17829.830893, -93.58686, 10012.560947, 0, 0.052723, 0), new(17830.010642, -93.38686, 10012.551461, 0, 0.052723, 0), new(17830.090531, -93.58686, 10012.547245, 0, 0.052723, 0)], l)], l),
            ],
            l),
    ];
}
