/*
 * Describes a level track, parallel to Track234 for most of its length, that curves at the end to
 * meet it. Row passes the list builders to LTrack as delegates. The end placement and the last
 * point pair have to match that neighbour, or the two no longer join.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 尼崎2-7.</summary>
static class Track235
{
    public static LTrack Row(LLTrack l) => new("尼崎2-7", 379.021775, new(2298.105883, -23.49882, 13908.146826, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 379.021775, 0, l),
    ];

    /// <summary>
    /// The only curve turns the heading by -0.083141 to 2.738385, which is the heading Track234 has
    /// at 379.171515, where the two tracks meet.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(2298.105883, -23.49882, 13908.146826, 0, 2.821526, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(2412.379353, -23.49882, 13563.392112, 0, 2.821526, 0), -190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(2417.975578, -23.49882, 13548.597967, 0, 2.738385, 0), l),
    ];

    /// <summary>
    /// Both circuits name LCircuit&lt;Mode&gt; because they carry a KTCircuitHome factory and a
    /// drive mode for RV. Their NT lists refer only to their own ids. The last point, (579, 229),
    /// is also where circuit 1248 of Track234 begins.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(586, "尼崎2-7[(null) - 尼崎2-7E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 379.021775, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1249, static l => new KTCircuitHome(l), "尼崎B7S1", 1, 0, -23.49882, 300, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1249, Y)])], static l => [], [new(200, 236), new(500, 236)], l),
                new LCircuit<Mode>(1250, static l => new KTCircuitHome(l), "尼崎B7L1", 1, 300, -23.49882, 379.021775, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1250, Y)])], static l => [new("尼崎2-7出", T_3, FW, [new(2394.386131, -18.89882, 13624.325438, 0, 2.821526, 0), new(2394.386131, -19.10882, 13624.325438, 0, 2.821526, 0), new(2394.386131, -19.32382, 13624.325438, 0, 2.821526, 0)], l)], [new(500, 236), new(579, 229)], l),
            ],
            l),
    ];
}
