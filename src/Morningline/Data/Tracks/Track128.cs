/*
 * Describes a level track that runs beside 尼崎1-4 at a spacing of 3.6 and then curves to meet it.
 * Row passes the profile, plan and route builders on as delegates, and one route covers the whole
 * length.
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

/// <summary>The track 尼崎1-3.</summary>
static class Track128
{
    /// <summary>
    /// The offset from the start of 尼崎1-4 is (3.417172, 1.132667), 3.6 long and square to the
    /// track, and the signals here are shifted from that track's by the same amount.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("尼崎1-3", 499.021775, new(2276.565716, -23.49882, 14111.707582, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 499.021775, 0, l),
    ];

    /// <summary>
    /// The zero-length straight records the end pose, which is the pose of 尼崎1-4 at 499.171515 with
    /// heading 2.738385.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 483.199998, 483.199998, new(2276.565716, -23.49882, 14111.707582, 0, 2.821526, 0), l),
        new(Curve, 483.199998, 483.199998, 499.021775, 499.021775, new(2428.594738, -23.49882, 13653.047125, 0, 2.821526, 0), -190.3, 0, l),
        new(Straight, 499.021775, 499.021775, 499.021775, 499.021775, new(2434.190963, -23.49882, 13638.25298, 0, 2.738385, 0), l),
    ];

    /// <summary>
    /// 尼崎A3L1 is not split by a route break, so circuit 1008 lists only itself. Its second point
    /// (499, -207) is the one where circuits 1004 and 1005 of 尼崎1-4 meet.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(429, "尼崎1-3[(null) - 尼崎1-3E]", 0, 499.021775, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 499.021775, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1006, static l => new KTCircuitHome(l), "尼崎A3S2", 1, 0, -23.49882, 220, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1006, Y)])], static l => [new("尼崎A3S2", T_2, RV, [new(2343.89286, -18.99882, 13901.937417, 0, 5.963119, 0), new(2343.89286, -19.19882, 13901.937417, 0, 5.963119, 0)], l)], [new(0, -200), new(220, -200)], l),
                new LCircuit<Mode>(1007, static l => new KTCircuitHome(l), "尼崎A3S1", 1, 220, -23.49882, 440, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1007, Y)])], static l => [], [new(220, -200), new(440, -200)], l),
                new(1008, "尼崎A3L1", 1, 440, -23.49882, 499.021775, -23.49882, true, [new(NT, [new(1008, Y)])], static l => [new("尼崎1-3出", T_3, FW, [new(2416.894107, -18.89882, 13694.99616, 0, 2.821526, 0), new(2416.894107, -19.10882, 13694.99616, 0, 2.821526, 0), new(2416.894107, -19.32382, 13694.99616, 0, 2.821526, 0)], l)], [new(440, -200), new(499, -207)], l),
            ],
            l),
    ];
}
