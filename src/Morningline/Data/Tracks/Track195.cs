/*
 * Builds the level track 高安3-6, an S-bend into a long straight, with one route cut into two
 * circuits at 65.885297. The signal belongs to the first circuit but is placed in world
 * coordinates near that cut, so the two have to be kept together by hand.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安3-6.</summary>
static class Track195
{
    public static LTrack Row(LLTrack l) => new("高安3-6", 838.184511, new(14886.857948, 18.101535, 4544.189601, 0, 2.638546, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// Equal lengths at radii 95.6 and -95.6 turn by 15.896605 / 95.6 = 0.166282 and back, so the
    /// long straight resumes heading 2.638546.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14886.857948, 18.101535, 4544.189601, 0, 2.638546, 0), 95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 24.166664, 24.166664, new(14893.331121, 18.101535, 4529.690692, 0, 2.804828, 0), l),
        new(Curve, 24.166664, 24.166664, 40.063269, 40.063269, new(14896.063838, 18.101535, 4521.885173, 0, 2.804828, 0), -95.6, 0, l),
        new(Straight, 40.063269, 40.063269, 838.184511, 838.184511, new(14902.537011, 18.101535, 4507.386264, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// T_5 comes with five poses, from 1.0 down to 0.19 above the track height 18.101535, and their
    /// heading 5.780138 is that of the long straight plus π. Circuit 1172 names its own id in its
    /// FW entry, so renumbering it means changing both places.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(534, "高安3-6[高安3-6S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.184511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1171, "高安3-6-1", -1, 0, 18.101535, 65.885297, 18.101535, true, [], static l => [new("高安3-6出", T_5, RV, [new(14913.297385, 19.101535, 4483.492004, 0, 5.780138, 0), new(14913.297385, 18.898535, 4483.492004, 0, 5.780138, 0), new(14913.297385, 18.696535, 4483.492004, 0, 5.780138, 0), new(14913.297385, 18.494535, 4483.492004, 0, 5.780138, 0), new(14913.297385, 18.291535, 4483.492004, 0, 5.780138, 0)], l)], l),
                new(1172, "高安3-6-2", -1, 65.885297, 18.101535, 838.184511, 18.101535, true, [new(FW, [new(1172, Y)])], static l => [], l),
            ],
            l),
    ];
}
