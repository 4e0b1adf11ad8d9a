/*
 * Covers Fuse on two levels with one table of stops and one of routes, while a second row of the
 * same name has neither. Tracks 32, 131, 594 and 598 are marked at a height of about 19.5 and
 * serve routes 108 to 115; 79, 222, 573 and 597 are marked near 12.2 and serve routes 116 to 123.
 * Row joins both tables to the station's ids, and the tables share their track numbers. The name
 * alone does not identify this row, but its StationType differs from the other's.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Fuse: its stop marks, and the routes that it sets.</summary>
static class Station16Fuse
{
    /// <summary>
    /// Some routes enter from ids outside this list: 92 and 241 are in Tsuruhashi's and 402 is in
    /// Yaenosato's, so renumbering ids at either neighbour reaches into Controllers here.
    /// </summary>
    public static LStation Row(LLStation l) => new("Fuse", StationType.Home, 1, 4064.67, new(11553.707574, 12.202813, 9818.039193, 0, 1.562603, 0), false, 0, [], [93, 94, 95, 96, 97, 98, 99, 100, 101, 102, 242, 243, 244, 245, 246, 247, 248, 249, 250, 251, 390, 391, 392, 393, 394, 395, 396, 397, 398, 399, 633, 634, 635, 636, 637, 638, 639, 640, 641, 642, 1230, 1231, 1232, 1261, 1262, 1263, 1264, 1266, 1267, 1268, 1269, 1270, 1271, 1272, 1273], Stops, Controllers, l);

    /// <summary>
    /// Marks with N and null lie on tracks of the through routes, such as 32 for 108 and 131 for
    /// 112. Those with R and a number lie on the tracks where arrivals 109, 113, 117 and 121 end.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 598, 110.745107, new(11473.753694, 19.489137, 9802.329113, 0, 4.75973, 0), UP, R, [6], l),
        new(1, 597, 121.948083, new(11475.00895, 12.214315, 9801.69285, 0, 4.750653, -0.021562), UP, R, [6], l),
        new(2, 594, 235.079684, new(11598.00582, 19.489137, 9819.164415, 0, 1.586198, 0), DW, R, [8], l),
        new(3, 573, 248.242848, new(11599.143232, 12.225233, 9816.561934, 0, 1.640008, 0.042), DW, R, [8], l),
        new(4, 594, 276.785913, new(11639.707102, 19.489137, 9818.522094, 0, 1.586198, 0), DW, R, [10], l),
        new(5, 598, 69.20701, new(11432.291624, 19.489137, 9804.8302, 0, 4.778599, 0), UP, R, [10], l),
        new(6, 573, 289.592034, new(11640.270004, 12.225233, 9812.351221, 0, 1.705641, 0.042), DW, R, [10], l),
        new(7, 597, 80.45451, new(11433.552922, 12.202813, 9803.456685, 0, 4.755753, 0), UP, R, [10], l),
        new(8, 32, 69.161362, new(11432.158182, 19.489136, 9821.116816, 0, 4.685991, 0), UP, N, null, l),
        new(9, 32, 277.151382, new(11640.110938, 19.489136, 9822.113525, 0, 1.586055, 0), DW, N, null, l),
        new(10, 131, 66.18381, new(11429.169485, 19.489136, 9801.428985, 0, 4.778742, 0), UP, N, null, l),
        new(11, 79, 290.071215, new(11640.780798, 12.225233, 9816.829808, 0, 1.697196, 0.042), DW, N, null, l),
        new(12, 222, 80.507476, new(11433.582509, 12.202813, 9799.850292, 0, 4.755897, 0), UP, N, null, l),
    ];

    /// <summary>
    /// Routes come in fours: through, arrival, overrun, departure. An arrival's first id list holds
    /// the start of the departure that follows, as 1262 links 109 to 111. The overrun keeps the
    /// arrival's start but takes the departure's switches and end, and its path is the arrival's
    /// last track plus the departure's path: 594, then 595 and 33 for 110. A change to an arrival
    /// or departure therefore carries over to its overrun. An overrun's last list holds just the
    /// arrival and itself, and the other routes leave it out of theirs.
    /// </summary>
    static LRC[] Controllers(LLRC l) =>
    [
        new(108, RCType.Speed, "布奈下本通", DW, new(Pass, false), 92, 100, [new(304, true), new(305, true)], [32, 33], [98], [], [109, 111, 108], l),
        new(109, RCType.Speed, "布奈下副着1", DW, new(Arrival, false), 92, 1261, [new(304, false)], [594], [1262], [], [108, 109], l),
        new(110, RCType.Overrun, "布奈下副着UP", DW, new(Arrival, false), 92, 100, [new(313, true), new(305, false)], [594, 595, 33], [1262], [], [109, 110], l),
        new(111, RCType.Speed, "布奈下副発", DW, new(Departure, true), 1262, 100, [new(313, true), new(305, false)], [595, 33], [], [], [108, 111], l),
        new(112, RCType.Speed, "布奈上本通", UP, new(Pass, false), 401, 393, [new(311, true), new(310, true)], [131, 130], [395], [], [113, 115, 112], l),
        new(113, RCType.Speed, "布奈上副着1", UP, new(Arrival, false), 402, 1271, [new(311, false), new(312, true)], [599, 598], [1270], [], [112, 113], l),
        new(114, RCType.Overrun, "布奈上副着UP", UP, new(Arrival, false), 402, 393, [new(310, false)], [598, 130], [1270], [], [113, 114], l),
        new(115, RCType.Speed, "布奈上副発", UP, new(Departure, true), 1270, 393, [new(310, false)], [130], [], [], [112, 115], l),
        new(116, RCType.Speed, "布阪下本通", DW, new(Pass, false), 241, 249, [new(279, true), new(280, true)], [79, 80], [247], [], [117, 119, 116], l),
        new(117, RCType.Speed, "布阪下副着", DW, new(Arrival, false), 241, 1230, [new(279, false)], [573], [1231], [], [116, 117], l),
        new(118, RCType.Overrun, "布阪下副着UP", DW, new(Arrival, false), 241, 249, [new(280, false)], [573, 80], [1231], [], [117, 118], l),
        new(119, RCType.Speed, "布阪下副発", DW, new(Departure, true), 1231, 249, [new(280, false)], [80], [], [], [116, 119], l),
        new(120, RCType.Speed, "布阪上本通", UP, new(Pass, false), 645, 636, [new(309, true), new(308, true)], [222, 221], [638], [], [121, 123, 120], l),
        new(121, RCType.Speed, "布阪上副着", UP, new(Arrival, false), 645, 1268, [new(309, false)], [597], [1267], [], [120, 121], l),
        new(122, RCType.Overrun, "布阪上副着UP", UP, new(Arrival, false), 645, 636, [new(308, false)], [597, 221], [1267], [], [121, 122], l),
        new(123, RCType.Speed, "布阪上副発", UP, new(Departure, true), 1267, 636, [new(308, false)], [221], [], [], [120, 123], l),
    ];
}
