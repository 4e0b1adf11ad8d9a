/*
 * Describes a level track that runs straight for 440 and then shifts sideways through two opposite
 * curves, with 尼崎1-3 joining it between them. Row passes the tables on as delegates. The join
 * exists only as matching numbers: the route break, the pose at that distance and the diagram
 * point all agree with the end of 尼崎1-3.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 尼崎1-4.</summary>
static class Track127
{
    /// <summary>
    /// The start is 3.6 to the side of the start of 尼崎1-3, on the same heading.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("尼崎1-4", 520.837265, new(2273.148544, -23.49882, 14110.574915, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 520.837265, 0, l),
    ];

    /// <summary>
    /// The curves turn by 15.821777 / 190.3 = 0.083141 each way, so the heading returns to
    /// 2.821526. The closing straight has zero length and only records the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 440, 440, new(2273.148544, -23.49882, 14110.574915, 0, 2.821526, 0), l),
        new(Curve, 440, 440, 455.821777, 455.821777, new(2411.585568, -23.49882, 13692.920524, 0, 2.821526, 0), -190.3, 0, l),
        new(Straight, 455.821777, 455.821777, 505.015488, 505.015488, new(2417.181793, -23.49882, 13678.126379, 0, 2.738385, 0), l),
        new(Curve, 505.015488, 505.015488, 520.837265, 520.837265, new(2436.483967, -23.49882, 13632.877652, 0, 2.738385, 0), 190.3, 0, l),
        new(Straight, 520.837265, 520.837265, 520.837265, 520.837265, new(2442.080192, -23.49882, 13618.083507, 0, 2.821526, 0), l),
    ];

    /// <summary>
    /// The break at 499.171515 is where 尼崎1-3 ends. It splits 尼崎A4L1 into circuits 1004 and 1005,
    /// and both list the two numbers with Y, so the halves keep the same conditions. Their point
    /// pairs meet at (499, -207). Signal 尼崎A4S2 stands about 0.3 past 220 with the heading turned
    /// by pi, while 尼崎1-4出 stands about 0.3 before 440 with the track's own heading.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(427, "尼崎1-4[(null) - 尼崎1-3E]", 0, 499.171515, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 499.171515, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1002, static l => new KTCircuitHome(l), "尼崎A4S2", 1, 0, -23.49882, 220, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1002, Y)])], static l => [new("尼崎A4S2", T_2, RV, [new(2340.475688, -18.99882, 13900.80475, 0, 5.963119, 0), new(2340.475688, -19.19882, 13900.80475, 0, 5.963119, 0)], l)], [new(0, -164), new(220, -164)], l),
                new LCircuit<Mode>(1003, static l => new KTCircuitHome(l), "尼崎A4S1", 1, 220, -23.49882, 440, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1003, Y)])], static l => [], [new(220, -164), new(440, -164)], l),
                new(1004, "尼崎A4L1", 1, 440, -23.49882, 499.171515, -23.49882, true, [new(NT, [new(1004, Y), new(1005, Y)])], static l => [new("尼崎1-4出", T_3, FW, [new(2413.476935, -18.89882, 13693.863493, 0, 2.821526, 0), new(2413.476935, -19.10882, 13693.863493, 0, 2.821526, 0), new(2413.476935, -19.32382, 13693.863493, 0, 2.821526, 0)], l)], [new(440, -164), new(499, -207)], l),
            ],
            l),
        new(428, "尼崎1-4[尼崎1-3E - 尼崎1-4E]", 499.171515, 520.837265, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 21.66575, -23.49882, 35, l),
            ],
            static l =>
            [
                new(1005, "尼崎A4L1", 1, 0, -23.49882, 21.66575, -23.49882, true, [new(NT, [new(1004, Y), new(1005, Y)])], static l => [], [new(499, -207), new(521, -218)], l),
            ],
            l),
    ];
}
