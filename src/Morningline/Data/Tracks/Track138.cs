/*
 * Describes a level track that opens with a curve and then runs straight, as a row whose heights,
 * plan and single route come from methods passed to LTrack.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安2-6.</summary>
static class Track138
{
    public static LTrack Row(LLTrack l) => new("高安2-6", 838.184511, new(14781.075021, 18.101535, 4591.179503, 0, 2.555405, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// The curve adds 15.821777 / 190.3 = 0.083141 to the heading, giving the 2.638546 that the
    /// straight keeps to the end.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(14781.075021, 18.101535, 4591.179503, 0, 2.555405, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(14789.269779, 18.101535, 4577.65063, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// The two circuits meet at 49.198959 without a gap. The RV signal faces back down the track,
    /// at 2.638546 plus pi = 5.780138, and stands about 0.3 beyond that joint, on the approach to
    /// circuit 1042.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(451, "高安2-6[高安2-6S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.184511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1042, "高安2-6-1", -1, 0, 18.101535, 49.198959, 18.101535, true, [], static l => [new("高安2-6出", T_3, RV, [new(14803.672635, 18.901535, 4547.13687, 0, 5.780138, 0), new(14803.672635, 18.691535, 4547.13687, 0, 5.780138, 0), new(14803.672635, 18.476535, 4547.13687, 0, 5.780138, 0)], l)], l),
                new(1043, "高安2-6-2", -1, 49.198959, 18.101535, 838.184511, 18.101535, true, [new(FW, [new(1043, Y)])], static l => [], l),
            ],
            l),
    ];
}
