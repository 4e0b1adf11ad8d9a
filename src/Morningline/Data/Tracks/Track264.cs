/*
 * Builds the data for a level track whose two curves both lower the heading, from 0.337953 to
 * 0.052723, before a long straight. Routes cuts it into three circuits: the first is plain, while
 * the other two are typed by KTDriveMode.Mode and carry a factory for KTCircuitHome. The alias and
 * the static import let Mode and its ORS2A value be written without their full names.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫7号.</summary>
static class Track264
{
    public static LTrack Row(LLTrack l) => new("花庫7号", 334.601246, new(17821.256255, 6.53314, 9812.130758, 0, 0.337953, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 334.601246, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(17821.256255, 6.53314, 9812.130758, 0, 0.337953, 0), -125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 36.248511, 36.248511, new(17825.961915, 6.53314, 9829.358144, 0, 0.195338, 0), l),
        new(Curve, 36.248511, 36.248511, 61.919198, 61.919198, new(17829.528441, 6.53314, 9847.38356, 0, 0.195338, 0), -180, 0, l),
        new(Straight, 61.919198, 61.919198, 334.601246, 334.601246, new(17832.701542, 6.53314, 9872.835464, 0, 0.052723, 0), l),
    ];

    /// <summary>
    /// LCircuit&lt;Mode&gt; has to be spelled out, because a bare new would create the list's own
    /// element type. Each signal belongs to the circuit it leads into: the RV one of 1313 stands
    /// about 0.3 past that circuit's end at 201.601249, and the FW one of 1314 about 0.3 before the
    /// same boundary. Signal heights are absolute; those two sit about 100 below the track's
    /// 6.53314.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(625, "花庫7号[花庫7号S - (null)]", 0, 334.601246, true, -1, -1,
            static l =>
            [
                new(0, 6.53314, 334.601246, 6.53314, 35, l),
            ],
            static l =>
            [
                new(1312, "花庫7号01", -1, 0, 6.53314, 45.376505, 6.53314, true, [], static l => [new("花庫7号上01", SH_Y, RV, [new(17829.364208, 8.71314, 9856.932512, 0, 3.285661, 0), new(17829.186072, 8.91314, 9856.958355, 0, 3.285661, 0), new(17829.106901, 8.71314, 9856.96984, 0, 3.285661, 0)], l)], l),
                new LCircuit<Mode>(1313, static l => new KTCircuitHome(l), "花庫7号02", -1, 45.376505, 6.53314, 201.601249, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫7号上02", SH_Y, RV, [new(17838.310954, -93.58686, 10012.71803, 0, 3.194316, 0), new(17838.131204, -93.38686, 10012.727516, 0, 3.194316, 0), new(17838.051315, -93.58686, 10012.731731, 0, 3.194316, 0)], l)], l),
                new LCircuit<Mode>(1314, static l => new KTCircuitHome(l), "花庫7号03", -1, 201.601249, 6.53314, 334.601246, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫7号下03", SH_Y, FW, [new(17841.814205, -93.58686, 10011.928316, 0, 0.052723, 0), new(17841.993955, -93.38686, 10011.91883, 0, 0.052723, 0), new(17842.073844, -93.58686, 10011.914614, 0, 0.052723, 0)], l)], l),
            ],
            l),
    ];
}
