/*
 * Describes a level track whose two routes meet where 高安3-3 begins. Row passes the methods for
 * heights, plan and routes to LTrack, and the circuits count from the start of their own route.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安3-4.</summary>
static class Track150
{
    public static LTrack Row(LLTrack l) => new("高安3-4", 860, new(14880.447637, 18.101535, 4563.060415, 0, 2.472263, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 860, 0, l),
    ];

    /// <summary>
    /// One curve adds about 0.1663 to the heading; at 15.896605 the straight takes over with
    /// 2.638546.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14880.447637, 18.101535, 4563.060415, 0, 2.472263, 0), 95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 860, 860, new(14889.231344, 18.101535, 4549.832913, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// The cut at 21.665749 has the position and heading of the first pose of 高安3-3. To place a
    /// circuit joint on the whole track, add the route's start: 21.665749 + 63.411455 = 85.077204.
    /// The RV signal stands about 0.3 beyond that.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(466, "高安3-4[高安3-4S - 高安3-3S]", 0, 21.665749, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 21.665749, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1066, "高安3-4-1", -1, 0, 18.101535, 21.665749, 18.101535, true, [], static l => [], l),
            ],
            l),
        new(467, "高安3-4[高安3-3S - (null)]", 21.665749, 860, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.334251, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1067, "高安3-4-1", -1, 0, 18.101535, 63.411455, 18.101535, true, [], static l => [new("高安3-4出", T_3, RV, [new(14920.894808, 18.901535, 4487.951358, 0, 5.780138, 0), new(14920.894808, 18.691535, 4487.951358, 0, 5.780138, 0), new(14920.894808, 18.476535, 4487.951358, 0, 5.780138, 0)], l)], l),
                new(1068, "高安3-4-2", -1, 63.411455, 18.101535, 838.334251, 18.101535, true, [new(FW, [new(1068, Y)])], static l => [], l),
            ],
            l),
    ];
}
