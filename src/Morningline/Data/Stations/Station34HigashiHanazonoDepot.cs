using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Higashi-Hanazono_Depot: its stop marks, and the routes that it sets.</summary>
static class Station34HigashiHanazonoDepot
{
    public static LStation Row(LLStation l) => new("Higashi-Hanazono_Depot", StationType.Signal, 68, 0, new(17774.190868, 6.533169, 9550.952749, 0, 0.215838, 0), false, 0, [31], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 290, 11.000151, new(17767.484996, 6.533169, 9562.660572, 0, 3.352195, 0), UP, N, null, l),
        new(1, 288, 11.000151, new(17771.392282, 6.533169, 9561.803887, 0, 3.352195, 0), UP, N, null, l),
        new(2, 285, 10, new(17776.332529, 6.533169, 9560.720722, 0, 3.357431, 0), UP, N, null, l),
        new(3, 456, 9, new(17780.239718, 6.533169, 9559.864057, 0, 3.357431, 0), UP, N, null, l),
    ];

    static LRC[] Controllers(LLRC l) =>
    [
        new(285, RCType.Shunting, "東花13K-11出", DW, new(Departure, true), 780, 877, [new(52, false), new(51, false), new(50, false), new(90, false), new(124, true)], [289, 287, 64, 346, 347], [878], [], [286, 287, 288, 289, 290, 291, 292, 222, 223, 236, 237, 250, 251, 264, 265, 285], l),
        new(286, RCType.Shunting, "東花14K-11出", DW, new(Departure, true), 777, 877, [new(52, true), new(51, false), new(50, false), new(90, false), new(124, true)], [289, 287, 64, 346, 347], [878], [], [285, 287, 288, 289, 290, 291, 292, 222, 223, 236, 237, 250, 251, 264, 265, 286], l),
        new(287, RCType.Shunting, "東花15K-11出", DW, new(Departure, true), 773, 877, [new(164, true), new(51, true), new(50, false), new(90, false), new(124, true)], [286, 287, 64, 346, 347], [878], [], [285, 286, 288, 289, 290, 291, 292, 222, 223, 236, 237, 250, 251, 264, 265, 287], l),
        new(288, RCType.Shunting, "東花16K-11出", DW, new(Departure, true), 1049, 877, [new(164, false), new(51, true), new(50, false), new(90, false), new(124, true)], [286, 287, 64, 346, 347], [878], [], [285, 286, 287, 289, 290, 291, 292, 222, 223, 236, 237, 250, 251, 264, 265, 288], l),
        new(289, RCType.Shunting, "東花11-13K入", UP, new(Arrival, true), 878, 781, [new(52, false), new(51, false), new(50, false), new(90, false), new(124, true)], [346, 64, 287, 289, 290], [780], [], [285, 286, 287, 288, 290, 291, 292, 222, 223, 236, 237, 250, 251, 264, 265, 289], l),
        new(290, RCType.Shunting, "東花11-14K入", UP, new(Arrival, true), 878, 778, [new(52, true), new(51, false), new(50, false), new(90, false), new(124, true)], [346, 64, 287, 289, 288], [777], [], [285, 286, 287, 288, 289, 291, 292, 222, 223, 236, 237, 250, 251, 264, 265, 290], l),
        new(291, RCType.Shunting, "東花11-15K入", UP, new(Arrival, true), 878, 774, [new(164, true), new(51, true), new(50, false), new(90, false), new(124, true)], [346, 64, 287, 286, 285], [773], [], [285, 286, 287, 288, 289, 290, 292, 222, 223, 236, 237, 250, 251, 264, 265, 291], l),
        new(292, RCType.Shunting, "東花11-16K入", UP, new(Arrival, true), 878, 1050, [new(164, false), new(51, true), new(50, false), new(90, false), new(124, true)], [346, 64, 287, 286, 456], [1049], [], [285, 286, 287, 288, 289, 290, 291, 222, 223, 236, 237, 250, 251, 264, 265, 292], l),
    ];
}
