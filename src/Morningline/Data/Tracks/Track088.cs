/*
 * Describes the level track that leaves Track087 at 21.665749 along it, as one curve and a long
 * Straight under a single route. Row gives the length and start pose and passes Profile, Plan and
 * Routes on without calling them. The start pose must match Track087's geometry at that distance,
 * or the two tracks no longer meet.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安2-3.</summary>
static class Track088
{
    public static LTrack Row(LLTrack l) => new("高安2-3", 838.184511, new(14791.688911, 18.101535, 4597.019959, 0, 2.721687, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// The curve turns by 15.821777 / -190.3 = -0.083141, from 2.721687 to 2.638546, so this track
    /// ends parallel to Track087.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(14791.688911, 18.101535, 4597.019959, 0, 2.721687, 0), -190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(14798.731851, 18.101535, 4582.857281, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// The signal listed in 896 stands about 0.3 beyond that circuit's end at 48.583252. Its
    /// heading is the track's 2.638546 plus π, about 5.780138, so it points back along the track.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(359, "高安2-3[高安2-3S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.184511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(896, "高安2-3-1", -1, 0, 18.101535, 48.583252, 18.101535, true, [], static l => [new("高安2-3出", T_3, RV, [new(14812.837735, 18.901535, 4552.883209, 0, 5.780138, 0), new(14812.837735, 18.691535, 4552.883209, 0, 5.780138, 0), new(14812.837735, 18.476535, 4552.883209, 0, 5.780138, 0)], l)], l),
                new(897, "高安2-3-2", -1, 48.583252, 18.101535, 838.184511, 18.101535, true, [new(FW, [new(897, Y)])], static l => [], l),
            ],
            l),
    ];
}
