/*
 * Describes a level track 860 long with an S-bend near its start, divided into two routes at
 * 21.665749. Track088 begins at that same point, so the coordinates of the two classes have to
 * stay in step. Row passes the other three methods on uncalled; distances in Plan count from the
 * start of the track, those inside a route from the start of the route.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安2-4.</summary>
static class Track087
{
    public static LTrack Row(LLTrack l) => new("高安2-4", 860, new(14782.263534, 18.101535, 4616.518928, 0, 2.638546, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 860, 0, l),
    ];

    /// <summary>
    /// Equal and opposite radii cancel out: 15.821777 / 190.3 = 0.083141 turns 2.638546 into
    /// 2.721687, and the second curve turns it back. The first Straight, 5.843972 after its start,
    /// passes through Track088's start pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(14782.263534, 18.101535, 4616.518928, 0, 2.638546, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 65.015489, 65.015489, new(14789.306474, 18.101535, 4602.35625, 0, 2.721687, 0), l),
        new(Curve, 65.015489, 65.015489, 80.837266, 80.837266, new(14809.361484, 18.101535, 4557.436122, 0, 2.721687, 0), -190.3, 0, l),
        new(Straight, 80.837266, 80.837266, 860, 860, new(14816.404424, 18.101535, 4543.273444, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// Inner ranges restart at 0, so the second route ends at 860 - 21.665749 = 838.334251. Its
    /// circuit boundary at 48.917521 is 70.58327 along the track, inside the second curve, so the
    /// signal heading there matches neither Straight. Circuits 893 and 894 share a name but need
    /// separate ids.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(357, "高安2-4[高安2-4S - 高安2-3S]", 0, 21.665749, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 21.665749, 18.101535, 35, l),
            ],
            static l =>
            [
                new(893, "高安2-4-1", -1, 0, 18.101535, 21.665749, 18.101535, true, [], static l => [], l),
            ],
            l),
        new(358, "高安2-4[高安2-3S - (null)]", 21.665749, 860, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.334251, 18.101535, 35, l),
            ],
            static l =>
            [
                new(894, "高安2-4-1", -1, 0, 18.101535, 48.917521, 18.101535, true, [], static l => [new("高安2-4出", T_3, RV, [new(14809.951616, 18.901535, 4551.206655, 0, 5.833498, 0), new(14809.951616, 18.691535, 4551.206655, 0, 5.833498, 0), new(14809.951616, 18.476535, 4551.206655, 0, 5.833498, 0)], l)], l),
                new(895, "高安2-4-2", -1, 48.917521, 18.101535, 838.334251, 18.101535, true, [new(FW, [new(895, Y)])], static l => [], l),
            ],
            l),
    ];
}
