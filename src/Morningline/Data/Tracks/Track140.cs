/*
 * Describes a level track with a tight opening curve and a long straight, as a row whose heights,
 * plan and single route come from methods passed to LTrack.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安3-2.</summary>
static class Track140
{
    public static LTrack Row(LLTrack l) => new("高安3-2", 838.184511, new(14910.436542, 18.101535, 4525.155583, 0, 2.472263, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// With the radius of 95.6 the curve turns the heading by about 0.1663, from 2.472263 to
    /// 2.638546.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14910.436542, 18.101535, 4525.155583, 0, 2.472263, 0), 95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 838.184511, 838.184511, new(14919.220249, 18.101535, 4511.928081, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// Circuit 1045 ends where 1046 begins, at 37.18859, and moving the joint means editing both.
    /// The RV signal belongs to 1045 but stands about 0.3 past the joint, so a train running back
    /// towards 0 meets it before entering 1045.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(453, "高安3-2[高安3-2S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.184511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1045, "高安3-2-1", -1, 0, 18.101535, 37.18859, 18.101535, true, [], static l => [new("高安3-2出", T_3, RV, [new(14927.797044, 18.901535, 4492.002053, 0, 5.780138, 0), new(14927.797044, 18.691535, 4492.002053, 0, 5.780138, 0), new(14927.797044, 18.476535, 4492.002053, 0, 5.780138, 0)], l)], l),
                new(1046, "高安3-2-2", -1, 37.18859, 18.101535, 838.184511, 18.101535, true, [new(FW, [new(1046, Y)])], static l => [], l),
            ],
            l),
    ];
}
