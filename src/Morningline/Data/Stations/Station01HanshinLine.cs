/*
 * Sets out one station as data: its own record, eighteen stop marks and forty-eight routes. Row
 * does not call Stops or Controllers but hands them to the new LStation as methods. The tables are
 * joined by bare numbers: a stop mark's track is found again in the track lists of the routes, and
 * a route's start and end in the long list in Row. Nothing here checks one against another, so a
 * number changed in one table has to be changed in the rest. Longer ways are split over several
 * routes, such as 13, 14 and 22 inward to 尼崎1-1, and 5 then 4 outward.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>HANSHIN-LINE: its stop marks, and the routes that it sets.</summary>
static class Station01HanshinLine
{
    /// <summary>
    /// The long list holds, in ascending order and without repeats, the numbers that the routes
    /// below use as start, as end and in the two lists after their tracks. Route 1, for example,
    /// starts at 339, ends at 40 and names 502, and those three are all here. To keep that so, a
    /// route with a new number needs it added here as well. The reverse does not hold: 41 is in the
    /// list though no route below starts, ends or is cleared by way of it. As in
    /// Station00HanshinLine, the station's angle is π less than that of its stop marks.
    /// </summary>
    public static LStation Row(LLStation l) => new("HANSHIN-LINE", StationType.Home, 6, 500, new(2414.896341, -23.49882, 13630.807766, 0, 2.821526, 0), true, 0, [], [35, 36, 37, 38, 39, 40, 41, 42, 43, 339, 340, 341, 342, 343, 344, 345, 346, 347, 502, 909, 910, 911, 912, 913, 914, 915, 952, 953, 954, 1002, 1003, 1004, 1005, 1006, 1007, 1008, 1061, 1062, 1063, 1064, 1065, 1071, 1072, 1073, 1074, 1075, 1076, 1092, 1093, 1094, 1115, 1116, 1117, 1122, 1123, 1124, 1125, 1126, 1127, 1128, 1138, 1139, 1140, 1141, 1142, 1201, 1202, 1203, 1204, 1227, 1228, 1246, 1247, 1248, 1249, 1250], Stops, Controllers, l);

    /// <summary>
    /// Rows 2 to 9 take the last tracks of routes 14 to 21 in the same order, and rows 10 to 17
    /// those of routes 40 to 47: row 2 and route 14 both have 366. The third number is a distance
    /// along the track and must agree with the coordinates. Track 366 has 225 here and 5 in
    /// Station00HanshinLine, and the two points are 69.2 apart in x and 208.8 in z, which makes the
    /// same 220. Within each group of eight, neighbours stand 3.6 apart sideways (3.417 in x, 1.133
    /// in z). Doors are N except in rows 0 and 1.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 16, 5, new(2325.599592, -23.49882, 14122.69299, 0, 5.963119, 0), UP, R, null, l),
        new(1, 117, 5, new(2192.709558, -23.49882, 14078.644846, 0, 5.963119, 0), UP, B, null, l),
        new(2, 366, 225, new(2354.191773, -23.49882, 13900.399664, 0, 5.963119, 0), UP, N, null, l),
        new(3, 394, 225, new(2350.774601, -23.49882, 13899.266997, 0, 5.963119, 0), UP, N, null, l),
        new(4, 429, 225, new(2347.357428, -23.49882, 13898.134331, 0, 5.963119, 0), UP, N, null, l),
        new(5, 427, 225, new(2343.940256, -23.49882, 13897.001664, 0, 5.963119, 0), UP, N, null, l),
        new(6, 463, 225, new(2340.523084, -23.49882, 13895.868998, 0, 5.963119, 0), UP, N, null, l),
        new(7, 482, 225, new(2337.105911, -23.49882, 13894.736331, 0, 5.963119, 0), UP, N, null, l),
        new(8, 506, 225, new(2333.688739, -23.49882, 13893.603664, 0, 5.963119, 0), UP, N, null, l),
        new(9, 504, 225, new(2330.271567, -23.49882, 13892.470998, 0, 5.963119, 0), UP, N, null, l),
        new(10, 469, 45, new(2332.767259, -23.49882, 13872.228175, 0, 5.963119, 0), UP, N, null, l),
        new(11, 498, 45, new(2329.350086, -23.49882, 13871.095509, 0, 5.963119, 0), UP, N, null, l),
        new(12, 515, 45, new(2325.932914, -23.49882, 13869.962842, 0, 5.963119, 0), UP, N, null, l),
        new(13, 513, 45, new(2322.515742, -23.49882, 13868.830176, 0, 5.963119, 0), UP, N, null, l),
        new(14, 554, 45, new(2319.098569, -23.49882, 13867.697509, 0, 5.963119, 0), UP, N, null, l),
        new(15, 571, 45, new(2315.681397, -23.49882, 13866.564843, 0, 5.963119, 0), UP, N, null, l),
        new(16, 586, 45, new(2312.264225, -23.49882, 13865.432176, 0, 5.963119, 0), UP, N, null, l),
        new(17, 584, 45, new(2308.847053, -23.49882, 13864.299509, 0, 5.963119, 0), UP, N, null, l),
    ];

    /// <summary>
    /// The number and flag pairs choose the way like a branching tree. For 尼崎1-3, 102 false leaves
    /// the way to track 16, 171 true takes the half with 1-1 to 1-4, 142 false the pair 1-3 and
    /// 1-4, and 143 false picks 1-3. An arrival names the start of the departure that follows: 14
    /// ends at 911 and names 910, where 5 starts. The last list holds route numbers, the row's own
    /// at the end. It is not always mutual, as 4 names 5 but 5 does not name 4, so a new route must
    /// be weighed row by row. Numbering runs on at 48 in Station03HanshinLine.
    /// </summary>
    static LRC[] Controllers(LLRC l) =>
    [
        new(0, RCType.Speed, "尼崎下発", DW, new(Departure, true), 35, 40, [new(102, true), new(12, true), new(202, true)], [17, 18, 19], [], [], [1, 2, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 30, 0], l),
        new(1, RCType.Speed, "尼崎上発", DW, new(Departure, true), 339, 40, [new(174, true), new(201, false), new(202, false)], [118, 499, 19], [], [502], [0, 3, 4, 30, 31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 46, 47, 1], l),
        new(2, RCType.Speed, "尼崎下着", UP, new(Arrival, false), 346, 36, [new(102, true), new(12, false), new(13, false)], [156, 17, 16], [35], [1117], [0, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 39, 2], l),
        new(3, RCType.Speed, "尼崎上着", UP, new(Arrival, false), 346, 340, [new(174, true), new(201, true), new(13, true)], [119, 118, 117], [339], [], [1, 2, 13, 30, 31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 46, 47, 3], l),
        new(4, RCType.Speed, "尼崎1発", DW, new(Departure, false), 915, 40, [new(12, true), new(202, true)], [18, 19], [], [], [0, 1, 2, 13, 30, 5, 6, 7, 8, 9, 10, 11, 12, 4], l),
        new(5, RCType.Speed, "尼崎1-1発2", DW, new(Departure, true), 910, 37, [new(123, true), new(142, true), new(171, true), new(102, false)], [367, 368, 369, 17], [], [], [0, 2, 6, 7, 8, 9, 10, 11, 12, 14, 15, 16, 17, 18, 19, 20, 21, 5], l),
        new(6, RCType.Speed, "尼崎1-2発2", DW, new(Departure, true), 953, 37, [new(123, false), new(142, true), new(171, true), new(102, false)], [367, 368, 369, 17], [], [], [0, 2, 5, 7, 8, 9, 10, 11, 12, 14, 15, 16, 17, 18, 19, 20, 21, 6], l),
        new(7, RCType.Speed, "尼崎1-3発2", DW, new(Departure, true), 1007, 37, [new(143, false), new(142, false), new(171, true), new(102, false)], [428, 368, 369, 17], [], [], [0, 2, 5, 6, 8, 9, 10, 11, 12, 14, 15, 16, 17, 18, 19, 20, 21, 7], l),
        new(8, RCType.Speed, "尼崎1-4発2", DW, new(Departure, true), 1003, 37, [new(143, true), new(142, false), new(171, true), new(102, false)], [428, 368, 369, 17], [], [], [0, 2, 5, 6, 7, 9, 10, 11, 12, 14, 15, 16, 17, 18, 19, 20, 21, 8], l),
        new(9, RCType.Speed, "尼崎1-5発2", DW, new(Departure, true), 1062, 37, [new(184, true), new(211, true), new(171, false), new(102, false)], [464, 465, 369, 17], [], [], [0, 2, 5, 6, 7, 8, 10, 11, 12, 14, 15, 16, 17, 18, 19, 20, 21, 9], l),
        new(10, RCType.Speed, "尼崎1-6発2", DW, new(Departure, true), 1093, 37, [new(184, false), new(211, true), new(171, false), new(102, false)], [464, 465, 369, 17], [], [], [0, 2, 5, 6, 7, 8, 9, 11, 12, 14, 15, 16, 17, 18, 19, 20, 21, 10], l),
        new(11, RCType.Speed, "尼崎1-7発2", DW, new(Departure, true), 1127, 37, [new(212, false), new(211, false), new(171, false), new(102, false)], [505, 465, 369, 17], [], [], [0, 2, 5, 6, 7, 8, 9, 10, 12, 14, 15, 16, 17, 18, 19, 20, 21, 11], l),
        new(12, RCType.Speed, "尼崎1-8発2", DW, new(Departure, true), 1123, 37, [new(212, true), new(211, false), new(171, false), new(102, false)], [505, 465, 369, 17], [], [], [0, 2, 5, 6, 7, 8, 9, 10, 11, 14, 15, 16, 17, 18, 19, 20, 21, 12], l),
        new(13, RCType.Speed, "尼崎1着", UP, new(Arrival, false), 346, 38, [new(12, false), new(13, false)], [156, 17], [], [1117], [0, 2, 3, 4, 39, 13], l),
        new(14, RCType.Speed, "尼崎1-1着2", UP, new(Arrival, false), 346, 911, [new(123, true), new(142, true), new(171, true), new(102, false)], [369, 368, 367, 366], [910], [], [0, 2, 5, 6, 7, 8, 9, 10, 11, 12, 15, 16, 17, 18, 19, 20, 21, 13, 14], l),
        new(15, RCType.Speed, "尼崎1-2着2", UP, new(Arrival, false), 346, 954, [new(123, false), new(142, true), new(171, true), new(102, false)], [369, 368, 367, 394], [953], [], [0, 2, 5, 6, 7, 8, 9, 10, 11, 12, 14, 16, 17, 18, 19, 20, 21, 13, 15], l),
        new(16, RCType.Speed, "尼崎1-3着2", UP, new(Arrival, false), 346, 1008, [new(143, false), new(142, false), new(171, true), new(102, false)], [369, 368, 428, 429], [1007], [], [0, 2, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15, 17, 18, 19, 20, 21, 13, 16], l),
        new(17, RCType.Speed, "尼崎1-4着2", UP, new(Arrival, false), 346, 1004, [new(143, true), new(142, false), new(171, true), new(102, false)], [369, 368, 428, 427], [1003], [], [0, 2, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15, 16, 18, 19, 20, 21, 13, 17], l),
        new(18, RCType.Speed, "尼崎1-5着2", UP, new(Arrival, false), 346, 1063, [new(184, true), new(211, true), new(171, false), new(102, false)], [369, 465, 464, 463], [1062], [], [0, 2, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15, 16, 17, 19, 20, 21, 13, 18], l),
        new(19, RCType.Speed, "尼崎1-6着2", UP, new(Arrival, false), 346, 1094, [new(184, false), new(211, true), new(171, false), new(102, false)], [369, 465, 464, 482], [1093], [], [0, 2, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15, 16, 17, 18, 20, 21, 13, 19], l),
        new(20, RCType.Speed, "尼崎1-7着2", UP, new(Arrival, false), 346, 1128, [new(212, false), new(211, false), new(171, false), new(102, false)], [369, 465, 505, 506], [1127], [], [0, 2, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15, 16, 17, 18, 19, 21, 13, 20], l),
        new(21, RCType.Speed, "尼崎1-8着2", UP, new(Arrival, false), 346, 1124, [new(212, true), new(211, false), new(171, false), new(102, false)], [369, 465, 505, 504], [1123], [], [0, 2, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15, 16, 17, 18, 19, 20, 13, 21], l),
        new(22, RCType.Speed, "尼崎1-1奥着2", UP, new(Arrival, false), 346, 909, [], [], [909], [], [14, 22], l),
        new(23, RCType.Speed, "尼崎1-2奥着2", UP, new(Arrival, false), 346, 952, [], [], [952], [], [15, 23], l),
        new(24, RCType.Speed, "尼崎1-3奥着2", UP, new(Arrival, false), 346, 1006, [], [], [1006], [], [16, 24], l),
        new(25, RCType.Speed, "尼崎1-4奥着2", UP, new(Arrival, false), 346, 1002, [], [], [1002], [], [17, 25], l),
        new(26, RCType.Speed, "尼崎1-5奥着2", UP, new(Arrival, false), 346, 1061, [], [], [1061], [], [18, 26], l),
        new(27, RCType.Speed, "尼崎1-6奥着2", UP, new(Arrival, false), 346, 1092, [], [], [1092], [], [19, 27], l),
        new(28, RCType.Speed, "尼崎1-7奥着2", UP, new(Arrival, false), 346, 1126, [], [], [1126], [], [20, 28], l),
        new(29, RCType.Speed, "尼崎1-8奥着2", UP, new(Arrival, false), 346, 1122, [], [], [1122], [], [21, 29], l),
        new(30, RCType.Speed, "尼崎2発", DW, new(Departure, false), 1076, 40, [new(201, false), new(202, false)], [499, 19], [], [502], [0, 1, 3, 4, 39, 31, 32, 33, 34, 35, 36, 37, 38, 30], l),
        new(31, RCType.Speed, "尼崎2-1発2", DW, new(Departure, true), 1071, 341, [new(200, true), new(220, true), new(261, true), new(174, false)], [470, 471, 472, 118], [], [], [1, 3, 32, 33, 34, 35, 36, 37, 38, 40, 41, 42, 43, 44, 45, 46, 47, 31], l),
        new(32, RCType.Speed, "尼崎2-2発2", DW, new(Departure, true), 1115, 341, [new(200, false), new(220, true), new(261, true), new(174, false)], [470, 471, 472, 118], [], [], [1, 3, 31, 33, 34, 35, 36, 37, 38, 40, 41, 42, 43, 44, 45, 46, 47, 32], l),
        new(33, RCType.Speed, "尼崎2-3発2", DW, new(Departure, true), 1141, 341, [new(221, false), new(220, false), new(261, true), new(174, false)], [514, 471, 472, 118], [], [], [1, 3, 31, 32, 34, 35, 36, 37, 38, 40, 41, 42, 43, 44, 45, 46, 47, 33], l),
        new(34, RCType.Speed, "尼崎2-4発2", DW, new(Departure, true), 1138, 341, [new(221, true), new(220, false), new(261, true), new(174, false)], [514, 471, 472, 118], [], [], [1, 3, 31, 32, 33, 35, 36, 37, 38, 40, 41, 42, 43, 44, 45, 46, 47, 34], l),
        new(35, RCType.Speed, "尼崎2-5発2", DW, new(Departure, true), 1201, 341, [new(276, true), new(296, true), new(261, false), new(174, false)], [555, 556, 472, 118], [], [], [1, 3, 31, 32, 33, 34, 36, 37, 38, 40, 41, 42, 43, 44, 45, 46, 47, 35], l),
        new(36, RCType.Speed, "尼崎2-6発2", DW, new(Departure, true), 1227, 341, [new(276, false), new(296, true), new(261, false), new(174, false)], [555, 556, 472, 118], [], [], [1, 3, 31, 32, 33, 34, 35, 37, 38, 40, 41, 42, 43, 44, 45, 46, 47, 36], l),
        new(37, RCType.Speed, "尼崎2-7発2", DW, new(Departure, true), 1249, 341, [new(297, false), new(296, false), new(261, false), new(174, false)], [585, 556, 472, 118], [], [], [1, 3, 31, 32, 33, 34, 35, 36, 38, 40, 41, 42, 43, 44, 45, 46, 47, 37], l),
        new(38, RCType.Speed, "尼崎2-8発2", DW, new(Departure, true), 1246, 341, [new(297, true), new(296, false), new(261, false), new(174, false)], [585, 556, 472, 118], [], [], [1, 3, 31, 32, 33, 34, 35, 36, 37, 40, 41, 42, 43, 44, 45, 46, 47, 38], l),
        new(39, RCType.Speed, "尼崎2着", UP, new(Arrival, false), 346, 342, [new(201, true), new(13, true)], [119, 118], [], [], [1, 2, 3, 13, 30, 39], l),
        new(40, RCType.Speed, "尼崎2-1着2", UP, new(Arrival, false), 346, 1072, [new(200, true), new(220, true), new(261, true), new(174, false)], [472, 471, 470, 469], [1071], [], [1, 3, 31, 32, 33, 34, 35, 36, 37, 38, 41, 42, 43, 44, 45, 46, 47, 39, 40], l),
        new(41, RCType.Speed, "尼崎2-2着2", UP, new(Arrival, false), 346, 1116, [new(200, false), new(220, true), new(261, true), new(174, false)], [472, 471, 470, 498], [1115], [], [1, 3, 31, 32, 33, 34, 35, 36, 37, 38, 40, 42, 43, 44, 45, 46, 47, 39, 41], l),
        new(42, RCType.Speed, "尼崎2-3着2", UP, new(Arrival, false), 346, 1142, [new(221, false), new(220, false), new(261, true), new(174, false)], [472, 471, 514, 515], [1141], [], [1, 3, 31, 32, 33, 34, 35, 36, 37, 38, 40, 41, 43, 44, 45, 46, 47, 39, 42], l),
        new(43, RCType.Speed, "尼崎2-4着2", UP, new(Arrival, false), 346, 1139, [new(221, true), new(220, false), new(261, true), new(174, false)], [472, 471, 514, 513], [1138], [], [1, 3, 31, 32, 33, 34, 35, 36, 37, 38, 40, 41, 42, 44, 45, 46, 47, 39, 43], l),
        new(44, RCType.Speed, "尼崎2-5着2", UP, new(Arrival, false), 346, 1202, [new(276, true), new(296, true), new(261, false), new(174, false)], [472, 556, 555, 554], [1201], [], [1, 3, 31, 32, 33, 34, 35, 36, 37, 38, 40, 41, 42, 43, 45, 46, 47, 39, 44], l),
        new(45, RCType.Speed, "尼崎2-6着2", UP, new(Arrival, false), 346, 1228, [new(276, false), new(296, true), new(261, false), new(174, false)], [472, 556, 555, 571], [1227], [], [1, 3, 31, 32, 33, 34, 35, 36, 37, 38, 40, 41, 42, 43, 44, 46, 47, 39, 45], l),
        new(46, RCType.Speed, "尼崎2-7着2", UP, new(Arrival, false), 346, 1250, [new(297, false), new(296, false), new(261, false), new(174, false)], [472, 556, 585, 586], [1249], [], [1, 3, 31, 32, 33, 34, 35, 36, 37, 38, 40, 41, 42, 43, 44, 45, 47, 39, 46], l),
        new(47, RCType.Speed, "尼崎2-8着2", UP, new(Arrival, false), 346, 1247, [new(297, true), new(296, false), new(261, false), new(174, false)], [472, 556, 585, 584], [1246], [], [1, 3, 31, 32, 33, 34, 35, 36, 37, 38, 40, 41, 42, 43, 44, 45, 46, 39, 47], l),
    ];
}
