/*
 * Describes Kintetsu-Nara with fixed values: a station record, eleven stop marks and eight speed
 * routes. Row passes the two builders on uncalled, and each receives its owner when invoked. Four
 * DW arrivals lead to four tracks, and four UP departures leave them. The tables are joined by
 * number only, so ids must be kept equal across the three methods.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Kintetsu-Nara: its stop marks, and the routes that it sets.</summary>
static class Station50KintetsuNara
{
    /// <summary>
    /// The second list holds every number that the routes below use as start, end or entry in their
    /// tenth and eleventh arguments, such as 200, 206, 207, 1024 and 1147. Extend it when a route
    /// brings in a new one.
    /// </summary>
    public static LStation Row(LLStation l) => new("Kintetsu-Nara", StationType.Home, 8, 26653.56, new(35852.268266, 69.934778, 11917.78162, 0, 1.581438, 0), true, 0, [], [200, 201, 202, 203, 204, 205, 206, 207, 494, 495, 496, 497, 498, 499, 500, 501, 1010, 1011, 1024, 1100, 1101, 1147], Stops, Controllers, l);

    /// <summary>
    /// The second argument is the last id of an arrival route: 59 for 542, 486 for 543, 155 for
    /// 544, 431 for 545. No row lists 4.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 59, 182.682327, new(35779.423226, 69.934777, 11921.483663, 0, 1.581435, 0), DW, B, [2], l),
        new(1, 486, 183.028878, new(35779.329478, 69.928733, 11912.674626, 0, 1.581477, 0), DW, B, [2], l),
        new(2, 155, 189.252748, new(35785.231134, 69.934761, 11903.401718, 0, 1.581487, 0), DW, B, [2], l),
        new(3, 431, 169.534138, new(35764.426052, 69.928618, 11895.39984, 0, 1.581515, 0), DW, L, [2], l),
        new(4, 155, 209.973451, new(35805.950653, 69.934761, 11903.180204, 0, 1.581487, 0), DW, B, [6], l),
        new(5, 431, 190.252888, new(35785.143612, 69.928618, 11895.177766, 0, 1.581515, 0), DW, L, [6], l),
        new(6, 59, 224.12178, new(35820.860587, 69.934777, 11921.042793, 0, 1.581435, 0), DW, B, [8], l),
        new(7, 486, 224.468331, new(35820.766567, 69.928733, 11912.232033, 0, 1.581477, 0), DW, B, [8], l),
        new(8, 155, 228.692201, new(35824.668333, 69.934761, 11902.980092, 0, 1.581487, 0), DW, B, [8], l),
        new(9, 59, 265.563186, new(35862.299648, 69.934777, 11920.60192, 0, 1.581435, 0), DW, B, [10], l),
        new(10, 486, 265.909737, new(35862.20561, 69.928733, 11911.789419, 0, 1.581477, 0), DW, B, [10], l),
    ];

    /// <summary>
    /// Rows list each other exactly when they need one pair in opposite states: 542 and 546 clash
    /// over 150, while 542 and 548 share no pair. An arrival's tenth argument is the start of the
    /// departure from the same track, as 207 links 542 to 546.
    /// </summary>
    static LRC[] Controllers(LLRC l) =>
    [
        new(542, RCType.Speed, "近奈下1着", DW, new(Arrival, false), 200, 206, [new(228, true), new(150, true), new(189, true)], [57, 58, 59], [207], [], [543, 544, 545, 546, 547, 542], l),
        new(543, RCType.Speed, "近奈下2着", DW, new(Arrival, false), 200, 1100, [new(228, true), new(150, true), new(189, false)], [57, 58, 486], [1101], [], [542, 544, 545, 546, 547, 543], l),
        new(544, RCType.Speed, "近奈下3着", DW, new(Arrival, false), 200, 500, [new(228, false), new(229, false), new(146, true)], [520, 154, 155], [501], [1024], [542, 543, 545, 548, 549, 544], l),
        new(545, RCType.Speed, "近奈下4着", DW, new(Arrival, false), 200, 1010, [new(228, false), new(229, false), new(146, false)], [520, 154, 431], [1011], [1024], [542, 543, 544, 548, 549, 545], l),
        new(546, RCType.Speed, "近奈上1発", UP, new(Departure, true), 207, 497, [new(189, true), new(150, false), new(149, false)], [58, 439, 152], [], [1147], [542, 543, 547, 548, 549, 546], l),
        new(547, RCType.Speed, "近奈上2発", UP, new(Departure, true), 1101, 497, [new(189, false), new(150, false), new(149, false)], [58, 439, 152], [], [1147], [542, 543, 546, 548, 549, 547], l),
        new(548, RCType.Speed, "近奈上3発", UP, new(Departure, true), 501, 497, [new(146, true), new(229, true), new(149, true)], [154, 153, 152], [], [], [544, 545, 546, 547, 549, 548], l),
        new(549, RCType.Speed, "近奈上4発", UP, new(Departure, true), 1011, 497, [new(146, false), new(229, true), new(149, true)], [154, 153, 152], [], [], [544, 545, 546, 547, 548, 549], l),
    ];
}
