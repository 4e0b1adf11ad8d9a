/*
 * Describes Uehommachi as one LStation: Row carries the position and the ids, Stops the places
 * where trains halt, and Controllers the routes in and out. Row passes the last two as methods,
 * since each needs an owner object as its argument. Stops and routes are tied together by plain
 * numbers: the track in a stop's second value can be the one on which an arrival's path ends, as
 * track 230 is for stop 8 and route 85. Renumbering a track or a route therefore means changing
 * each place that repeats the number.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Uehommachi: its stop marks, and the routes that it sets.</summary>
static class Station08Uehommachi
{
    /// <summary>
    /// The long id list holds the end id of every route built in Controllers, and their start ids
    /// except 72, 73 and 380. Id 380 stands in Tsuruhashi's list instead, so a route may begin at
    /// an id that another station holds.
    /// </summary>
    public static LStation Row(LLStation l) => new("Uehommachi", StationType.Home, 1, 0, new(7500, 17.276, 10000, 0, 1.559452, 0), true, 0, [], [77, 78, 79, 80, 81, 82, 83, 225, 226, 227, 228, 229, 230, 231, 375, 376, 377, 378, 379, 616, 617, 618, 619, 620, 621, 622, 623, 624, 656, 657, 658, 659, 660, 661, 662, 663, 664, 665, 666, 667, 789, 790, 968, 969, 970, 971, 972, 973, 974, 975, 1109, 1132, 1182, 1253, 1254], Stops, Controllers, l);

    /// <summary>
    /// Marks 0 to 7 lie at a height of about 3.3, the level of Uehommachi-Underground, whose own
    /// list is empty; 8 to 13 lie at about 17. Those last six sit on tracks 230, 227, 71, 215, 404
    /// and 588, where routes 85 to 90 end in that order. They hold null in place of a number list,
    /// so code that reads it must allow for null.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 27, 1642.254559, new(7485.480537, 3.296015, 10080.225112, 0, 4.824183, 0), UP, R, [4], l),
        new(1, 125, 1634.603374, new(7484.130442, 3.296015, 10076.754057, 0, 4.824183, 0), UP, L, [4], l),
        new(2, 27, 1600.814894, new(7444.299555, 3.296015, 10084.84816, 0, 4.824183, 0), UP, R, [6], l),
        new(3, 125, 1593.163707, new(7442.949458, 3.296015, 10081.377106, 0, 4.824183, 0), UP, L, [6], l),
        new(4, 27, 1729.133308, new(7571.75325, 3.297616, 10070.011742, 0, 1.712168, 0.003), DW, L, [8], l),
        new(5, 27, 1770.572755, new(7612.714739, 3.296015, 10063.738197, 0, 1.72525, 0), DW, L, [10], l),
        new(6, 27, 1559.375228, new(7403.118572, 3.296015, 10089.471209, 0, 4.824183, 0), UP, R, [10], l),
        new(7, 125, 1551.724041, new(7401.768475, 3.296015, 10086.000155, 0, 4.824183, 0), UP, L, [10], l),
        new(8, 230, 10.008779, new(7574.746515, 17.276, 10022.768541, 0, 4.659157, 0), UP, B, null, l),
        new(9, 227, 10.510072, new(7572.841391, 17.275991, 10014.394471, 0, 4.657262, 0), UP, B, null, l),
        new(10, 71, 11.016329, new(7570.938714, 17.276, 10005.804725, 0, 4.64659, 0), UP, B, null, l),
        new(11, 215, 11.520995, new(7569.038716, 17.276032, 9996.978882, 0, 4.640665, 0), UP, B, null, l),
        new(12, 404, 13.038816, new(7575.119901, 17.276, 9989.856883, 0, 4.623864, 0), UP, B, null, l),
        new(13, 588, 12.559814, new(7575.21455, 17.113048, 9981.514287, 0, 4.603412, 0), UP, B, null, l),
    ];

    /// <summary>
    /// Each number and flag pair acts as a switch setting, and the flag picks the branch: with 299
    /// true route 89 ends on track 404, with 299 false route 90 ends on 588. The last id list
    /// closes with the route's own id. For 79 to 94 the others in it are exactly the routes that
    /// share a switch: 79 lists 85 because both use 57, but not 86, which uses 31, 58 and 29. A
    /// route added among these has to go into the lists of the others it shares a switch with, as
    /// well as its own.
    /// </summary>
    static LRC[] Controllers(LLRC l) =>
    [
        new(74, RCType.Speed, "上町下1着", DW, new(Arrival, false), 72, 77, [], [], [77], [], [74], l),
        new(75, RCType.Overrun, "上町下1着UP", DW, new(Arrival, false), 72, 81, [new(245, true), new(60, true)], [27, 28, 29], [77], [], [74, 75], l),
        new(76, RCType.Speed, "上町下1発", DW, new(Departure, false), 77, 81, [new(245, true), new(60, true)], [28, 29], [82], [], [77, 76], l),
        new(77, RCType.Speed, "上町下1J進", DW, new(Pass, false), 73, 81, [new(245, true), new(60, true)], [28, 29], [82], [], [76, 74, 77], l),
        new(78, RCType.Speed, "上町上2着", UP, new(Arrival, false), 380, 376, [new(59, true), new(246, true)], [126, 125], [375], [], [78], l),
        new(79, RCType.Speed, "上町下3発", DW, new(Departure, true), 661, 231, [new(57, true), new(32, true), new(30, false)], [231, 232, 75], [], [], [80, 81, 82, 83, 84, 85, 79], l),
        new(80, RCType.Speed, "上町下4発", DW, new(Departure, true), 656, 231, [new(31, false), new(32, false), new(30, false)], [233, 232, 75], [], [789], [79, 81, 82, 83, 84, 86, 80], l),
        new(81, RCType.Speed, "上町下5発", DW, new(Departure, true), 225, 231, [new(215, true), new(196, true), new(129, true), new(30, true)], [72, 73, 74, 75], [], [660], [79, 80, 82, 83, 84, 87, 81], l),
        new(82, RCType.Speed, "上町下6発", DW, new(Departure, true), 616, 231, [new(195, false), new(196, false), new(129, true), new(30, true)], [493, 73, 74, 75], [], [660, 1132], [79, 80, 81, 83, 84, 88, 82], l),
        new(83, RCType.Speed, "上町下7発", DW, new(Departure, true), 968, 231, [new(299, true), new(128, false), new(198, true), new(129, false), new(30, true)], [405, 407, 408, 74, 75], [], [660, 620, 621], [79, 80, 81, 82, 84, 89, 90, 91, 92, 93, 94, 83], l),
        new(84, RCType.Speed, "上町下8発", DW, new(Departure, true), 1253, 231, [new(299, false), new(128, false), new(198, true), new(129, false), new(30, true)], [405, 407, 408, 74, 75], [], [660, 620, 621], [79, 80, 81, 82, 83, 89, 90, 91, 92, 93, 94, 84], l),
        new(85, RCType.Speed, "上町上3着", UP, new(Arrival, false), 624, 662, [new(57, false), new(58, false), new(29, false)], [229, 296, 230], [661], [229, 230, 231, 667], [79, 86, 87, 88, 89, 90, 85], l),
        new(86, RCType.Speed, "上町上4着", UP, new(Arrival, false), 624, 657, [new(31, true), new(58, true), new(29, false)], [229, 228, 227], [656], [229, 230, 231], [80, 85, 87, 88, 89, 90, 86], l),
        new(87, RCType.Speed, "上町上5着", UP, new(Arrival, false), 624, 226, [new(215, false), new(216, false), new(199, true), new(29, true)], [218, 217, 508, 71], [225], [975, 1109], [81, 85, 86, 88, 89, 90, 87], l),
        new(88, RCType.Speed, "上町上6着", UP, new(Arrival, false), 624, 617, [new(195, true), new(216, true), new(199, true), new(29, true)], [218, 217, 216, 215], [616], [975], [82, 85, 86, 87, 89, 90, 88], l),
        new(89, RCType.Speed, "上町上7着", UP, new(Arrival, false), 624, 969, [new(299, true), new(128, false), new(198, false), new(199, false), new(29, true)], [218, 497, 407, 405, 404], [968], [], [83, 84, 85, 86, 87, 88, 90, 91, 92, 93, 94, 89], l),
        new(90, RCType.Speed, "上町上8着", UP, new(Arrival, false), 624, 1254, [new(299, false), new(128, false), new(198, false), new(199, false), new(29, true)], [218, 497, 407, 405, 588], [1253], [], [83, 84, 85, 86, 87, 88, 89, 91, 92, 93, 94, 90], l),
        new(91, RCType.Shunting, "上町上7引1出", UP, new(Arrival, true), 973, 969, [new(299, true), new(128, true)], [405, 404], [968], [], [83, 84, 89, 90, 92, 93, 94, 91], l),
        new(92, RCType.Shunting, "上町上8引1出", UP, new(Arrival, true), 973, 1254, [new(299, false), new(128, true)], [405, 588], [1253], [], [83, 84, 89, 90, 91, 93, 94, 92], l),
        new(93, RCType.Shunting, "上町上7引1入", DW, new(Departure, true), 968, 972, [new(299, true), new(128, true)], [405, 406], [973], [], [83, 84, 89, 90, 91, 92, 94, 93], l),
        new(94, RCType.Shunting, "上町上8引1入", DW, new(Departure, true), 1253, 972, [new(299, false), new(128, true)], [405, 406], [973], [], [83, 84, 89, 90, 91, 92, 93, 94], l),
    ];
}
