/*
 * Describes a level track with two gentle opposite curves near its start, worked as one route of
 * three circuits. Row hands over the tables, which share the length 294.442684 and the height
 * 6.53314.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫3号.</summary>
static class Track075
{
    /// <summary>
    /// The pose must stay equal to Plan's first entry, because both state the same starting point.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("花庫3号", 294.442684, new(17816.09325, 6.53314, 9852.033373, 0, 0.052723, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// Flat over the full length, so heights in Routes do not vary along the track.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 294.442684, 0, l),
    ];

    /// <summary>
    /// The radii differ but the turns cancel: 17.873644 / 250.656 and 12.835345 / 180 both give
    /// 0.071307, so the heading returns to 0.052723.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(17816.09325, 6.53314, 9852.033373, 0, 0.052723, 0), -250.656, 0, l),
        new(Straight, 17.873644, 17.873644, 51.792264, 51.792264, new(17816.398261, 6.53314, 9869.900627, 0, -0.018584, 0), l),
        new(Curve, 51.792264, 51.792264, 64.627609, 64.627609, new(17815.767939, 6.53314, 9903.81339, 0, -0.018584, 0), 180, 0, l),
        new(Straight, 64.627609, 64.627609, 294.442684, 294.442684, new(17815.986973, 6.53314, 9916.644146, 0, 0.052723, 0), l),
    ];

    /// <summary>
    /// The circuits meet at 50.269941 and 202.442686, and the second and third use KTCircuitHome
    /// with ORS2A for FW. Two signals stand 0.3 either side of 202.442686, one facing RV and one
    /// FW. Their points lie about 100 below the rails, while the first signal is just above rail
    /// height.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(336, "花庫3号[花庫3号S - (null)]", 0, 294.442684, true, -1, -1,
            static l =>
            [
                new(0, 6.53314, 294.442684, 6.53314, 35, l),
            ],
            static l =>
            [
                new(860, "花庫3号01", -1, 0, 6.53314, 50.269941, 6.53314, true, [], static l => [new("花庫3号上01", SH_Y, RV, [new(17814.020922, 8.71314, 9902.560444, 0, 3.123008, 0), new(17813.840953, 8.91314, 9902.557099, 0, 3.123008, 0), new(17813.760967, 8.71314, 9902.555612, 0, 3.123008, 0)], l)], l),
                new LCircuit<Mode>(861, static l => new KTCircuitHome(l), "花庫3号02", -1, 50.269941, 6.53314, 202.442686, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫3号上02", SH_Y, RV, [new(17821.498029, -93.58686, 10054.662895, 0, 3.194316, 0), new(17821.318279, -93.38686, 10054.67238, 0, 3.194316, 0), new(17821.23839, -93.58686, 10054.676596, 0, 3.194316, 0)], l)], l),
                new LCircuit<Mode>(862, static l => new KTCircuitHome(l), "花庫3号03", -1, 202.442686, 6.53314, 294.442684, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫3号下03", SH_Y, FW, [new(17825.00128, -93.58686, 10053.873181, 0, 0.052723, 0), new(17825.181029, -93.38686, 10053.863695, 0, 0.052723, 0), new(17825.260918, -93.58686, 10053.859479, 0, 0.052723, 0)], l)], l),
            ],
            l),
    ];
}
