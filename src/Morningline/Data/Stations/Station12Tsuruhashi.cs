/*
 * Describes Tsuruhashi, where routes can keep to one pair of tracks or cross to the other. Row
 * ties the station's ids to the tables built by Stops and Controllers, and both tables refer to
 * tracks by the same numbers. DW trains have marks on tracks 29 and 75, and their routes' paths
 * begin beyond those tracks, while UP paths end on the marked tracks 127 and 219. The station name
 * differs from that of the TSURUHASHI row only in letter case, so a comparison that ignores case
 * would confuse the two.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Tsuruhashi: its stop marks, and the routes that it sets.</summary>
static class Station12Tsuruhashi
{
    /// <summary>
    /// The id list holds the end id of every route here and the DW starts 84 and 232. The UP starts
    /// 389 and 632 lie just past its runs, which stop at 388 and 631.
    /// </summary>
    public static LStation Row(LLStation l) => new("Tsuruhashi", StationType.Home, 1, 1070, new(8568.245764, 6.897005, 9986.830822, 0, 1.548326, 0), true, 0, [], [84, 85, 86, 87, 88, 89, 90, 91, 92, 232, 233, 234, 235, 236, 237, 238, 239, 240, 241, 380, 381, 382, 383, 384, 385, 386, 387, 388, 625, 626, 627, 628, 629, 630, 631, 772, 1145, 1146, 1265, 1303], Stops, Controllers, l);

    /// <summary>
    /// DW marks move forward by about 41.5 for each step from 6 to 8 to 10. UP marks go the other
    /// way, from 817.909657 for 6 to 776.436548 for 10 on track 127.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 29, 908.717945, new(8588.720162, 6.897005, 9989.091418, 0, 1.548326, 0), DW, R, [6], l),
        new(1, 75, 559.858269, new(8588.990745, 6.896988, 9977.05164, 0, 1.513684, 0), DW, L, [6], l),
        new(2, 127, 817.909657, new(8504.42975, 6.787586, 9970.817642, -0.005, 4.730036, 0), UP, L, [6], l),
        new(3, 219, 466.587897, new(8504.819972, 6.795062, 9953.454925, -0.005, 4.729126, 0.014), UP, R, [6], l),
        new(4, 29, 950.157887, new(8630.149642, 6.897005, 9990.022502, 0, 1.548326, 0), DW, R, [8], l),
        new(5, 75, 601.350667, new(8630.375623, 6.901472, 9979.967267, 0, 1.468168, -0.008404), DW, L, [8], l),
        new(6, 29, 991.597961, new(8671.579243, 6.908765, 9990.953595, 0.0028, 1.548326, 0), DW, R, [10], l),
        new(7, 75, 642.923192, new(8671.730964, 6.916106, 9984.202666, 0.002787, 1.48749, 0.014), DW, L, [10], l),
        new(8, 127, 776.436548, new(8462.963703, 6.836895, 9971.549456, 0.011019, 4.730036, 0), UP, L, [10], l),
        new(9, 219, 424.967397, new(8463.308432, 6.834773, 9956.21036, 0.01074, 4.828222, 0.014), UP, R, [10], l),
    ];

    /// <summary>
    /// With switch 48 true, route 95 runs from 84 over tracks 30 and 31 to 89; with 48 false, 97
    /// leaves 84 by track 284 and reaches 238. The last list names the routes that share a switch,
    /// then the route itself: 95 lists 101 because of 307, while 95 and 99 have no switch in common
    /// and leave each other out. Routes 95 and 96, 97 and 98, and 99 and 100 match apart from id,
    /// name and that list, so a new switch or path in one belongs in its twin too.
    /// </summary>
    static LRC[] Controllers(LLRC l) =>
    [
        new(95, RCType.Speed, "鶴奈下本発", DW, new(Pass, false), 84, 89, [new(48, true), new(307, true)], [30, 31], [87, 88, 89], [], [96, 97, 98, 101, 95], l),
        new(96, RCType.Speed, "鶴奈下本通", DW, new(Pass, false), 84, 89, [new(48, true), new(307, true)], [30, 31], [87, 88, 89], [], [95, 97, 98, 101, 96], l),
        new(97, RCType.Speed, "鶴奈下本大発", DW, new(Pass, false), 84, 238, [new(48, false), new(49, false), new(227, true), new(306, true)], [284, 76, 77, 78], [87], [], [95, 96, 98, 99, 100, 101, 97], l),
        new(98, RCType.Speed, "鶴奈下本大通", DW, new(Pass, false), 84, 238, [new(48, false), new(49, false), new(227, true), new(306, true)], [284, 76, 77, 78], [87], [], [95, 96, 97, 99, 100, 101, 98], l),
        new(99, RCType.Speed, "鶴大下本発", DW, new(Pass, false), 232, 238, [new(49, true), new(227, true), new(306, true)], [76, 77, 78], [235, 236, 237, 238], [], [97, 98, 100, 101, 99], l),
        new(100, RCType.Speed, "鶴大下本通", DW, new(Pass, false), 232, 238, [new(49, true), new(227, true), new(306, true)], [76, 77, 78], [235, 236, 237, 238], [], [97, 98, 99, 101, 100], l),
        new(101, RCType.Speed, "鶴大下本奈発", DW, new(Pass, false), 232, 89, [new(49, true), new(227, true), new(306, false), new(307, false)], [76, 77, 596, 31], [89], [], [95, 96, 97, 98, 99, 100, 101], l),
        new(102, RCType.Speed, "鶴奈上本着", UP, new(Arrival, false), 389, 383, [new(226, true), new(225, true), new(332, true)], [129, 128, 127], [383, 384, 385, 386], [], [103, 106, 107, 102], l),
        new(103, RCType.Speed, "鶴奈上本通", UP, new(Pass, false), 389, 383, [new(226, true), new(225, true), new(332, true)], [129, 128, 127], [383, 384, 385, 386], [], [102, 106, 107, 103], l),
        new(104, RCType.Speed, "鶴大上本着", UP, new(Arrival, false), 632, 627, [new(224, true), new(333, true)], [220, 219], [627, 628, 629], [], [105, 106, 107, 104], l),
        new(105, RCType.Speed, "鶴大上本通", UP, new(Pass, false), 632, 627, [new(224, true), new(333, true)], [220, 219], [627, 628, 629], [], [104, 106, 107, 105], l),
        new(106, RCType.Speed, "鶴大上本奈着", UP, new(Arrival, false), 632, 383, [new(224, true), new(333, false), new(332, false)], [220, 618, 127], [383], [], [102, 103, 104, 105, 107, 106], l),
        new(107, RCType.Speed, "鶴大上本奈通", UP, new(Pass, false), 632, 383, [new(224, true), new(333, false), new(332, false)], [220, 618, 127], [383], [], [102, 103, 104, 105, 106, 107], l),
    ];
}
