/*
 * Describes a level track that leaves 高安3-4 through a pair of opposite curves, as a row whose
 * heights, plan and single route come from methods passed to LTrack.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安3-3.</summary>
static class Track151
{
    public static LTrack Row(LLTrack l) => new("高安3-3", 838.184511, new(14892.012633, 18.101535, 4544.778463, 0, 2.638546, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// The first pose matches 高安3-4 at its distance 21.665749. The radii -95.6 and 95.6 take the
    /// heading to 2.472263 and back to 2.638546, so the track ends up parallel to the one it left.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14892.012633, 18.101535, 4544.778463, 0, 2.638546, 0), -95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 24.166664, 24.166664, new(14900.79634, 18.101535, 4531.550961, 0, 2.472263, 0), l),
        new(Curve, 24.166664, 24.166664, 40.063269, 40.063269, new(14905.927583, 18.101535, 4525.065267, 0, 2.472263, 0), 95.6, 0, l),
        new(Straight, 40.063269, 40.063269, 838.184511, 838.184511, new(14914.71129, 18.101535, 4511.837765, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// The joint at 63.560691 lies on the final straight, past the curves that end at 40.063269.
    /// The signal's heading is therefore simply 2.638546 plus pi = 5.780138, and it stands about
    /// 0.3 beyond the joint.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(468, "高安3-3[高安3-3S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.184511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1069, "高安3-3-1", -1, 0, 18.101535, 63.560691, 18.101535, true, [], static l => [new("高安3-3出", T_3, RV, [new(14924.35127, 18.901535, 4489.979603, 0, 5.780138, 0), new(14924.35127, 18.691535, 4489.979603, 0, 5.780138, 0), new(14924.35127, 18.476535, 4489.979603, 0, 5.780138, 0)], l)], l),
                new(1070, "高安3-3-2", -1, 63.560691, 18.101535, 838.184511, 18.101535, true, [new(FW, [new(1070, Y)])], static l => [], l),
            ],
            l),
    ];
}
