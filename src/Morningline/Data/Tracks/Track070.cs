/*
 * Describes a level track with one short entry curve followed by a long straight. Row ties the
 * tables together, and they agree on the length 838.184511 and the height 18.101535.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安2-2.</summary>
static class Track070
{
    /// <summary>
    /// Passes the table methods uncalled; the pose must match Plan's first entry.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("高安2-2", 838.184511, new(14793.691117, 18.101535, 4598.121703, 0, 2.555405, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// Level from end to end, so plan and track distances coincide.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// The curve turns 2.555405 by 15.821777 / 190.3 = 0.083141 to 2.638546, the heading of the
    /// straight.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(14793.691117, 18.101535, 4598.121703, 0, 2.555405, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(14801.88587, 18.101535, 4584.592827, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// The two circuits meet at 48.378016 without a gap; the RV signal stands 0.3 past that point.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(329, "高安2-2[高安2-2S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.184511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(851, "高安2-2-1", -1, 0, 18.101535, 48.378016, 18.101535, true, [], static l => [new("高安2-2出", T_3, RV, [new(14815.892926, 18.901535, 4554.798343, 0, 5.780139, 0), new(14815.892926, 18.691535, 4554.798343, 0, 5.780139, 0), new(14815.892926, 18.476535, 4554.798343, 0, 5.780139, 0)], l)], l),
                new(852, "高安2-2-2", -1, 48.378016, 18.101535, 838.184511, 18.101535, true, [new(FW, [new(852, Y)])], static l => [], l),
            ],
            l),
    ];
}
