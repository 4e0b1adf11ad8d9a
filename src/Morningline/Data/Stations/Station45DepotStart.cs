/*
 * Describes the DEPOT-START yard with fixed values: a station record, eighteen stop marks and
 * forty speed routes. Row passes the two builders on uncalled, and each is given its owner when
 * invoked. The routes fall into a throat set (397 to 401, 410, 419 and 428) and two berth groups,
 * 1-1 to 1-8 and 2-1 to 2-8, each berth having a departure row and an arrival row. Stops and
 * routes are tied together only by matching numbers, so an id changed in one table must be changed
 * in the other.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>DEPOT-START: its stop marks, and the routes that it sets.</summary>
static class Station45DepotStart
{
    /// <summary>
    /// The heading 1.443383 is in radians and lies half a turn from the 4.584976 used by the stop
    /// marks below (the difference is 3.141593), so the record and its marks face opposite ways
    /// along the same line. The 500 here does not continue the rising distances of the neighbouring
    /// stations (20141.92 at Ayameike, 22600 at Yamato-Saidaiji), so do not order stations by this
    /// value alone.
    /// </summary>
    public static LStation Row(LLStation l) => new("DEPOT-START", StationType.Home, 13, 500, new(18419.662617, 44.690141, 12239.195213, 0, 1.443383, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// The second argument is the last id in the ninth argument of the matching arrival route:
    /// index 0 has 92 as in route 399, index 1 has 0 as in 400, indexes 2 to 9 follow 411 to 418,
    /// and 10 to 17 follow 429 to 436. Keep that order when adding a berth. From index 2 on, marks
    /// stand 3.6 apart (x step 0.457448, z step 3.570818), except for a step of 4.0 between indexes
    /// 9 and 10, where the second group begins.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 92, 127.303857, new(17919.780314, 44.690141, 12245.728691, 0, 4.584976, 0), UP, R, null, l),
        new(1, 0, 127.303857, new(17937.569962, 44.690141, 12106.863547, 0, 4.584976, 0), UP, B, null, l),
        new(2, 535, 5, new(17925.218863, 44.690141, 12203.275638, 0, 4.584976, 0), UP, N, null, l),
        new(3, 553, 5, new(17925.676311, 44.690141, 12199.70482, 0, 4.584976, 0), UP, N, null, l),
        new(4, 570, 5, new(17926.133759, 44.690141, 12196.134002, 0, 4.584976, 0), UP, N, null, l),
        new(5, 568, 5, new(17926.591207, 44.690141, 12192.563184, 0, 4.584976, 0), UP, N, null, l),
        new(6, 609, 5, new(17927.048655, 44.690141, 12188.992366, 0, 4.584976, 0), UP, N, null, l),
        new(7, 620, 5, new(17927.506103, 44.690141, 12185.421548, 0, 4.584976, 0), UP, N, null, l),
        new(8, 637, 5, new(17927.963551, 44.690141, 12181.85073, 0, 4.584976, 0), UP, N, null, l),
        new(9, 635, 5, new(17928.420999, 44.690141, 12178.279912, 0, 4.584976, 0), UP, N, null, l),
        new(10, 10, 5, new(17928.929275, 44.690141, 12174.312336, 0, 4.584976, 0), UP, N, null, l),
        new(11, 626, 5, new(17929.386723, 44.690141, 12170.741518, 0, 4.584976, 0), UP, N, null, l),
        new(12, 639, 5, new(17929.844171, 44.690141, 12167.1707, 0, 4.584976, 0), UP, N, null, l),
        new(13, 14, 5, new(17930.301619, 44.690141, 12163.599882, 0, 4.584976, 0), UP, N, null, l),
        new(14, 251, 5, new(17930.759067, 44.690141, 12160.029064, 0, 4.584976, 0), UP, N, null, l),
        new(15, 292, 5, new(17931.216515, 44.690141, 12156.458246, 0, 4.584976, 0), UP, N, null, l),
        new(16, 324, 5, new(17931.673963, 44.690141, 12152.887428, 0, 4.584976, 0), UP, N, null, l),
        new(17, 322, 5, new(17932.131411, 44.690141, 12149.31661, 0, 4.584976, 0), UP, N, null, l),
    ];

    /// <summary>
    /// Throat rows list each other exactly when they need the same numbered pair in opposite
    /// states: 397 and 398 clash over 344, while 397 and 400 share no pair and are not listed.
    /// Within a berth group every row lists all the others, even 402 and 411, whose pairs are
    /// identical. Links between berth and throat are one-way: 401 lists 402 to 409, and 411 to 418
    /// list 410, with no entry back. Three pairs select a berth: 324 true gives 1-1 to 1-4, 274
    /// true narrows to 1-1 or 1-2, and 260 true picks 1-1.
    /// </summary>
    static LRC[] Controllers(LLRC l) =>
    [
        new(397, RCType.Speed, "長田下発", DW, new(Departure, false), 277, 280, [new(240, true), new(160, true), new(344, true)], [93, 94, 95], [], [], [398, 399, 401, 410, 419, 397], l),
        new(398, RCType.Speed, "長田上発", DW, new(Departure, false), 0, 280, [new(0, true), new(343, false), new(344, false)], [1, 627, 95], [], [], [397, 400, 401, 419, 428, 398], l),
        new(399, RCType.Speed, "長田下着", UP, new(Arrival, false), 5, 277, [new(240, true), new(160, false), new(161, false)], [454, 93, 92], [277, 278], [], [397, 400, 401, 410, 428, 399], l),
        new(400, RCType.Speed, "長田上着", UP, new(Arrival, false), 5, 0, [new(0, true), new(343, true), new(161, true)], [2, 1, 0], [0, 1, 2, 3], [], [398, 399, 410, 419, 428, 400], l),
        new(401, RCType.Speed, "長田1発", DW, new(Departure, false), 1178, 280, [new(240, false), new(160, true), new(344, true)], [93, 94, 95], [], [], [397, 398, 399, 410, 419, 402, 403, 404, 405, 406, 407, 408, 409, 401], l),
        new(402, RCType.Speed, "長田1-1発2", DW, new(Departure, true), 1173, 1177, [new(260, true), new(274, true), new(324, true)], [536, 537, 538], [], [], [403, 404, 405, 406, 407, 408, 409, 411, 412, 413, 414, 415, 416, 417, 418, 402], l),
        new(403, RCType.Speed, "長田1-2発2", DW, new(Departure, true), 1199, 1177, [new(260, false), new(274, true), new(324, true)], [536, 537, 538], [], [], [402, 404, 405, 406, 407, 408, 409, 411, 412, 413, 414, 415, 416, 417, 418, 403], l),
        new(404, RCType.Speed, "長田1-3発2", DW, new(Departure, true), 1225, 1177, [new(275, false), new(274, false), new(324, true)], [569, 537, 538], [], [], [402, 403, 405, 406, 407, 408, 409, 411, 412, 413, 414, 415, 416, 417, 418, 404], l),
        new(405, RCType.Speed, "長田1-4発2", DW, new(Departure, true), 1222, 1177, [new(275, true), new(274, false), new(324, true)], [569, 537, 538], [], [], [402, 403, 404, 406, 407, 408, 409, 411, 412, 413, 414, 415, 416, 417, 418, 405], l),
        new(406, RCType.Speed, "長田1-5発2", DW, new(Departure, true), 1290, 1177, [new(335, true), new(352, true), new(324, false)], [610, 611, 538], [], [], [402, 403, 404, 405, 407, 408, 409, 411, 412, 413, 414, 415, 416, 417, 418, 406], l),
        new(407, RCType.Speed, "長田1-6発2", DW, new(Departure, true), 1306, 1177, [new(335, false), new(352, true), new(324, false)], [610, 611, 538], [], [], [402, 403, 404, 405, 406, 408, 409, 411, 412, 413, 414, 415, 416, 417, 418, 407], l),
        new(408, RCType.Speed, "長田1-7発2", DW, new(Departure, true), 1332, 1177, [new(353, false), new(352, false), new(324, false)], [636, 611, 538], [], [], [402, 403, 404, 405, 406, 407, 409, 411, 412, 413, 414, 415, 416, 417, 418, 408], l),
        new(409, RCType.Speed, "長田1-8発2", DW, new(Departure, true), 1329, 1177, [new(353, true), new(352, false), new(324, false)], [636, 611, 538], [], [], [402, 403, 404, 405, 406, 407, 408, 411, 412, 413, 414, 415, 416, 417, 418, 409], l),
        new(410, RCType.Speed, "長田1着", UP, new(Arrival, false), 5, 1179, [new(240, false), new(160, false), new(161, false)], [454, 93, 538], [], [], [397, 399, 400, 401, 428, 410], l),
        new(411, RCType.Speed, "長田1-1着2", UP, new(Arrival, false), 5, 1174, [new(260, true), new(274, true), new(324, true)], [537, 536, 535], [1173], [], [402, 403, 404, 405, 406, 407, 408, 409, 412, 413, 414, 415, 416, 417, 418, 410, 411], l),
        new(412, RCType.Speed, "長田1-2着2", UP, new(Arrival, false), 5, 1200, [new(260, false), new(274, true), new(324, true)], [537, 536, 553], [1199], [], [402, 403, 404, 405, 406, 407, 408, 409, 411, 413, 414, 415, 416, 417, 418, 410, 412], l),
        new(413, RCType.Speed, "長田1-3着2", UP, new(Arrival, false), 5, 1226, [new(275, false), new(274, false), new(324, true)], [537, 569, 570], [1225], [], [402, 403, 404, 405, 406, 407, 408, 409, 411, 412, 414, 415, 416, 417, 418, 410, 413], l),
        new(414, RCType.Speed, "長田1-4着2", UP, new(Arrival, false), 5, 1223, [new(275, true), new(274, false), new(324, true)], [537, 569, 568], [1222], [], [402, 403, 404, 405, 406, 407, 408, 409, 411, 412, 413, 415, 416, 417, 418, 410, 414], l),
        new(415, RCType.Speed, "長田1-5着2", UP, new(Arrival, false), 5, 1291, [new(335, true), new(352, true), new(324, false)], [611, 610, 609], [1290], [], [402, 403, 404, 405, 406, 407, 408, 409, 411, 412, 413, 414, 416, 417, 418, 410, 415], l),
        new(416, RCType.Speed, "長田1-6着2", UP, new(Arrival, false), 5, 1307, [new(335, false), new(352, true), new(324, false)], [611, 610, 620], [1306], [], [402, 403, 404, 405, 406, 407, 408, 409, 411, 412, 413, 414, 415, 417, 418, 410, 416], l),
        new(417, RCType.Speed, "長田1-7着2", UP, new(Arrival, false), 5, 1333, [new(353, false), new(352, false), new(324, false)], [611, 636, 637], [1332], [], [402, 403, 404, 405, 406, 407, 408, 409, 411, 412, 413, 414, 415, 416, 418, 410, 417], l),
        new(418, RCType.Speed, "長田1-8着2", UP, new(Arrival, false), 5, 1330, [new(353, true), new(352, false), new(324, false)], [611, 636, 635], [1329], [], [402, 403, 404, 405, 406, 407, 408, 409, 411, 412, 413, 414, 415, 416, 417, 410, 418], l),
        new(419, RCType.Speed, "長田2発", DW, new(Departure, false), 30, 280, [new(0, false), new(343, false), new(344, false)], [1, 627, 95], [], [], [397, 398, 400, 401, 428, 420, 421, 422, 423, 424, 425, 426, 427, 419], l),
        new(420, RCType.Speed, "長田2-1発2", DW, new(Departure, true), 25, 29, [new(342, true), new(1, true), new(37, true)], [11, 12, 13], [], [], [421, 422, 423, 424, 425, 426, 427, 429, 430, 431, 432, 433, 434, 435, 436, 420], l),
        new(421, RCType.Speed, "長田2-2発2", DW, new(Departure, true), 1315, 29, [new(342, false), new(1, true), new(37, true)], [11, 12, 13], [], [], [420, 422, 423, 424, 425, 426, 427, 429, 430, 431, 432, 433, 434, 435, 436, 421], l),
        new(422, RCType.Speed, "長田2-3発2", DW, new(Departure, true), 1336, 29, [new(355, false), new(1, false), new(37, true)], [15, 12, 13], [], [], [420, 421, 423, 424, 425, 426, 427, 429, 430, 431, 432, 433, 434, 435, 436, 422], l),
        new(423, RCType.Speed, "長田2-4発2", DW, new(Departure, true), 32, 29, [new(355, true), new(1, false), new(37, true)], [15, 12, 13], [], [], [420, 421, 422, 424, 425, 426, 427, 429, 430, 431, 432, 433, 434, 435, 436, 423], l),
        new(424, RCType.Speed, "長田2-5発2", DW, new(Departure, true), 699, 29, [new(55, true), new(69, true), new(37, false)], [252, 253, 13], [], [], [420, 421, 422, 423, 425, 426, 427, 429, 430, 431, 432, 433, 434, 435, 436, 424], l),
        new(425, RCType.Speed, "長田2-6発2", DW, new(Departure, true), 783, 29, [new(55, false), new(69, true), new(37, false)], [252, 253, 13], [], [], [420, 421, 422, 423, 424, 426, 427, 429, 430, 431, 432, 433, 434, 435, 436, 425], l),
        new(426, RCType.Speed, "長田2-7発2", DW, new(Departure, true), 843, 29, [new(70, false), new(69, false), new(37, false)], [323, 253, 13], [], [], [420, 421, 422, 423, 424, 425, 427, 429, 430, 431, 432, 433, 434, 435, 436, 426], l),
        new(427, RCType.Speed, "長田2-8発2", DW, new(Departure, true), 840, 29, [new(70, true), new(69, false), new(37, false)], [323, 253, 13], [], [], [420, 421, 422, 423, 424, 425, 426, 429, 430, 431, 432, 433, 434, 435, 436, 427], l),
        new(428, RCType.Speed, "長田2着", UP, new(Arrival, false), 5, 31, [new(0, false), new(343, true), new(161, true)], [2, 1, 13], [], [], [398, 399, 400, 410, 419, 428], l),
        new(429, RCType.Speed, "長田2-1着2", UP, new(Arrival, false), 5, 26, [new(342, true), new(1, true), new(37, true)], [12, 11, 10], [25], [], [420, 421, 422, 423, 424, 425, 426, 427, 430, 431, 432, 433, 434, 435, 436, 428, 429], l),
        new(430, RCType.Speed, "長田2-2着2", UP, new(Arrival, false), 5, 1316, [new(342, false), new(1, true), new(37, true)], [12, 11, 626], [1315], [], [420, 421, 422, 423, 424, 425, 426, 427, 429, 431, 432, 433, 434, 435, 436, 428, 430], l),
        new(431, RCType.Speed, "長田2-3着2", UP, new(Arrival, false), 5, 1337, [new(355, false), new(1, false), new(37, true)], [12, 15, 639], [1336], [], [420, 421, 422, 423, 424, 425, 426, 427, 429, 430, 432, 433, 434, 435, 436, 428, 431], l),
        new(432, RCType.Speed, "長田2-4着2", UP, new(Arrival, false), 5, 33, [new(355, true), new(1, false), new(37, true)], [12, 15, 14], [32], [], [420, 421, 422, 423, 424, 425, 426, 427, 429, 430, 431, 433, 434, 435, 436, 428, 432], l),
        new(433, RCType.Speed, "長田2-5着2", UP, new(Arrival, false), 5, 700, [new(55, true), new(69, true), new(37, false)], [253, 252, 251], [699], [], [420, 421, 422, 423, 424, 425, 426, 427, 429, 430, 431, 432, 434, 435, 436, 428, 433], l),
        new(434, RCType.Speed, "長田2-6着2", UP, new(Arrival, false), 5, 784, [new(55, false), new(69, true), new(37, false)], [253, 252, 292], [783], [], [420, 421, 422, 423, 424, 425, 426, 427, 429, 430, 431, 432, 433, 435, 436, 428, 434], l),
        new(435, RCType.Speed, "長田2-7着2", UP, new(Arrival, false), 5, 844, [new(70, false), new(69, false), new(37, false)], [253, 323, 324], [843], [], [420, 421, 422, 423, 424, 425, 426, 427, 429, 430, 431, 432, 433, 434, 436, 428, 435], l),
        new(436, RCType.Speed, "長田2-8着2", UP, new(Arrival, false), 5, 841, [new(70, true), new(69, false), new(37, false)], [253, 323, 322], [840], [], [420, 421, 422, 423, 424, 425, 426, 427, 429, 430, 431, 432, 433, 434, 435, 428, 436], l),
    ];
}
