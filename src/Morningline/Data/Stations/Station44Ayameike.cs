/*
 * Describes Ayameike with fixed values: a station record, its stop marks and two speed routes. Row
 * hands over the builder methods uncalled, since their owners are supplied only on invocation.
 * Stop marks cover both directions, but both routes are UP.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Ayameike: its stop marks, and the routes that it sets.</summary>
static class Station44Ayameike
{
    public static LStation Row(LLStation l) => new("Ayameike", StationType.Home, 8, 20141.92, new(29679.942329, 113.953026, 13448.130633, -0.0099, 1.595187, 0), true, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 50, 4688.603181, new(29714.758814, 113.608145, 13449.08186, -0.0099, 1.595187, 0), DW, L, [4], l),
        new(1, 50, 4730.042635, new(29756.183912, 113.197901, 13448.071273, -0.0099, 1.595187, 0), DW, L, [6], l),
        new(2, 146, 4628.491644, new(29651.548803, 114.233811, 13447.022802, 0.0099, 4.73678, 0), UP, L, [6], l),
        new(3, 50, 4750.764051, new(29776.897462, 112.935324, 13447.565956, -0.016087, 1.595187, 0), DW, L, [8], l),
        new(4, 146, 4587.049595, new(29610.120414, 114.701707, 13447.978593, 0.015511, 4.73152, -0.01946), UP, L, [8], l),
    ];

    /// <summary>
    /// Both rows end at 470, the number from which Gakuemmae's UP Pass row 394 starts, so a change
    /// to it must be made in both places. The two rows name each other in the last list, with their
    /// own id at the end.
    /// </summary>
    static LRC[] Controllers(LLRC l) =>
    [
        new(395, RCType.Speed, "菖蒲上本発", UP, new(Departure, false), 471, 470, [], [], [470], [], [396, 395], l),
        new(396, RCType.Speed, "菖蒲上本通", UP, new(Pass, false), 473, 470, [], [], [470], [], [395, 396], l),
    ];
}
