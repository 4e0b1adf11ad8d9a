/*
 * Describes the TOMIGAOKA yard with fixed values: a station record, ten stop marks and twenty-two
 * speed routes. Row passes the builders on uncalled, and each gets its owner on invocation. Routes
 * 437 to 441 and 450 form the throat, and the rest are departure and arrival rows for berths 1-1
 * to 1-8. It mirrors DEPOT-START's scheme with the directions exchanged: arrivals are DW here and
 * departures are UP.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>TOMIGAOKA: its stop marks, and the routes that it sets.</summary>
static class Station46Tomigaoka
{
    public static LStation Row(LLStation l) => new("TOMIGAOKA", StationType.Home, 5, 4500, new(24916.781908, 149.591385, 15466.656225, 0.003, -0.429969, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// Indexes 0 and 1 lie beside DEPOT-START, not near this station's own position, and reuse its
    /// ids 0 and 92. On id 0 the distance here is -0.1 against 127.303857 there, a gap of 127.404,
    /// which equals the gap between the two positions. From index 2 on, the second argument need
    /// not be the last id of an arrival route: 587 ends route 452, but 613 is the middle id of both
    /// 453 and 454.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 0, -0.1, new(17811.198854, 44.690141, 12090.674483, 0, 1.443383, 0), DW, R, null, l),
        new(1, 92, -0.1, new(17793.409206, 44.690141, 12229.539627, 0, 1.443383, 0), DW, B, null, l),
        new(2, 205, -0.1, new(25536.7903, 145.093514, 14101.143157, 0, -0.597297, 0), DW, N, null, l),
        new(3, 587, -0.1, new(25460.775928, 145.093514, 14243.705223, 0, -0.513635, 0), DW, N, null, l),
        new(4, 615, -0.1, new(25462.838086, 145.093514, 14244.650893, 0, -0.346302, 0), DW, N, null, l),
        new(5, 613, -0.1, new(25470.822367, 145.093514, 14224.518958, 0, -0.430494, 0), DW, N, null, l),
        new(6, 209, -0.1, new(25523.102436, 145.093514, 14127.788195, 0, -0.430494, 0), DW, N, null, l),
        new(7, 641, -0.1, new(25473.865223, 145.093514, 14249.707752, 0, -0.513635, 0), DW, N, null, l),
        new(8, 214, -0.1, new(25475.927381, 145.093514, 14250.653422, 0, -0.346302, 0), DW, N, null, l),
        new(9, 212, -0.1, new(25483.911662, 145.093514, 14230.521488, 0, -0.430494, 0), DW, N, null, l),
    ];

    /// <summary>
    /// An arrival row's tenth argument holds the number from which the departure of the same berth
    /// starts: 451 has 606, where 442 begins, and its own end is one lower, 605. Keep such triples
    /// in step. Throat rows list each other only if they need a shared pair in opposite states, as
    /// 437 and 439 do over 9. As links to the berths, 441 lists 442 to 449 and 451 to 458 list 450,
    /// never the reverse. Pairs run from the widest choice to the narrowest: 26 true means berths
    /// 1-1 to 1-4, 326 true 1-1 or 1-2, 298 true 1-1.
    /// </summary>
    static LRC[] Controllers(LLRC l) =>
    [
        new(437, RCType.Speed, "登美下着", DW, new(Arrival, false), 295, 299, [new(207, true), new(9, true), new(25, true)], [98, 99, 100], [300], [], [438, 439, 441, 450, 437], l),
        new(438, RCType.Speed, "登美上着", DW, new(Arrival, false), 295, 23, [new(207, false), new(208, false)], [502, 9], [24], [], [437, 440, 450, 438], l),
        new(439, RCType.Speed, "登美下発", UP, new(Departure, true), 300, 21, [new(8, false), new(9, false), new(25, true)], [99, 101, 7], [], [], [437, 440, 441, 450, 439], l),
        new(440, RCType.Speed, "登美上発", UP, new(Departure, true), 24, 21, [new(8, true), new(208, true)], [8, 7], [], [], [438, 439, 441, 440], l),
        new(441, RCType.Speed, "登美1発", UP, new(Departure, false), 601, 21, [new(8, false), new(9, false), new(25, false)], [99, 101, 7], [], [], [437, 439, 440, 450, 442, 443, 444, 445, 446, 447, 448, 449, 441], l),
        new(442, RCType.Speed, "登美1-1発2", UP, new(Departure, true), 606, 602, [new(26, true), new(326, true), new(298, true)], [207, 206, 205], [], [], [443, 444, 445, 446, 447, 448, 449, 451, 452, 453, 454, 455, 456, 457, 458, 442], l),
        new(443, RCType.Speed, "登美1-2発2", UP, new(Departure, true), 1252, 602, [new(26, true), new(326, true), new(298, false)], [207, 206, 205], [], [], [442, 444, 445, 446, 447, 448, 449, 451, 452, 453, 454, 455, 456, 457, 458, 443], l),
        new(444, RCType.Speed, "登美1-3発2", UP, new(Departure, true), 1300, 602, [new(26, true), new(326, false), new(327, false)], [613, 206, 205], [], [], [442, 443, 445, 446, 447, 448, 449, 451, 452, 453, 454, 455, 456, 457, 458, 444], l),
        new(445, RCType.Speed, "登美1-4発2", UP, new(Departure, true), 1298, 602, [new(26, true), new(326, false), new(327, true)], [613, 206, 205], [], [], [442, 443, 444, 446, 447, 448, 449, 451, 452, 453, 454, 455, 456, 457, 458, 445], l),
        new(446, RCType.Speed, "登美1-5発2", UP, new(Departure, true), 610, 602, [new(26, false), new(27, true), new(357, true)], [210, 209, 205], [], [], [442, 443, 444, 445, 447, 448, 449, 451, 452, 453, 454, 455, 456, 457, 458, 446], l),
        new(447, RCType.Speed, "登美1-6発2", UP, new(Departure, true), 1341, 602, [new(26, false), new(27, true), new(357, false)], [210, 209, 205], [], [], [442, 443, 444, 445, 446, 448, 449, 451, 452, 453, 454, 455, 456, 457, 458, 447], l),
        new(448, RCType.Speed, "登美1-7発2", UP, new(Departure, true), 615, 602, [new(26, false), new(27, false), new(28, false)], [212, 209, 205], [], [], [442, 443, 444, 445, 446, 447, 449, 451, 452, 453, 454, 455, 456, 457, 458, 448], l),
        new(449, RCType.Speed, "登美1-8発2", UP, new(Departure, true), 613, 602, [new(26, false), new(27, false), new(28, true)], [212, 209, 205], [], [], [442, 443, 444, 445, 446, 447, 448, 451, 452, 453, 454, 455, 456, 457, 458, 449], l),
        new(450, RCType.Speed, "登美1着", DW, new(Arrival, false), 295, 600, [new(207, true), new(9, true), new(25, false)], [98, 99, 205], [], [], [437, 438, 439, 441, 450], l),
        new(451, RCType.Speed, "登美1-1着2", DW, new(Arrival, false), 295, 605, [new(26, true), new(326, true), new(298, true)], [206, 207, 208], [606], [], [442, 443, 444, 445, 446, 447, 448, 449, 452, 453, 454, 455, 456, 457, 458, 450, 451], l),
        new(452, RCType.Speed, "登美1-2着2", DW, new(Arrival, false), 295, 1251, [new(26, true), new(326, true), new(298, false)], [206, 207, 587], [1252], [], [442, 443, 444, 445, 446, 447, 448, 449, 451, 453, 454, 455, 456, 457, 458, 450, 452], l),
        new(453, RCType.Speed, "登美1-3着2", DW, new(Arrival, false), 295, 1299, [new(26, true), new(326, false), new(327, false)], [206, 613, 615], [1300], [], [442, 443, 444, 445, 446, 447, 448, 449, 451, 452, 454, 455, 456, 457, 458, 450, 453], l),
        new(454, RCType.Speed, "登美1-4着2", DW, new(Arrival, false), 295, 1297, [new(26, true), new(326, false), new(327, true)], [206, 613, 614], [1298], [], [442, 443, 444, 445, 446, 447, 448, 449, 451, 452, 453, 455, 456, 457, 458, 450, 454], l),
        new(455, RCType.Speed, "登美1-5着2", DW, new(Arrival, false), 295, 609, [new(26, false), new(27, true), new(357, true)], [209, 210, 211], [610], [], [442, 443, 444, 445, 446, 447, 448, 449, 451, 452, 453, 454, 456, 457, 458, 450, 455], l),
        new(456, RCType.Speed, "登美1-6着2", DW, new(Arrival, false), 295, 1340, [new(26, false), new(27, true), new(357, false)], [209, 210, 641], [1341], [], [442, 443, 444, 445, 446, 447, 448, 449, 451, 452, 453, 454, 455, 457, 458, 450, 456], l),
        new(457, RCType.Speed, "登美1-7着2", DW, new(Arrival, false), 295, 614, [new(26, false), new(27, false), new(28, false)], [209, 212, 214], [615], [], [442, 443, 444, 445, 446, 447, 448, 449, 451, 452, 453, 454, 455, 456, 458, 450, 457], l),
        new(458, RCType.Speed, "登美1-8着2", DW, new(Arrival, false), 295, 612, [new(26, false), new(27, false), new(28, true)], [209, 212, 213], [613], [], [442, 443, 444, 445, 446, 447, 448, 449, 451, 452, 453, 454, 455, 456, 457, 450, 458], l),
    ];
}
