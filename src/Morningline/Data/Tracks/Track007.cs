/*
 * Lays out a level track of 1000 that shifts sideways through two opposite curves, with four
 * routes along it. Row passes Profile, Plan and Routes to LTrack as delegates. Other tracks branch
 * off where the routes meet, so Plan and Routes here also fix where those tracks must start:
 * Track008 begins at 129.255043 on this one.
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

/// <summary>The track 高安1-1.</summary>
static class Track007
{
    public static LTrack Row(LLTrack l) => new("高安1-1", 1000, new(14675.771278, 18.101535, 4830.345384, 0, 2.638546, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 1000, 0, l),
    ];

    /// <summary>
    /// The curves cancel out: 15.896605 / 95.6 = 0.166283 is taken off the heading and later put
    /// back, so the track ends parallel to its start. Track008 starts on the middle straight,
    /// 129.255043 - 40.063269 = 89.191774 along it, at x = 14751.5456 with heading 2.472263. Moving
    /// this straight means moving that track's start too.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 24.166664, 24.166664, new(14675.771278, 18.101535, 4830.345384, 0, 2.638546, 0), l),
        new(Curve, 24.166664, 24.166664, 40.063269, 40.063269, new(14687.421958, 18.101535, 4809.172541, 0, 2.638546, 0), -95.6, 0, l),
        new(Straight, 40.063269, 40.063269, 201.755036, 201.755036, new(14696.205666, 18.101535, 4795.945039, 0, 2.472263, 0), l),
        new(Curve, 201.755036, 201.755036, 217.651641, 217.651641, new(14796.528964, 18.101535, 4669.140215, 0, 2.472263, 0), 95.6, 0, l),
        new(Straight, 217.651641, 217.651641, 1000, 1000, new(14805.312672, 18.101535, 4655.912713, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// Route ends are distances along the track, while the rows inside count from the route's own
    /// start: route 88 runs from 177.588372 to 1000, so its last circuit ends at 822.411628. The
    /// circuits must follow one another without a gap. Circuits 267 to 270 share a name because one
    /// stretch, from 99 to 215, is cut at each route border. The RV signal stands just past 215,
    /// where a train coming back meets it before it enters circuit 270. The point lists also join
    /// end to end, from 0 to 1000, but not to scale: circuit 265 is 30 long and spans 50.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(85, "高安1-1[高安1-1S - 高安1-5S]", 0, 100.255046, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 100.255046, 18.101535, 35, l),
            ],
            static l =>
            [
                new(265, "高安1-0-0", 35, 0, 18.101535, 30, 18.101535, true, [], static l => [], [new(0, -20), new(50, -20)], l),
                new LCircuit<Mode>(266, static l => new KTCircuit(l), "高安1-0-1", 35, 30, 18.101535, 99, 18.101535, false, [new(RV, ORS2D)], [new(RV, [new(266, Y)])], static l => [], [new(50, -20), new(100, -20)], l),
                new(267, "高安1-1-1", 35, 99, 18.101535, 100.255046, 18.101535, true, [], static l => [], [new(100, -20), new(200, -20)], l),
            ],
            l),
        new(86, "高安1-1[高安1-5S - 高安1-4S]", 100.255046, 129.255043, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 28.999997, 18.101535, 35, l),
            ],
            static l =>
            [
                new(268, "高安1-1-1", 35, 0, 18.101535, 28.999997, 18.101535, true, [], static l => [], [new(200, -20), new(300, -20)], l),
            ],
            l),
        new(87, "高安1-1[高安1-4S - 高安1-2S]", 129.255043, 177.588372, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 48.333329, 18.101535, 35, l),
            ],
            static l =>
            [
                new(269, "高安1-1-1", 35, 0, 18.101535, 48.333329, 18.101535, true, [], static l => [], [new(300, -20), new(400, -20)], l),
            ],
            l),
        new(88, "高安1-1[高安1-2S - (null)]", 177.588372, 1000, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 822.411628, 18.101535, 35, l),
            ],
            static l =>
            [
                new(270, "高安1-1-1", 35, 0, 18.101535, 37.411628, 18.101535, true, [], static l => [new("高安1-1出", T_3, RV, [new(14802.348638, 18.901535, 4656.90188, 0, 5.753448, 0), new(14802.348638, 18.691535, 4656.90188, 0, 5.753448, 0), new(14802.348638, 18.476535, 4656.90188, 0, 5.753448, 0)], l)], [new(400, -20), new(500, -20)], l),
                new(271, "高安1-1-2", 35, 37.411628, 18.101535, 822.411628, 18.101535, true, [new(FW, [new(271, Y)])], static l => [], [new(500, -20), new(1000, -20)], l),
            ],
            l),
    ];
}
