/*
 * Describes a through station with two tracks, 20 and 121, and the routes 48 to 57 that serve it
 * and the storage tracks beside it. Row hands Stops and Controllers to the new LStation as
 * methods. A train that turns back here passes through several rows in order: 48 brings it in, 56
 * or 57 puts it away, 54 or 55 brings it out again and 52 sends it off.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>HANSHIN-LINE: its stop marks, and the routes that it sets.</summary>
static class Station03HanshinLine
{
    public static LStation Row(LLStation l) => new("HANSHIN-LINE", StationType.Home, 3, 3188, new(4337.134015, -12.752089, 10356.399069, 0, 4.718564, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// Each track has one mark for each direction. The distance is counted from the same end for
    /// both, so on track 20 the UP mark is at 71.8 and the DW mark at 273.8, and the headings
    /// differ by roughly half a turn.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 20, 71.836682, new(4243.982391, -12.752089, 10357.535063, 0, 4.559439, 0), UP, R, null, l),
        new(1, 121, 68.543907, new(4246.167471, -12.752089, 10345.377039, 0, 4.543345, 0), UP, B, null, l),
        new(2, 20, 273.810855, new(4445.327679, -12.752089, 10354.75605, 0, 1.652971, 0), DW, R, null, l),
        new(3, 121, 267.579256, new(4444.506852, -12.752089, 10344.789789, 0, 1.652971, 0), DW, B, null, l),
    ];

    /// <summary>
    /// A Pass row joins an arrival and a departure: 48 runs from 356 to 353, 49 from 353 to 351,
    /// and 50 from 356 straight to 351. If one of the three changes, the others have to follow.
    /// Setting 80 is true for the line onward and false towards storage, where 210 then chooses
    /// between route 56 (true, to track 333) and 57 (false, to track 318). Routes 54 and 55 come
    /// back to 55 and name 56, the start of 52. The route numbers carry on from 47 in
    /// Station01HanshinLine, so a row put in between would renumber the later ones.
    /// </summary>
    static LRC[] Controllers(LLRC l) =>
    [
        new(48, RCType.Speed, "桜川上着", UP, new(Arrival, false), 356, 353, [], [], [353], [], [50, 48], l),
        new(49, RCType.Speed, "桜川上発", UP, new(Departure, true), 353, 351, [new(80, true)], [120], [351, 352], [], [50, 56, 57, 48, 49], l),
        new(50, RCType.Speed, "桜川上通", UP, new(Pass, false), 356, 351, [new(80, true)], [120], [353], [], [48, 49, 56, 57, 50], l),
        new(51, RCType.Speed, "桜川下着", DW, new(Arrival, false), 50, 55, [new(67, true)], [20], [54, 55, 56], [], [53, 54, 55, 51], l),
        new(52, RCType.Speed, "桜川下発", DW, new(Departure, true), 56, 57, [], [], [57], [], [53, 51, 55, 54, 52], l),
        new(53, RCType.Speed, "桜川下通", DW, new(Pass, false), 50, 55, [new(67, true)], [20], [54, 55, 56, 57], [], [51, 52, 54, 55, 53], l),
        new(54, RCType.Shunting, "桜川引2出", DW, new(Arrival, true), 856, 55, [new(133, false), new(134, false), new(67, false)], [413, 320, 20], [56], [], [51, 53, 55, 56, 54], l),
        new(55, RCType.Shunting, "桜川引1出", DW, new(Arrival, true), 832, 55, [new(134, true), new(209, true), new(67, false)], [319, 320, 20], [56], [], [51, 53, 54, 57, 55], l),
        new(56, RCType.Shunting, "桜川引2入", UP, new(Departure, true), 353, 857, [new(80, false), new(210, true), new(133, true)], [335, 334, 333], [856], [], [49, 50, 54, 57, 48, 56], l),
        new(57, RCType.Shunting, "桜川引1入", UP, new(Departure, true), 353, 833, [new(80, false), new(210, false), new(209, false)], [335, 503, 318], [832], [], [49, 50, 55, 56, 48, 57], l),
    ];
}
