/*
 * Lays out a level track that leaves the track of Track008 and ends parallel to it, with a single
 * route over its whole length. Row passes Profile, Plan and Routes to LTrack as delegates, and the
 * length 838.184511 has to be the same in all of them.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安1-3.</summary>
static class Track009
{
    public static LTrack Row(LLTrack l) => new("高安1-3", 838.184511, new(14763.110603, 18.101535, 4707.715511, 0, 2.638546, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// The start is the point 21.665749 along Track008, on its straight. The two curves turn by the
    /// same angle in opposite directions, and with the 8.270059 between them they move the track
    /// about 4 to the side.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14763.110603, 18.101535, 4707.715511, 0, 2.638546, 0), -95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 24.166664, 24.166664, new(14771.89431, 18.101535, 4694.488009, 0, 2.472263, 0), l),
        new(Curve, 24.166664, 24.166664, 40.063269, 40.063269, new(14777.025553, 18.101535, 4688.002315, 0, 2.472263, 0), 95.6, 0, l),
        new(Straight, 40.063269, 40.063269, 838.184511, 838.184511, new(14785.80926, 18.101535, 4674.774813, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// The route starts at 0, so distances in the route and along the track are the same here. The
    /// circuits meet at 63.560691, and the RV signal of the first stands about 0.3 beyond that
    /// point.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(91, "高安1-3[高安1-3S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.184511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(275, "高安1-3-1", -1, 0, 18.101535, 63.560691, 18.101535, true, [], static l => [new("高安1-3出", T_3, RV, [new(14795.44924, 18.901535, 4652.916651, 0, 5.780138, 0), new(14795.44924, 18.691535, 4652.916651, 0, 5.780138, 0), new(14795.44924, 18.476535, 4652.916651, 0, 5.780138, 0)], l)], l),
                new(276, "高安1-3-2", -1, 63.560691, 18.101535, 838.184511, 18.101535, true, [new(FW, [new(276, Y)])], static l => [], l),
            ],
            l),
    ];
}
