/*
 * Describes a long level track as data: Row passes the methods for heights, plan and routes to
 * LTrack without calling them. The three routes cover the length end to end, and the circuits
 * count from 0 inside each. One section, 尼崎A5L1, runs through the three routes as circuits 1063,
 * 1064 and 1065, tied together by a list of ids that they repeat.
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

/// <summary>The track 尼崎1-5.</summary>
static class Track149
{
    /// <summary>
    /// The length must equal the end of Profile, of Plan and of the last route.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("尼崎1-5", 630.837265, new(2269.731372, -23.49882, 14109.442249, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 630.837265, 0, l),
    ];

    /// <summary>
    /// The first two curves swing the heading from 2.821526 to 2.904667 and back; the next two
    /// swing it the other way, to 2.738385 and back. The track thus shifts to one side and then to
    /// the other, and ends with its first heading.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 440, 440, new(2269.731372, -23.49882, 14109.442249, 0, 2.821526, 0), l),
        new(Curve, 440, 440, 455.821777, 455.821777, new(2408.168396, -23.49882, 13691.787858, 0, 2.821526, 0), 190.3, 0, l),
        new(Straight, 455.821777, 455.821777, 505.015488, 505.015488, new(2412.516703, -23.49882, 13676.580074, 0, 2.904667, 0), l),
        new(Curve, 505.015488, 505.015488, 520.837265, 520.837265, new(2424.063196, -23.49882, 13628.760625, 0, 2.904667, 0), -190.3, 0, l),
        new(Straight, 520.837265, 520.837265, 528.32513, 528.32513, new(2428.411503, -23.49882, 13613.552841, 0, 2.821526, 0), l),
        new(Curve, 528.32513, 528.32513, 544.146907, 544.146907, new(2430.767407, -23.49882, 13606.445251, 0, 2.821526, 0), -190.3, 0, l),
        new(Straight, 544.146907, 544.146907, 615.015488, 615.015488, new(2436.363632, -23.49882, 13591.651106, 0, 2.738385, 0), l),
        new(Curve, 615.015488, 615.015488, 630.837265, 630.837265, new(2464.170392, -23.49882, 13526.465679, 0, 2.738385, 0), 190.3, 0, l),
        new(Straight, 630.837265, 630.837265, 630.837265, 630.837265, new(2469.766617, -23.49882, 13511.671534, 0, 2.821526, 0), l),
    ];

    /// <summary>
    /// The cuts at 499.171515 and 520.837265 make routes of 499.171515, 21.66575 and 110, which add
    /// up to 630.837265. The three 尼崎A5L1 circuits carry the same NT list, so an id changed in one
    /// must change in the others. Neighbouring circuits also share a point, such as (499, -85)
    /// between 1063 and 1064. Signals stand about 0.3 outside the circuit that lists them: the RV
    /// one near 220.3 for 1061, the FW one near 439.7 for 1063.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(463, "尼崎1-5[(null) - 尼崎1-6E]", 0, 499.171515, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 499.171515, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1061, static l => new KTCircuitHome(l), "尼崎A5S2", 1, 0, -23.49882, 220, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1061, Y)])], static l => [new("尼崎A5S2", T_2, RV, [new(2337.058516, -18.99882, 13899.672084, 0, 5.963119, 0), new(2337.058516, -19.19882, 13899.672084, 0, 5.963119, 0)], l)], [new(0, -128), new(220, -128)], l),
                new LCircuit<Mode>(1062, static l => new KTCircuitHome(l), "尼崎A5S1", 1, 220, -23.49882, 440, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1062, Y)])], static l => [], [new(220, -128), new(440, -128)], l),
                new(1063, "尼崎A5L1", 1, 440, -23.49882, 499.171515, -23.49882, true, [new(NT, [new(1063, Y), new(1064, Y), new(1065, Y)])], static l => [new("尼崎1-5出", T_3, FW, [new(2410.059763, -18.89882, 13692.730827, 0, 2.821526, 0), new(2410.059763, -19.10882, 13692.730827, 0, 2.821526, 0), new(2410.059763, -19.32382, 13692.730827, 0, 2.821526, 0)], l)], [new(440, -128), new(499, -85)], l),
            ],
            l),
        new(464, "尼崎1-5[尼崎1-6E - 尼崎1-8E]", 499.171515, 520.837265, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 21.66575, -23.49882, 35, l),
            ],
            static l =>
            [
                new(1064, "尼崎A5L1", 1, 0, -23.49882, 21.66575, -23.49882, true, [new(NT, [new(1063, Y), new(1064, Y), new(1065, Y)])], static l => [], [new(499, -85), new(521, -74)], l),
            ],
            l),
        new(465, "尼崎1-5[尼崎1-8E - 尼崎1-5E]", 520.837265, 630.837265, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 110, -23.49882, 35, l),
            ],
            static l =>
            [
                new(1065, "尼崎A5L1", 1, 0, -23.49882, 110, -23.49882, true, [new(NT, [new(1063, Y), new(1064, Y), new(1065, Y)])], static l => [], [new(521, -74), new(630, -146)], l),
            ],
            l),
    ];
}
