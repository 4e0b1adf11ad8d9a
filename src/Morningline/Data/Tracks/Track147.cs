/*
 * Describes a level track whose two routes meet where 高安2-7 begins. Row passes the methods for
 * heights, plan and routes to LTrack; Plan counts from the track's start, but the circuits count
 * from the start of their route.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安2-8.</summary>
static class Track147
{
    public static LTrack Row(LLTrack l) => new("高安2-8", 860, new(14769.647439, 18.101535, 4609.576729, 0, 2.638546, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 860, 0, l),
    ];

    /// <summary>
    /// The opposite curves take the heading from 2.638546 to 2.721687 and back, so the long
    /// straight runs parallel to the start.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(14769.647439, 18.101535, 4609.576729, 0, 2.638546, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 65.015489, 65.015489, new(14776.690379, 18.101535, 4595.414051, 0, 2.721687, 0), l),
        new(Curve, 65.015489, 65.015489, 80.837266, 80.837266, new(14796.745389, 18.101535, 4550.493923, 0, 2.721687, 0), -190.3, 0, l),
        new(Straight, 80.837266, 80.837266, 860, 860, new(14803.788329, 18.101535, 4536.331245, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// The cut at 21.665749 has the position and heading of the first pose of 高安2-7. The second
    /// route is 860 - 21.665749 = 838.334251 long, and its joint at 49.741997 lies at 71.407746 on
    /// the whole track. That is inside the second curve, which is why the signal's heading differs
    /// from that of the straight.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(460, "高安2-8[高安2-8S - 高安2-7S]", 0, 21.665749, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 21.665749, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1056, "高安2-8-1", -1, 0, 18.101535, 21.665749, 18.101535, true, [], static l => [], l),
            ],
            l),
        new(461, "高安2-8[高安2-7S - (null)]", 21.665749, 860, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.334251, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1057, "高安2-8-1", -1, 0, 18.101535, 49.741997, 18.101535, true, [], static l => [new("高安2-8出", T_3, RV, [new(14797.700485, 18.901535, 4543.514474, 0, 5.829162, 0), new(14797.700485, 18.691535, 4543.514474, 0, 5.829162, 0), new(14797.700485, 18.476535, 4543.514474, 0, 5.829162, 0)], l)], l),
                new(1058, "高安2-8-2", -1, 49.741997, 18.101535, 838.334251, 18.101535, true, [new(FW, [new(1058, Y)])], static l => [], l),
            ],
            l),
    ];
}
