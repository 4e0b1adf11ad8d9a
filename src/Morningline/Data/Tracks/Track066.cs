/*
 * Describes a level track that shifts sideways near its end and takes in 長田2-7 on the way. Row
 * passes the three list methods as delegates, and the receiver calls them for heights, alignment
 * and routes. The route bound at 379.171515 depends on where 長田2-7 ends, so the two tracks have to
 * be kept in step.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 長田2-8.</summary>
static class Track066
{
    public static LTrack Row(LLTrack l) => new("長田2-8", 400.837265, new(17927.171942, 44.690141, 12148.681266, 0, 1.443383, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 400.837265, 0, l),
    ];

    /// <summary>
    /// The curves turn by 15.821777 / 190.3 = 0.083141, first down to 1.360242 and then back to
    /// 1.443383. The track ends parallel to its long straight, 5.4 to the side. The straight
    /// between the curves is where 長田2-7 meets this track.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(17927.171942, 44.690141, 12148.681266, 0, 1.443383, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(18244.577989, 44.690141, 12189.343303, 0, 1.443383, 0), -190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(18260.169912, 44.690141, 12192.003456, 0, 1.360242, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(18308.277187, 44.690141, 12202.285053, 0, 1.360242, 0), 190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 400.837265, 400.837265, new(18323.86911, 44.690141, 12204.945206, 0, 1.443383, 0), l),
    ];

    /// <summary>
    /// The second route runs 400.837265 - 379.171515 = 21.66575 and restarts its distances at 0.
    /// Section 840 names itself in its RV entry, so renumbering it means changing both places.
    /// Sections 841 and 842 share a name across the route bound.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(322, "長田2-8[(null) - 長田2-7E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, 44.690141, 379.171515, 44.690141, 35, l),
            ],
            static l =>
            [
                new(840, "長田2-8-2", -1, 0, 44.690141, 300, 44.690141, true, [new(RV, [new(840, Y)])], static l => [], l),
                new(841, "長田2-8-1", -1, 300, 44.690141, 379.171515, 44.690141, true, [], static l => [new("長田2-8出", T_5, FW, [new(18224.176715, 49.490141, 12188.838847, 0, 1.443383, 0), new(18224.176715, 49.287141, 12188.838847, 0, 1.443383, 0), new(18224.176715, 49.085141, 12188.838847, 0, 1.443383, 0), new(18224.176715, 48.883141, 12188.838847, 0, 1.443383, 0), new(18224.176715, 48.680141, 12188.838847, 0, 1.443383, 0)], l)], l),
            ],
            l),
        new(323, "長田2-8[長田2-7E - 長田2-8E]", 379.171515, 400.837265, false, -1, -1,
            static l =>
            [
                new(0, 44.690141, 21.66575, 44.690141, 35, l),
            ],
            static l =>
            [
                new(842, "長田2-8-1", -1, 0, 44.690141, 21.66575, 44.690141, true, [], static l => [], l),
            ],
            l),
    ];
}
