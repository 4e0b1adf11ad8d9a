/*
 * Describes Yaenosato, where each direction has two tracks to stop on: 34 or 507 for DW, 133 or
 * 542 for UP. Row supplies the ids, Stops marks those four tracks and Controllers builds the
 * routes over them. A train's course is either split into an arrival and a departure that meet at
 * an id, or taken whole by a through route, so these rows have to agree on ids, switches and
 * paths.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Yaenosato: its stop marks, and the routes that it sets.</summary>
static class Station20Yaenosato
{
    /// <summary>
    /// DW routes enter from 102, an id in Fuse's list, while UP routes enter from 410 and 411,
    /// which are in this one.
    /// </summary>
    public static LStation Row(LLStation l) => new("Yaenosato", StationType.Home, 8, 2355.33, new(13906.71004, 10.341119, 9741.7353, 0, 1.623145, 0), true, 0, [], [104, 105, 106, 107, 108, 109, 110, 111, 112, 113, 114, 402, 403, 404, 405, 406, 407, 408, 409, 410, 411, 1129, 1130, 1131, 1183, 1184, 1185, 1207], Stops, Controllers, l);

    /// <summary>
    /// Tracks 507 and 542 have separate marks for 6 and 10, at 236.192096 and 269.694776 on 507.
    /// Tracks 34 and 133 have one mark each, with null and door side L instead of R.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 507, 236.192096, new(13967.498078, 10.35038, 9748.899286, 0, 1.713218, 0.017361), DW, R, [6], l),
        new(1, 542, 111.782879, new(13842.214428, 10.353925, 9733.759168, 0, 4.831089, 0.024), UP, R, [6], l),
        new(2, 507, 269.694776, new(14000.62005, 10.341119, 9743.863648, 0, 1.723062, 0), DW, R, [10], l),
        new(3, 542, 60.213988, new(13791.197274, 10.341119, 9741.26655, 0, 4.864655, 0), UP, R, [10], l),
        new(4, 34, 235.659913, new(13967.051494, 10.341119, 9740.376077, 0, 1.623145, 0), DW, L, null, l),
        new(5, 133, 111.340088, new(13842.713602, 10.341119, 9743.286004, 0, 4.764738, 0), UP, L, null, l),
    ];

    /// <summary>
    /// Through route 128 is arrival 124 and departure 126 put together: switch 213, then 214 and
    /// 264, and path 34, then 35 and 36. The flag of 213 picks track 34 or 507, and 214 has to
    /// match on the way out, true from 34 and false from 507. Routes 127 and 135 have the switches
    /// and path of departures 126 and 134 but start from 102 and 410 instead of 108 and 406.
    /// Overruns aside, the last list holds the route itself and the other routes that use one of
    /// its switches.
    /// </summary>
    static LRC[] Controllers(LLRC l) =>
    [
        new(124, RCType.Speed, "八戸下本着", DW, new(Arrival, false), 102, 107, [new(213, true)], [34], [106, 107, 108], [], [128, 129, 124], l),
        new(125, RCType.Overrun, "八戸下本着UP", DW, new(Arrival, false), 102, 112, [new(214, true), new(264, true)], [34, 35, 36], [108], [], [124, 125], l),
        new(126, RCType.Speed, "八戸下本発", DW, new(Departure, true), 108, 112, [new(214, true), new(264, true)], [35, 36], [109, 110, 111, 112], [], [127, 128, 131, 126], l),
        new(127, RCType.Speed, "八戸下本J進", DW, new(Pass, false), 102, 112, [new(214, true), new(264, true)], [35, 36], [109, 110, 111, 112], [], [126, 128, 131, 127], l),
        new(128, RCType.Speed, "八戸下本通", DW, new(Pass, false), 102, 112, [new(213, true), new(214, true), new(264, true)], [34, 35, 36], [108, 111, 112], [], [124, 126, 127, 129, 131, 128], l),
        new(129, RCType.Speed, "八戸下副着", DW, new(Arrival, false), 102, 1129, [new(213, false)], [507], [106, 1130], [], [124, 128, 129], l),
        new(130, RCType.Overrun, "八戸下副着UP", DW, new(Arrival, false), 102, 112, [new(214, false), new(264, true)], [507, 35, 36], [1130], [], [129, 130], l),
        new(131, RCType.Speed, "八戸下副発", DW, new(Departure, true), 1130, 112, [new(214, false), new(264, true)], [35, 36], [110, 111, 112], [], [126, 127, 128, 131], l),
        new(132, RCType.Speed, "八戸上本着", UP, new(Arrival, false), 411, 407, [new(263, true), new(248, true)], [134, 133], [407, 408, 409, 406], [], [136, 137, 132], l),
        new(133, RCType.Overrun, "八戸上本着UP", UP, new(Arrival, false), 411, 404, [new(247, true)], [133, 132], [406], [], [132, 133], l),
        new(134, RCType.Speed, "八戸上本発", UP, new(Departure, true), 406, 404, [new(247, true)], [132], [405, 404], [], [135, 136, 139, 134], l),
        new(135, RCType.Speed, "八戸上本J進", UP, new(Pass, false), 410, 404, [new(247, true)], [132], [405, 404], [], [134, 136, 139, 135], l),
        new(136, RCType.Speed, "八戸上本通", UP, new(Pass, false), 411, 404, [new(263, true), new(248, true), new(247, true)], [134, 133, 132], [406], [], [132, 134, 135, 137, 139, 136], l),
        new(137, RCType.Speed, "八戸上副着", UP, new(Arrival, false), 411, 1185, [new(263, true), new(248, false)], [134, 542], [408, 409, 1184], [], [132, 136, 137], l),
        new(138, RCType.Overrun, "八戸上副着UP", UP, new(Arrival, false), 411, 404, [new(247, false)], [542, 132], [1184], [], [137, 138], l),
        new(139, RCType.Speed, "八戸上副発", UP, new(Departure, true), 1184, 404, [new(247, false)], [132], [404], [], [134, 135, 136, 139], l),
    ];
}
