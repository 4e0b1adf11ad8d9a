/*
 * Describes a level track with one curve and splits it into two routes where that curve ends. Row
 * hands over the table methods; Plan measures from the start of the track, while the circuits in
 * Routes measure from the start of their own route.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫11号.</summary>
static class Track081
{
    /// <summary>
    /// Start pose and length are stated again in Plan and must stay the same there.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("花庫11号", 268.976736, new(17844.62638, 6.533169, 9876.263361, 0, 0.195338, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// One flat span at 6.533169.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.533169, 0), 0, 268.976736, 0, l),
    ];

    /// <summary>
    /// The curve turns by 17.873644 / 125.328 = 0.142615, from 0.195338 to 0.052723, and the last
    /// straight keeps that heading.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 28.142859, 28.142859, new(17844.62638, 6.533169, 9876.263361, 0, 0.195338, 0), l),
        new(Curve, 28.142859, 28.142859, 46.016503, 46.016503, new(17850.088855, 6.533169, 9903.871003, 0, 0.195338, 0), -125.328, 0, l),
        new(Straight, 46.016503, 46.016503, 268.976736, 268.976736, new(17852.298179, 6.533169, 9921.592316, 0, 0.052723, 0), l),
    ];

    /// <summary>
    /// The second route is 268.976736 - 46.016503 = 222.960233 long, and its circuits meet at
    /// 6.960233. Circuits 876 and 877 carry the same name, so only the id tells them apart. The RV
    /// signal stands 0.3 past the end of circuit 877.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(346, "花庫11号[花庫11号S - 花庫17号E]", 0, 46.016503, false, -1, -1,
            static l =>
            [
                new(0, 6.533169, 46.016503, 6.533169, 35, l),
            ],
            static l =>
            [
                new(876, "花庫11号01", -1, 0, 6.533169, 46.016503, 6.533169, true, [], static l => [], l),
            ],
            l),
        new(347, "花庫11号[花庫17号E - (null)]", 46.016503, 268.976736, true, -1, -1,
            static l =>
            [
                new(0, 6.533169, 222.960233, 6.533169, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(877, static l => new KTCircuitHome(l), "花庫11号01", -1, 0, 6.533169, 6.960233, 6.533169, true, [new(FW, ORS2A)], [], static l => [new("花庫11号上01", SH_Y, RV, [new(17850.913362, 8.713169, 9928.937998, 0, 3.194316, 0), new(17850.733613, 8.913169, 9928.947483, 0, 3.194316, 0), new(17850.653724, 8.713169, 9928.951699, 0, 3.194316, 0)], l)], l),
                new LCircuit<Mode>(878, static l => new KTCircuitHome(l), "花庫11号02", -1, 6.960233, 6.533169, 222.960233, 6.533169, true, [new(FW, ORS2A)], [], static l => [], l),
            ],
            l),
    ];
}
