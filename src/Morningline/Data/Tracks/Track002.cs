/*
 * Lays out one level track as three tables: Profile for the height, Plan for the line on the
 * ground, and Routes for the stretches and their circuits. Row gives LTrack the three methods as
 * delegates and calls none of them itself. The tables share the same distances, so a new length
 * has to be carried through all of them.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 長田2-4.</summary>
static class Track002
{
    public static LTrack Row(LLTrack l) => new("長田2-4", 400.837265, new(17925.34215, 44.690141, 12162.964538, 0, 1.443383, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 400.837265, 0, l),
    ];

    /// <summary>
    /// A curve turns the heading by its length divided by its signed radius: 15.821777 / -190.3 =
    /// -0.083141, which takes 1.443383 to 1.360242, and the second curve turns it back. The last
    /// piece has no length and only records the end point and heading.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(17925.34215, 44.690141, 12162.964538, 0, 1.443383, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(18242.748195, 44.690141, 12203.62659, 0, 1.443383, 0), -190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(18258.340117, 44.690141, 12206.286745, 0, 1.360242, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(18306.447393, 44.690141, 12216.568343, 0, 1.360242, 0), 190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 400.837265, 400.837265, new(18322.039315, 44.690141, 12219.228498, 0, 1.443383, 0), l),
    ];

    /// <summary>
    /// The two routes meet at 379.171515, and distances inside a route start again from 0, so
    /// circuit 34 ends at 400.837265 - 379.171515 = 21.66575. Circuits 33 and 34 share a name
    /// because one stretch runs on over that border. The FW signal stands at about 299.7, just
    /// before circuit 33 begins at 300.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(14, "長田2-4[(null) - 長田2-3E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, 44.690141, 379.171515, 44.690141, 35, l),
            ],
            static l =>
            [
                new(32, "長田2-4-2", -1, 0, 44.690141, 300, 44.690141, true, [new(RV, [new(32, Y)])], static l => [], l),
                new(33, "長田2-4-1", -1, 300, 44.690141, 379.171515, 44.690141, true, [], static l => [new("長田2-4出", T_5, FW, [new(18222.346921, 49.490141, 12203.122133, 0, 1.443383, 0), new(18222.346921, 49.287141, 12203.122133, 0, 1.443383, 0), new(18222.346921, 49.085141, 12203.122133, 0, 1.443383, 0), new(18222.346921, 48.883141, 12203.122133, 0, 1.443383, 0), new(18222.346921, 48.680141, 12203.122133, 0, 1.443383, 0)], l)], l),
            ],
            l),
        new(15, "長田2-4[長田2-3E - 長田2-4E]", 379.171515, 400.837265, false, -1, -1,
            static l =>
            [
                new(0, 44.690141, 21.66575, 44.690141, 35, l),
            ],
            static l =>
            [
                new(34, "長田2-4-1", -1, 0, 44.690141, 21.66575, 44.690141, true, [], static l => [], l),
            ],
            l),
    ];
}
