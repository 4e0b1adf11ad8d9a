/*
 * Describes a station with three platform tracks, 163, 24 and 123, and its routes 58 to 73. Row
 * hands Stops and Controllers to the new LStation as methods. Tracks 163 and 24 are used in both
 * directions, and 123 has marks for UP alone. The tables meet through bare track and route
 * numbers, which nothing here checks, so a change in one has to be carried into the others. Routes
 * 70 to 73 are the shunting moves between the platforms and the place that starts at 924.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Namba: its stop marks, and the routes that it sets.</summary>
static class Station05Namba
{
    /// <summary>
    /// The list holds the start and end numbers of the routes below, with the exception of 57,
    /// where route 58 starts; that one is the end of route 52 in Station03HanshinLine. A route
    /// given a new number needs it added here to keep this so.
    /// </summary>
    public static LStation Row(LLStation l) => new("Namba", StationType.Home, 3, 1960, new(5552.031239, -17.444221, 10193.262919, 0, 4.87725, 0), true, 0, [], [58, 59, 60, 61, 62, 63, 64, 65, 66, 67, 68, 69, 70, 71, 72, 73, 74, 354, 355, 356, 357, 358, 359, 360, 361, 362, 363, 364, 365, 366, 367, 368, 369, 370, 513, 514, 515, 516, 517, 924, 925, 926, 927, 1009, 1119, 1311, 1342], Stops, Controllers, l);

    /// <summary>
    /// For UP there is a mark for each of the lists [2], [6], [8] and [10], and the higher the
    /// number, the further along the train stops: on track 163 the distance falls from 191.9
    /// through 131.0 and 90.7 to 70.5. Track 123 has no mark for [2]. The DW marks have null in
    /// place of a list, and so one mark per track. They lie near the other end, at 275.1 on track
    /// 163. Door sides swap with the direction: 163 has L for UP and R for DW, and 24 the reverse.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 163, 191.898952, new(5638.720359, -17.444221, 10200.588242, 0, 4.737018, 0), UP, L, [2], l),
        new(1, 24, 134.480914, new(5638.418082, -17.444222, 10188.03485, 0, 4.736464, 0), UP, R, [2], l),
        new(2, 163, 131.028537, new(5577.939704, -17.444221, 10203.523715, 0, 4.812529, 0), UP, L, [6], l),
        new(3, 24, 72.487423, new(5576.557693, -17.444222, 10191.636475, 0, 4.828201, 0), UP, R, [6], l),
        new(4, 123, 85.045126, new(5587.61811, -17.444222, 10186.839427, 0, 4.804976, 0), UP, L, [6], l),
        new(5, 163, 90.698194, new(5538.017428, -17.444221, 10209.168774, 0, 4.893189, 0), UP, L, [8], l),
        new(6, 24, 31.198142, new(5535.788476, -17.444222, 10198.094577, 0, 4.910779, 0), UP, R, [8], l),
        new(7, 123, 43.455745, new(5546.414423, -17.444222, 10192.401418, 0, 4.888155, 0), UP, L, [8], l),
        new(8, 163, 70.510378, new(5518.235191, -17.444221, 10213.188967, 0, 4.929465, 0), UP, L, [10], l),
        new(9, 24, 10.55333, new(5515.638291, -17.444222, 10202.579877, 0, 4.95175, 0), UP, R, [10], l),
        new(10, 123, 22.661238, new(5526.021802, -17.444222, 10196.462235, 0, 4.929744, 0), UP, L, [10], l),
        new(11, 163, 275.050744, new(5721.450796, -17.444221, 10193.379132, 0, 1.73796, 0), DW, R, null, l),
        new(12, 24, 217.360919, new(5721.27407, -17.444222, 10186.039733, 0, 1.594871, 0), DW, L, null, l),
    ];

    /// <summary>
    /// Arrival on track 123 takes three rows: 65 sets the way over tracks 124 and 123 and ends at
    /// 363, then 66 and 67 go on to 362 and 361 with no settings or tracks of their own. Route 68,
    /// the one Overrun row, has the settings and end of departure 69 but starts its tracks with
    /// 123, and so covers the way beyond the platform. Setting 358 is true for DW departures 59 and
    /// 61 and false for UP arrivals 62 and 63, which use track 25 the other way. Routes 70 and 71
    /// share their settings and run over 501, 22 and 377 in opposite order.
    /// </summary>
    static LRC[] Controllers(LLRC l) =>
    [
        new(58, RCType.Speed, "難波下本着", DW, new(Arrival, false), 57, 64, [new(16, true), new(110, true), new(205, true), new(145, true)], [21, 22, 23, 24], [65], [927], [60, 63, 64, 70, 71, 72, 58], l),
        new(59, RCType.Speed, "難波下本発", DW, new(Departure, true), 65, 69, [new(17, true), new(358, true), new(340, true)], [25, 26, 27], [], [], [61, 62, 63, 58, 72, 59], l),
        new(60, RCType.Speed, "難波下副着", DW, new(Arrival, false), 58, 514, [new(16, false), new(112, true)], [162, 163], [515, 516], [], [58, 62, 73, 60], l),
        new(61, RCType.Speed, "難波下副発", DW, new(Departure, true), 516, 69, [new(17, false), new(358, true), new(340, true)], [25, 26, 27], [], [], [59, 62, 63, 60, 73, 61], l),
        new(62, RCType.Speed, "難波上下副着", UP, new(Arrival, false), 367, 517, [new(17, false), new(358, false), new(359, false)], [642, 25, 163], [516, 515], [], [59, 60, 61, 63, 65, 73, 62], l),
        new(63, RCType.Speed, "難波上下本着", UP, new(Arrival, false), 367, 66, [new(17, true), new(358, false), new(359, false)], [642, 25, 24], [65], [], [58, 59, 61, 62, 65, 72, 63], l),
        new(64, RCType.Speed, "難波上下本発", UP, new(Departure, true), 65, 358, [new(145, false), new(144, false)], [430, 121], [357], [1119], [58, 69, 72, 64], l),
        new(65, RCType.Speed, "難波上本着1", UP, new(Arrival, false), 369, 363, [new(339, true), new(359, true)], [124, 123], [], [], [62, 63, 65], l),
        new(66, RCType.Speed, "難波上本着2", UP, new(Arrival, false), 368, 362, [], [], [362], [], [71, 65, 66], l),
        new(67, RCType.Speed, "難波上本着3", UP, new(Arrival, false), 368, 361, [], [], [361], [], [71, 66, 67], l),
        new(68, RCType.Overrun, "難波上本着UP", UP, new(Arrival, false), 367, 358, [new(206, true), new(144, true)], [123, 122, 121], [361], [], [67, 68], l),
        new(69, RCType.Speed, "難波上本発", UP, new(Departure, true), 361, 358, [new(206, true), new(144, true)], [122, 121], [357], [], [64, 70, 71, 69], l),
        new(70, RCType.Shunting, "難波上本引入", UP, new(Departure, true), 361, 925, [new(206, false), new(205, false), new(110, false), new(111, true)], [501, 22, 377, 376], [924], [1009], [58, 69, 71, 72, 73, 70], l),
        new(71, RCType.Shunting, "難波上本引出", DW, new(Arrival, true), 924, 360, [new(206, false), new(205, false), new(110, false), new(111, true)], [377, 22, 501, 123], [361, 362], [], [58, 66, 67, 69, 70, 72, 73, 71], l),
        new(72, RCType.Shunting, "難波下本引出", DW, new(Arrival, true), 924, 64, [new(111, true), new(110, false), new(205, true), new(145, true)], [377, 22, 23, 24], [65], [], [58, 63, 64, 70, 71, 73, 72], l),
        new(73, RCType.Shunting, "難波下副引出", DW, new(Arrival, true), 924, 514, [new(111, false), new(112, false)], [378, 163], [515, 516], [60, 61, 62, 63, 64], [60, 62, 70, 71, 72, 73], l),
    ];
}
