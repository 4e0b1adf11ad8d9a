/*
 * Describes a level track of 220 with one gentle curve between two straights. Row supplies the
 * start pose and the delegates for the profile, plan and routes. The routes split at 197.710718
 * because Track112 joins there, its end falling on the last straight of this track.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫17号.</summary>
static class Track111
{
    public static LTrack Row(LLTrack l) => new("花庫17号", 220, new(17837.516787, 6.533169, 9702.19053, 0, 0.141056, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.533169, 0), 0, 220, 0, l),
    ];

    /// <summary>
    /// The curve of 26.5 at radius -300 lowers the heading by 0.088333, from 0.141056 to 0.052723.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 23, 23, new(17837.516787, 6.533169, 9702.19053, 0, 0.141056, 0), l),
        new(Curve, 23, 23, 49.5, 49.5, new(17840.750336, 6.533169, 9724.962095, 0, 0.141056, 0), -300, 0, l),
        new(Straight, 49.5, 49.5, 220, 220, new(17843.313064, 6.533169, 9751.329232, 0, 0.052723, 0), l),
    ];

    /// <summary>
    /// The junction cuts 花庫17号L1 into circuits 956 and 957, one per route; the second restarts at 0
    /// and ends at 220 - 197.710718 = 22.289282. Home circuit 955 pairs its mode with RV, the
    /// direction towards the (null) end of the route.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(396, "花庫17号[(null) - 花庫18号E]", 0, 197.710718, true, -1, -1,
            static l =>
            [
                new(0, 6.533169, 197.710718, 6.533169, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(955, static l => new KTCircuitHome(l), "花庫17号H", -1, 0, 6.533169, 150, 6.533169, true, [new(RV, ORS2A)], [], static l => [], l),
                new(956, "花庫17号L1", -1, 150, 6.533169, 197.710718, 6.533169, true, [], static l => [new("花庫17号A出", SH_Y, FW, [new(17850.360901, 8.713169, 9851.294726, 0, 0.052723, 0), new(17850.540651, 8.913169, 9851.285241, 0, 0.052723, 0), new(17850.62054, 8.713169, 9851.281025, 0, 0.052723, 0)], l)], l),
            ],
            l),
        new(397, "花庫17号[花庫18号E - 花庫17号E]", 197.710718, 220, false, -1, -1,
            static l =>
            [
                new(0, 6.533169, 22.289282, 6.533169, 35, l),
            ],
            static l =>
            [
                new(957, "花庫17号L1", -1, 0, 6.533169, 22.289282, 6.533169, true, [], static l => [], l),
            ],
            l),
    ];
}
