/*
 * Describes a long level track that shifts sideways twice through pairs of opposite curves before
 * a straight of about 779. Row passes the profile, plan and route builders on as delegates. Other
 * tracks' start names mark the route breaks, and one circuit name runs across all of these breaks,
 * so its limits are spread over four routes.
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

/// <summary>The track 平端1-1.</summary>
static class Track136
{
    /// <summary>
    /// The length 1050 has to match the end of Profile, of Plan and of the last route.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("平端1-1", 1050, new(31944.48906, 73.563922, 4018.498124, 0, 2.952152, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563922, 0), 0, 1050, 0, l),
    ];

    /// <summary>
    /// The first curve turns by 15.896605 / 95.6 = 0.166282, from 2.952152 to 3.118434. After that
    /// the curves come in pairs of -0.083141 and +0.083141, so every second straight is back at
    /// 3.118434. The curves at 80 and 190 begin exactly at route breaks.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(31944.48906, 73.563922, 4018.498124, 0, 2.952152, 0), 95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 80, 80, new(31946.173741, 73.563922, 4002.709452, 0, 3.118434, 0), l),
        new(Curve, 80, 80, 95.821777, 95.821777, new(31947.658143, 73.563922, 3938.623246, 0, 3.118434, 0), -190.3, 0, l),
        new(Straight, 95.821777, 95.821777, 166.690358, 166.690358, new(31948.681262, 73.563922, 3922.83915, 0, 3.035293, 0), l),
        new(Curve, 166.690358, 166.690358, 182.512135, 182.512135, new(31956.20039, 73.563922, 3852.370586, 0, 3.035293, 0), 190.3, 0, l),
        new(Straight, 182.512135, 182.512135, 190, 190, new(31957.223509, 73.563922, 3836.58649, 0, 3.118434, 0), l),
        new(Curve, 190, 190, 205.821777, 205.821777, new(31957.3969, 73.563922, 3829.100633, 0, 3.118434, 0), -190.3, 0, l),
        new(Straight, 205.821777, 205.821777, 255.015488, 255.015488, new(31958.420019, 73.563922, 3813.316536, 0, 3.035293, 0), l),
        new(Curve, 255.015488, 255.015488, 270.837265, 270.837265, new(31963.639452, 73.563922, 3764.400499, 0, 3.035293, 0), 190.3, 0, l),
        new(Straight, 270.837265, 270.837265, 1050, 1050, new(31964.662571, 73.563922, 3748.616403, 0, 3.118434, 0), l),
    ];

    /// <summary>
    /// 平端1-1-1 runs from 79 to 260 on the track as circuits 1033 to 1036, one for each route it
    /// crosses; the last ends at 211.665749 + 48.334251 = 260. Circuit 1032 is built with
    /// KTCircuit, not KTCircuitHome. The point pairs join up from 0 to 1000 but are not to scale:
    /// 790 of track takes 500 units, while the first 1 takes 50. 平端1-1出 stands just past 260, still
    /// on a curve, so its heading is neither straight's heading plus pi.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(444, "平端1-1[平端1-1S - 平端1-5S]", 0, 80, true, -1, -1,
            static l =>
            [
                new(0, 73.563922, 80, 73.563922, 35, l),
            ],
            static l =>
            [
                new(1031, "平端1-0-0", 55, 0, 73.563922, 1, 73.563922, true, [], static l => [], [new(0, -20), new(50, -20)], l),
                new LCircuit<Mode>(1032, static l => new KTCircuit(l), "平端1-0-1", 55, 1, 73.563922, 79, 73.563922, false, [new(RV, ORS2A)], [new(RV, [new(1032, Y)])], static l => [], [new(50, -20), new(100, -20)], l),
                new(1033, "平端1-1-1", 55, 79, 73.563922, 80, 73.563922, true, [], static l => [], [new(100, -20), new(200, -20)], l),
            ],
            l),
        new(445, "平端1-1[平端1-5S - 平端1-4S]", 80, 190, false, -1, -1,
            static l =>
            [
                new(0, 73.563922, 110, 73.563922, 35, l),
            ],
            static l =>
            [
                new(1034, "平端1-1-1", 55, 0, 73.563922, 110, 73.563922, true, [], static l => [], [new(200, -20), new(300, -20)], l),
            ],
            l),
        new(446, "平端1-1[平端1-4S - 平端1-2S]", 190, 211.665749, false, -1, -1,
            static l =>
            [
                new(0, 73.563922, 21.665749, 73.563922, 35, l),
            ],
            static l =>
            [
                new(1035, "平端1-1-1", 55, 0, 73.563922, 21.665749, 73.563922, true, [], static l => [], [new(300, -20), new(400, -20)], l),
            ],
            l),
        new(447, "平端1-1[平端1-2S - (null)]", 211.665749, 1050, true, -1, -1,
            static l =>
            [
                new(0, 73.563922, 838.334251, 73.563922, 35, l),
            ],
            static l =>
            [
                new(1036, "平端1-1-1", 55, 0, 73.563922, 48.334251, 73.563922, true, [], static l => [new("平端1-1出", T_3, RV, [new(31962.041836, 78.163922, 3758.972406, 0, 6.203604, 0), new(31962.041836, 77.953922, 3758.972406, 0, 6.203604, 0), new(31962.041836, 77.738922, 3758.972406, 0, 6.203604, 0)], l)], [new(400, -20), new(500, -20)], l),
                new(1037, "平端1-1-2", 55, 48.334251, 73.563922, 838.334251, 73.563922, true, [new(FW, [new(1037, Y)])], static l => [], [new(500, -20), new(1000, -20)], l),
            ],
            l),
    ];
}
