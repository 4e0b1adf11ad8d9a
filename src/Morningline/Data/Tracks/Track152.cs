/*
 * Describes a long level track as data: Row passes the methods for heights, plan and routes to
 * LTrack without calling them. Four routes cover the length end to end, and the circuits count
 * from 0 inside each. The section 尼崎B1L1 crosses the three route cuts as circuits 1072 to 1075,
 * which repeat one list of their ids, while 1071 and 1076 name only themselves.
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

/// <summary>The track 尼崎2-1.</summary>
static class Track152
{
    /// <summary>
    /// The length 646.475852 is repeated at the end of Profile, of Plan and of the last route, and
    /// the pose is repeated in the first Plan entry.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("尼崎2-1", 646.475852, new(2318.608917, -23.49882, 13914.942825, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// One level entry spans the whole track, so the height -23.49882 here must match the heights
    /// written in Plan and Routes.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 646.475852, 0, l),
    ];

    /// <summary>
    /// Two pairs of curves, 190.3 then -190.3, shift the track twice to the same side, and the
    /// heading returns to 2.821526 after each pair. The fifth curve has no partner: 15.896605 /
    /// -95.6 is about -0.1663, so the track ends at 2.655244. The poses are absolute, so altering
    /// one entry means recalculating those after it.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(2318.608917, -23.49882, 13914.942825, 0, 2.821526, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(2419.290389, -23.49882, 13611.194177, 0, 2.821526, 0), 190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(2423.638696, -23.49882, 13595.986393, 0, 2.904667, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(2435.185189, -23.49882, 13548.166944, 0, 2.904667, 0), -190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 408.32513, 408.32513, new(2439.533496, -23.49882, 13532.95916, 0, 2.821526, 0), l),
        new(Curve, 408.32513, 408.32513, 424.146907, 424.146907, new(2441.8894, -23.49882, 13525.85157, 0, 2.821526, 0), 190.3, 0, l),
        new(Straight, 424.146907, 424.146907, 495.015488, 495.015488, new(2446.237708, -23.49882, 13510.643787, 0, 2.904667, 0), l),
        new(Curve, 495.015488, 495.015488, 510.837265, 510.837265, new(2462.871614, -23.49882, 13441.754971, 0, 2.904667, 0), -190.3, 0, l),
        new(Straight, 510.837265, 510.837265, 630.579247, 630.579247, new(2467.219921, -23.49882, 13426.547187, 0, 2.821526, 0), l),
        new(Curve, 630.579247, 630.579247, 646.475852, 646.475852, new(2504.894293, -23.49882, 13312.886358, 0, 2.821526, 0), -95.6, 0, l),
        new(Straight, 646.475852, 646.475852, 646.475852, 646.475852, new(2511.124473, -23.49882, 13298.281387, 0, 2.655244, 0), l),
    ];

    /// <summary>
    /// The routes are 379.171515, 21.66575, 110 and 135.638587 long and start where the one before
    /// ends. In the last one the joint at 1.162735 lies at 510.837265 + 1.162735 = 512 on the whole
    /// track; 尼崎B1L1 ends there and 尼崎BmL1 begins. Of the four 尼崎B1L1 circuits only 1072 has the
    /// home factory and the signal, which stands about 0.3 before 300. The point pairs run on
    /// across the cuts, as with (579, 63) between 1072 and 1073, so a moved end needs editing on
    /// both sides.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(469, "尼崎2-1[(null) - 尼崎2-2E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 379.171515, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1071, static l => new KTCircuitHome(l), "尼崎B1S1", 1, 0, -23.49882, 300, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1071, Y)])], static l => [], [new(200, 20), new(500, 20)], l),
                new LCircuit<Mode>(1072, static l => new KTCircuitHome(l), "尼崎B1L1", 1, 300, -23.49882, 379.171515, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1072, Y), new(1073, Y), new(1074, Y), new(1075, Y)])], static l => [new("尼崎2-1出", T_3, FW, [new(2414.889165, -18.89882, 13631.121437, 0, 2.821526, 0), new(2414.889165, -19.10882, 13631.121437, 0, 2.821526, 0), new(2414.889165, -19.32382, 13631.121437, 0, 2.821526, 0)], l)], [new(500, 20), new(579, 63)], l),
            ],
            l),
        new(470, "尼崎2-1[尼崎2-2E - 尼崎2-4E]", 379.171515, 400.837265, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 21.66575, -23.49882, 35, l),
            ],
            static l =>
            [
                new(1073, "尼崎B1L1", 1, 0, -23.49882, 21.66575, -23.49882, true, [new(NT, [new(1072, Y), new(1073, Y), new(1074, Y), new(1075, Y)])], static l => [], [new(579, 63), new(601, 74)], l),
            ],
            l),
        new(471, "尼崎2-1[尼崎2-4E - 尼崎2-5E]", 400.837265, 510.837265, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 110, -23.49882, 35, l),
            ],
            static l =>
            [
                new(1074, "尼崎B1L1", 1, 0, -23.49882, 110, -23.49882, true, [new(NT, [new(1072, Y), new(1073, Y), new(1074, Y), new(1075, Y)])], static l => [], [new(601, 74), new(710, 146)], l),
            ],
            l),
        new(472, "尼崎2-1[尼崎2-5E - 尼崎2-1E]", 510.837265, 646.475852, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 135.638587, -23.49882, 35, l),
            ],
            static l =>
            [
                new(1075, "尼崎B1L1", 1, 0, -23.49882, 1.162735, -23.49882, true, [new(NT, [new(1072, Y), new(1073, Y), new(1074, Y), new(1075, Y)])], static l => [], [new(710, 146), new(712, 146)], l),
                new(1076, "尼崎BmL1", 1, 1.162735, -23.49882, 135.638587, -23.49882, true, [new(NT, [new(1076, Y)])], static l => [], [new(712, 146), new(846, 133)], l),
            ],
            l),
    ];
}
