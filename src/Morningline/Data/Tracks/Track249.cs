/*
 * Describes a level track that curves near its start and then runs straight, with one route
 * divided into three circuits. Row passes the list builders to LTrack as delegates. The second and
 * third circuits are built through KTCircuitHome and have a drive mode for FW only.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫8号.</summary>
static class Track249
{
    public static LTrack Row(LLTrack l) => new("花庫8号", 310.394575, new(17829.545167, 6.53314, 9835.716642, 0, 0.337953, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 310.394575, 0, l),
    ];

    /// <summary>
    /// Both curves turn by the same angle despite their different radii: 17.873644 / 125.328 and
    /// 25.670687 / 180 are each 0.142615. The heading goes from 0.337953 through 0.195338 to
    /// 0.052723.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(17829.545167, 6.53314, 9835.716642, 0, 0.337953, 0), -125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 14.898982, 14.898982, new(17834.250827, 6.53314, 9852.944028, 0, 0.195338, 0), l),
        new(Curve, 14.898982, 14.898982, 40.569669, 40.569669, new(17833.673451, 6.53314, 9850.025937, 0, 0.195338, 0), -180, 0, l),
        new(Straight, 40.569669, 40.569669, 310.394575, 310.394575, new(17836.846551, 6.53314, 9875.477842, 0, 0.052723, 0), l),
    ];

    /// <summary>
    /// The boundary at 284.394577 has a signal for each direction: the RV one of 1283 stands about
    /// 0.3 past it with heading 0.052723 + pi = 3.194316, and the FW one of 1284 about 0.3 before
    /// it. Moving the boundary affects both. Their heights are absolute, about 100 below the track,
    /// while the signal of 1282 is 2.18 to 2.38 above it.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(604, "花庫8号[花庫8号S - (null)]", 0, 310.394575, true, -1, -1,
            static l =>
            [
                new(0, 6.53314, 310.394575, 6.53314, 35, l),
            ],
            static l =>
            [
                new(1282, "花庫8号01", -1, 0, 6.53314, 42.323694, 6.53314, true, [], static l => [new("花庫8号上01", SH_Y, RV, [new(17835.187376, 8.71314, 9877.624592, 0, 3.194316, 0), new(17835.007626, 8.91314, 9877.634078, 0, 3.194316, 0), new(17834.927738, 8.71314, 9877.638294, 0, 3.194316, 0)], l)], l),
                new LCircuit<Mode>(1283, static l => new KTCircuitHome(l), "花庫8号02", -1, 42.323694, 6.53314, 284.394577, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫8号上02", SH_Y, RV, [new(17847.944184, -93.58686, 10119.359225, 0, 3.194316, 0), new(17847.764434, -93.38686, 10119.368711, 0, 3.194316, 0), new(17847.684545, -93.58686, 10119.372927, 0, 3.194316, 0)], l)], l),
                new LCircuit<Mode>(1284, static l => new KTCircuitHome(l), "花庫8号03", -1, 284.394577, 6.53314, 310.394575, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫8号下03", SH_Y, FW, [new(17851.447435, -93.58686, 10118.569511, 0, 0.052723, 0), new(17851.627184, -93.38686, 10118.560026, 0, 0.052723, 0), new(17851.707073, -93.58686, 10118.55581, 0, 0.052723, 0)], l)], l),
            ],
            l),
    ];
}
