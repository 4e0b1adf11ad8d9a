/*
 * Describes a level track that runs beside 長田2-8, 3.6 away, and then bends to join it. Row hands
 * over the three list methods as delegates for the receiver to call. One route covers the full
 * length, cut into two sections with a signal at the cut.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 長田2-7.</summary>
static class Track067
{
    public static LTrack Row(LLTrack l) => new("長田2-7", 379.021775, new(17926.714494, 44.690141, 12152.252084, 0, 1.443383, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 379.021775, 0, l),
    ];

    /// <summary>
    /// The bend turns by 15.821777 / -190.3 = -0.083141, from 1.443383 to 1.360242. The zero-length
    /// entry records the end pose, which is 長田2-8 at 379.171515 in position and heading.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(17926.714494, 44.690141, 12152.252084, 0, 1.443383, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(18286.970356, 44.690141, 12198.403496, 0, 1.443383, 0), -190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(18302.562278, 44.690141, 12201.063649, 0, 1.360242, 0), l),
    ];

    /// <summary>
    /// The FW signal stands about 0.3 before the cut at 300 and is listed with section 844, which
    /// lies beyond it. Section 843 refers to its own number in its RV entry.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(324, "長田2-7[(null) - 長田2-7E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 44.690141, 379.021775, 44.690141, 35, l),
            ],
            static l =>
            [
                new(843, "長田2-7-2", -1, 0, 44.690141, 300, 44.690141, true, [new(RV, [new(843, Y)])], static l => [], l),
                new(844, "長田2-7-1", -1, 300, 44.690141, 379.021775, 44.690141, true, [], static l => [new("長田2-7出", T_5, FW, [new(18223.719267, 49.490141, 12192.409665, 0, 1.443383, 0), new(18223.719267, 49.287141, 12192.409665, 0, 1.443383, 0), new(18223.719267, 49.085141, 12192.409665, 0, 1.443383, 0), new(18223.719267, 48.883141, 12192.409665, 0, 1.443383, 0), new(18223.719267, 48.680141, 12192.409665, 0, 1.443383, 0)], l)], l),
            ],
            l),
    ];
}
