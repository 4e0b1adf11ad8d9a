/*
 * Describes a level track of 846.475852 that weaves through two S-bends and a final curve, divided
 * into four consecutive routes. Row passes the length, start pose and the three list methods on,
 * and calls none of them. Plan measures from the start of the track, while the ranges inside
 * Routes start again at 0 for each route, so moving a route boundary shifts every inner range
 * after it in the neighbouring routes. One stretch named 尼崎A1L1 runs through all four routes and
 * ties their circuits together by id.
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

/// <summary>The track 尼崎1-1.</summary>
static class Track092
{
    public static LTrack Row(LLTrack l) => new("尼崎1-1", 846.475852, new(2283.400061, -23.49882, 14113.972915, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// One level piece is enough, and its end must equal the length given in Row.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 846.475852, 0, l),
    ];

    /// <summary>
    /// Every piece starts where the one before it ends, in both distance and pose. The 190.3 curves
    /// come in opposite pairs, each turning by 0.083141, so the heading moves between 2.821526 and
    /// 2.904667. The last curve has no counterpart: 15.896605 / 95.6 = 0.166283 leaves the track at
    /// 2.987809, which the zero-length Straight records.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 440, 440, new(2283.400061, -23.49882, 14113.972915, 0, 2.821526, 0), l),
        new(Curve, 440, 440, 455.821777, 455.821777, new(2421.837085, -23.49882, 13696.318524, 0, 2.821526, 0), 190.3, 0, l),
        new(Straight, 455.821777, 455.821777, 505.015488, 505.015488, new(2426.185392, -23.49882, 13681.11074, 0, 2.904667, 0), l),
        new(Curve, 505.015488, 505.015488, 520.837265, 520.837265, new(2437.731885, -23.49882, 13633.291291, 0, 2.904667, 0), -190.3, 0, l),
        new(Straight, 520.837265, 520.837265, 528.32513, 528.32513, new(2442.080192, -23.49882, 13618.083507, 0, 2.821526, 0), l),
        new(Curve, 528.32513, 528.32513, 544.146907, 544.146907, new(2444.436096, -23.49882, 13610.975917, 0, 2.821526, 0), 190.3, 0, l),
        new(Straight, 544.146907, 544.146907, 615.015488, 615.015488, new(2448.784404, -23.49882, 13595.768134, 0, 2.904667, 0), l),
        new(Curve, 615.015488, 615.015488, 630.837265, 630.837265, new(2465.41831, -23.49882, 13526.879318, 0, 2.904667, 0), -190.3, 0, l),
        new(Straight, 630.837265, 630.837265, 830.579247, 830.579247, new(2469.766617, -23.49882, 13511.671534, 0, 2.821526, 0), l),
        new(Curve, 830.579247, 830.579247, 846.475852, 846.475852, new(2532.611357, -23.49882, 13322.073543, 0, 2.821526, 0), 95.6, 0, l),
        new(Straight, 846.475852, 846.475852, 846.475852, 846.475852, new(2536.338228, -23.49882, 13306.638818, 0, 2.987809, 0), l),
    ];

    /// <summary>
    /// Circuits 911 to 914 are slices of one stretch cut at the route boundaries: 59.171515 +
    /// 21.66575 + 110 + 1.162735 = 192, from 440 to 632 along the track. Each of them lists all
    /// four ids, so adding or renumbering a slice means editing every list. The closing point pairs
    /// do not restart with the route: their first numbers follow the distance along the whole
    /// track, such as 499 and 521 for circuit 912. The signals stand about 0.3 outside their
    /// circuits, near 220.3 for 909 and 439.7 for 911.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(366, "尼崎1-1[(null) - 尼崎1-2E]", 0, 499.171515, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 499.171515, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(909, static l => new KTCircuitHome(l), "尼崎A1S2", 1, 0, -23.49882, 220, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(909, Y)])], static l => [new("尼崎A1S2", T_2, RV, [new(2350.727205, -18.99882, 13904.20275, 0, 5.963119, 0), new(2350.727205, -19.19882, 13904.20275, 0, 5.963119, 0)], l)], [new(0, -272), new(220, -272)], l),
                new LCircuit<Mode>(910, static l => new KTCircuitHome(l), "尼崎A1S1", 1, 220, -23.49882, 440, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(910, Y)])], static l => [], [new(220, -272), new(440, -272)], l),
                new(911, "尼崎A1L1", 1, 440, -23.49882, 499.171515, -23.49882, true, [new(NT, [new(911, Y), new(912, Y), new(913, Y), new(914, Y)])], static l => [new("尼崎1-1出", T_3, FW, [new(2423.728452, -18.89882, 13697.261493, 0, 2.821526, 0), new(2423.728452, -19.10882, 13697.261493, 0, 2.821526, 0), new(2423.728452, -19.32382, 13697.261493, 0, 2.821526, 0)], l)], [new(440, -272), new(499, -229)], l),
            ],
            l),
        new(367, "尼崎1-1[尼崎1-2E - 尼崎1-4E]", 499.171515, 520.837265, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 21.66575, -23.49882, 35, l),
            ],
            static l =>
            [
                new(912, "尼崎A1L1", 1, 0, -23.49882, 21.66575, -23.49882, true, [new(NT, [new(911, Y), new(912, Y), new(913, Y), new(914, Y)])], static l => [], [new(499, -229), new(521, -218)], l),
            ],
            l),
        new(368, "尼崎1-1[尼崎1-4E - 尼崎1-5E]", 520.837265, 630.837265, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 110, -23.49882, 35, l),
            ],
            static l =>
            [
                new(913, "尼崎A1L1", 1, 0, -23.49882, 110, -23.49882, true, [new(NT, [new(911, Y), new(912, Y), new(913, Y), new(914, Y)])], static l => [], [new(521, -218), new(630, -146)], l),
            ],
            l),
        new(369, "尼崎1-1[尼崎1-5E - 尼崎1-1E]", 630.837265, 846.475852, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 215.638587, -23.49882, 35, l),
            ],
            static l =>
            [
                new(914, "尼崎A1L1", 1, 0, -23.49882, 1.162735, -23.49882, true, [new(NT, [new(911, Y), new(912, Y), new(913, Y), new(914, Y)])], static l => [], [new(630, -146), new(632, -146)], l),
                new(915, "尼崎AmL1", 1, 1.162735, -23.49882, 215.638587, -23.49882, true, [new(NT, [new(915, Y)])], static l => [], [new(632, -146), new(846, -133)], l),
            ],
            l),
    ];
}
