/*
 * Describes a level track of 499.021775, straight up to a closing curve, as one route of three
 * circuits. Row gives the start pose and passes on the methods that build the lists. The circuits
 * join without a gap at 220 and 440, and the signals are placed around those same boundaries, so a
 * boundary cannot move without its signal.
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

/// <summary>The track 尼崎1-2.</summary>
static class Track109
{
    public static LTrack Row(LLTrack l) => new("尼崎1-2", 499.021775, new(2279.982889, -23.49882, 14112.840248, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 499.021775, 0, l),
    ];

    /// <summary>
    /// The curve raises the heading by 15.821777 / 190.3 = 0.083141, to 2.904667, which the
    /// zero-length last entry records.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 483.199998, 483.199998, new(2279.982889, -23.49882, 14112.840248, 0, 2.821526, 0), l),
        new(Curve, 483.199998, 483.199998, 499.021775, 499.021775, new(2432.011911, -23.49882, 13654.179791, 0, 2.821526, 0), 190.3, 0, l),
        new(Straight, 499.021775, 499.021775, 499.021775, 499.021775, new(2436.360218, -23.49882, 13638.972008, 0, 2.904667, 0), l),
    ];

    /// <summary>
    /// A signal belongs to the circuit that lies ahead of it in its own direction. The RV one
    /// stands at about 220.3, faces back (2.821526 plus pi is 5.963119) and is listed with 952,
    /// which ends at 220. The FW one stands at about 439.7 and is listed with 954, which starts at
    /// 440. Each circuit also names its own id in the entry with Y.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(394, "尼崎1-2[(null) - 尼崎1-2E]", 0, 499.021775, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 499.021775, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(952, static l => new KTCircuitHome(l), "尼崎A2S2", 1, 0, -23.49882, 220, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(952, Y)])], static l => [new("尼崎A2S2", T_2, RV, [new(2347.310033, -18.99882, 13903.070083, 0, 5.963119, 0), new(2347.310033, -19.19882, 13903.070083, 0, 5.963119, 0)], l)], [new(0, -236), new(220, -236)], l),
                new LCircuit<Mode>(953, static l => new KTCircuitHome(l), "尼崎A2S1", 1, 220, -23.49882, 440, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(953, Y)])], static l => [], [new(220, -236), new(440, -236)], l),
                new(954, "尼崎A2L1", 1, 440, -23.49882, 499.021775, -23.49882, true, [new(NT, [new(954, Y)])], static l => [new("尼崎1-2出", T_3, FW, [new(2420.31128, -18.89882, 13696.128826, 0, 2.821526, 0), new(2420.31128, -19.10882, 13696.128826, 0, 2.821526, 0), new(2420.31128, -19.32382, 13696.128826, 0, 2.821526, 0)], l)], [new(440, -236), new(499, -229)], l),
            ],
            l),
    ];
}
