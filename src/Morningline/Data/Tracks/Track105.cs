/*
 * Describes a level track that leaves the line of Track104: its start pose is the point 52.815077
 * along that track, where route 388 begins. Row passes this pose on with the delegates for the
 * profile, the plan and a single route over the whole length. The join exists only as matching
 * numbers, so moving one track means moving the other.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫2号.</summary>
static class Track105
{
    public static LTrack Row(LLTrack l) => new("花庫2号", 266.991181, new(17811.30719, 6.53314, 9879.723883, 0, -0.089892, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 266.991181, 0, l),
    ];

    /// <summary>
    /// The positive radius raises the heading by 17.873644 / 125.328 = 0.142615, from -0.089892 to
    /// 0.052723, parallel to the last straight of Track104.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(17811.30719, 6.53314, 9879.723883, 0, -0.089892, 0), 125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 266.991181, 266.991181, new(17810.975319, 6.53314, 9897.5793, 0, 0.052723, 0), l),
    ];

    /// <summary>
    /// The RV signal stands about 0.3 beyond the circuit boundary at 40.991183 and faces back:
    /// 3.194316 is the track heading 0.052723 plus pi.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(389, "花庫2号[花庫2号S - (null)]", 0, 266.991181, true, -1, -1,
            static l =>
            [
                new(0, 6.53314, 266.991181, 6.53314, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(944, static l => new KTCircuitHome(l), "花庫2号01", -1, 0, 6.53314, 40.991183, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫2号上01", SH_Y, RV, [new(17810.441946, 8.71314, 9921.05939, 0, 3.194316, 0), new(17810.262196, 8.91314, 9921.068876, 0, 3.194316, 0), new(17810.182308, 8.71314, 9921.073092, 0, 3.194316, 0)], l)], l),
                new LCircuit<Mode>(945, static l => new KTCircuitHome(l), "花庫2号02", -1, 40.991183, 6.53314, 266.991181, 6.53314, true, [new(FW, ORS2A)], [], static l => [], l),
            ],
            l),
    ];
}
