using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Ishikiri: its stop marks, and the routes that it sets.</summary>
static class Station30Ishikiri
{
    public static LStation Row(LLStation l) => new("Ishikiri", StationType.Home, 8, 10128, new(19970.079747, 103.968407, 12030.411901, 0.01, 0.631122, 0), true, 0, [], [142, 143, 144, 145, 146, 147, 148, 149, 150, 151, 152, 153, 432, 433, 434, 435, 436, 437, 438, 439, 440, 441, 442, 443, 1233, 1234, 1235, 1278, 1279, 1280, 1302], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 574, 232.941638, new(19986.901736, 104.388946, 12069.716132, 0.01, 0.726207, 0.007), DW, R, [6], l),
        new(1, 46, 230.206347, new(19994.542932, 104.421294, 12063.287258, 0.01, 0.699469, 0.08), DW, L, [6], l),
        new(2, 574, 275.125363, new(20016.348046, 104.810777, 12099.89727, 0.01, 0.819944, 0.007), DW, R, [8], l),
        new(3, 46, 271.718987, new(20022.290247, 104.824501, 12094.152247, 0.01, 0.761429, 0.057911), DW, L, [8], l),
        new(4, 141, 109.027811, new(19929.590907, 103.206282, 11961.775395, -0.01, 3.646356, -0.06227), UP, L, null, l),
        new(5, 602, 109.129516, new(19936.968909, 103.19001, 11957.763953, -0.01, 3.703544, -0.007), UP, R, null, l),
        new(6, 602, 271.628595, new(20032.581363, 104.814973, 12088.993713, 0.01, 0.697361, 0.007), DW, L, null, l),
    ];

    static LRC[] Controllers(LLRC l) =>
    [
        new(196, RCType.Speed, "石切下本着1", DW, new(Arrival, false), 141, 146, [new(331, true), new(281, true)], [45, 46], [147], [], [200, 201, 212, 196], l),
        new(197, RCType.Overrun, "石切下本着UP", DW, new(Arrival, false), 141, 149, [new(282, true)], [46, 47], [147], [], [196, 197], l),
        new(198, RCType.Speed, "石切下本発", DW, new(Departure, true), 147, 149, [new(282, true)], [47], [150], [], [199, 200, 203, 198], l),
        new(199, RCType.Speed, "石切下本J進", DW, new(Pass, false), 142, 149, [new(282, true)], [47], [150], [], [198, 200, 203, 199], l),
        new(200, RCType.Speed, "石切下本通", DW, new(Pass, false), 141, 149, [new(331, true), new(281, true), new(282, true)], [45, 46, 47], [144, 145, 146, 147, 148, 149, 150], [], [196, 198, 199, 201, 203, 212, 200], l),
        new(201, RCType.Speed, "石切下副着1", DW, new(Arrival, false), 141, 1233, [new(331, true), new(281, false)], [45, 574], [1234], [], [196, 200, 212, 201], l),
        new(202, RCType.Overrun, "石切下副着UP", DW, new(Arrival, false), 141, 149, [new(282, false)], [574, 47], [1234], [], [201, 202], l),
        new(203, RCType.Speed, "石切下副発", DW, new(Departure, true), 1234, 149, [new(282, false)], [47], [150], [], [198, 199, 200, 203], l),
        new(204, RCType.Speed, "石切上本着", UP, new(Arrival, false), 443, 439, [new(317, true)], [141], [438], [], [208, 209, 204], l),
        new(205, RCType.Overrun, "石切上本着UP", UP, new(Arrival, false), 443, 435, [new(316, true), new(330, true)], [141, 140, 139], [438], [], [204, 205], l),
        new(206, RCType.Speed, "石切上本発", UP, new(Departure, true), 438, 435, [new(316, true), new(330, true)], [140, 139], [434], [], [207, 208, 211, 212, 206], l),
        new(207, RCType.Speed, "石切上本J進", UP, new(Pass, false), 442, 435, [new(316, true), new(330, true)], [140, 139], [434], [], [206, 208, 211, 212, 207], l),
        new(208, RCType.Speed, "石切上本通", UP, new(Pass, false), 443, 435, [new(317, true), new(316, true), new(330, true)], [141, 140, 139], [440, 439, 438, 437, 436, 435, 434], [], [204, 206, 207, 209, 211, 212, 208], l),
        new(209, RCType.Speed, "石切上副着", UP, new(Arrival, false), 443, 1280, [new(317, false)], [602], [1279], [], [204, 208, 209], l),
        new(210, RCType.Overrun, "石切上副着UP", UP, new(Arrival, false), 443, 435, [new(316, false), new(330, true)], [602, 140, 139], [1279], [], [209, 210], l),
        new(211, RCType.Speed, "石切上副発", UP, new(Departure, true), 1279, 435, [new(316, false), new(330, true)], [140, 139], [434], [], [206, 207, 208, 212, 211], l),
        new(212, RCType.Speed, "石切上下副発", UP, new(Departure, true), 1234, 435, [new(281, false), new(331, false), new(330, false)], [45, 617, 139], [434], [], [196, 200, 201, 206, 207, 208, 211, 212], l),
    ];
}
