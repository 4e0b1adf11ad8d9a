/*
 * Describes a level track that is straight for most of its length and bends just before its end.
 * Row hands the three list methods over as delegates, and the receiver calls them for heights,
 * alignment and routes. The single route is cut into two sections, with a signal at the cut.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 長田2-6.</summary>
static class Track054
{
    public static LTrack Row(LLTrack l) => new("長田2-6", 379.021775, new(17926.257046, 44.690141, 12155.822902, 0, 1.443383, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 379.021775, 0, l),
    ];

    /// <summary>
    /// The bend turns by 15.821777 / 190.3 = 0.083141, from 1.443383 to 1.526524. The zero-length
    /// straight after it adds no distance and records the pose at the end.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(17926.257046, 44.690141, 12155.822902, 0, 1.443383, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(18286.512908, 44.690141, 12201.974314, 0, 1.443383, 0), 190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(18302.271885, 44.690141, 12203.33044, 0, 1.526524, 0), l),
    ];

    /// <summary>
    /// Section 783 names its own number again in its RV entry, so both must change together. The
    /// signal is about 0.3 before 300 and is listed with section 784, which FW travel enters there.
    /// Its five points share x and z and differ only in height.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(292, "長田2-6[(null) - 長田2-6E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 44.690141, 379.021775, 44.690141, 35, l),
            ],
            static l =>
            [
                new(783, "長田2-6-2", -1, 0, 44.690141, 300, 44.690141, true, [new(RV, [new(783, Y)])], static l => [], l),
                new(784, "長田2-6-1", -1, 300, 44.690141, 379.021775, 44.690141, true, [], static l => [new("長田2-6出", T_5, FW, [new(18223.261819, 49.490141, 12195.980483, 0, 1.443383, 0), new(18223.261819, 49.287141, 12195.980483, 0, 1.443383, 0), new(18223.261819, 49.085141, 12195.980483, 0, 1.443383, 0), new(18223.261819, 48.883141, 12195.980483, 0, 1.443383, 0), new(18223.261819, 48.680141, 12195.980483, 0, 1.443383, 0)], l)], l),
            ],
            l),
    ];
}
