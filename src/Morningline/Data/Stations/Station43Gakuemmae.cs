/*
 * Describes Gakuemmae with fixed values: a station record, its stop marks and four speed routes.
 * Row hands over the two builder methods uncalled, and each receives its owner when it is invoked.
 * Routes refer to one another by id, and the ids run on into Ayameike's, so renumbering has
 * effects outside this station.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Gakuemmae: its stop marks, and the routes that it sets.</summary>
static class Station43Gakuemmae
{
    public static LStation Row(LLStation l) => new("Gakuemmae", StationType.Home, 8, 19120, new(28664.127233, 130.153297, 13349.10202, -0.01, 1.452146, 0), true, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 50, 3696.060205, new(28727.83235, 129.510806, 13358.509113, -0.01, 1.452146, 0), DW, L, [4], l),
        new(1, 146, 3575.295392, new(28604.825556, 130.343135, 13340.19962, 0, 4.591031, -0.01445), UP, L, [4], l),
        new(2, 146, 3554.583678, new(28584.274464, 130.350531, 13337.625576, 0, 4.583738, -0.02832), UP, L, [8], l),
        new(3, 50, 3716.778955, new(28748.404404, 129.303621, 13360.961512, -0.01, 1.452146, 0), DW, L, [10], l),
        new(4, 146, 3513.211892, new(28543.320655, 130.361589, 13331.770199, 0, 4.55454, -0.049), UP, L, [10], l),
    ];

    /// <summary>
    /// Each direction has a Departure row and a Pass row that end at the same number but start
    /// apart: 391 runs from 173 to 174, 393 from 171 to 174. The last list names the other row of
    /// that direction, then the row itself.
    /// </summary>
    static LRC[] Controllers(LLRC l) =>
    [
        new(391, RCType.Speed, "学園下本発", DW, new(Departure, false), 173, 174, [], [], [174], [], [393, 391], l),
        new(392, RCType.Speed, "学園上本発", UP, new(Departure, false), 468, 467, [], [], [467], [], [394, 392], l),
        new(393, RCType.Speed, "学園下本通", DW, new(Pass, false), 171, 174, [], [], [174], [], [391, 393], l),
        new(394, RCType.Speed, "学園上本通", UP, new(Pass, false), 470, 467, [], [], [467], [], [392, 394], l),
    ];
}
