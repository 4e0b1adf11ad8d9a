/*
 * Describes a straight track that falls and then rises, split into two routes at 33.500906, where
 * Track233 starts with the same height and heading.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 京奈下渡2.</summary>
static class Track232
{
    public static LTrack Row(LLTrack l) => new("京奈下渡2", 89.633338, new(31816.019576, 71.682894, 12898.291754, 0, 2.146644, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The last argument depends on the kind: a Straight holds its slope per thousand, while the
    /// Transition holds the plain slope it ends on. Over its length of 1 the slope averages (-0.006
    /// + 0.0018) / 2 = -0.0021, which takes 71.344984 to 71.342884.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.682894, -0.006), 0, 56.318748, -6, l),
        new(Transition, new(56.317734, 71.344984, -0.006), 56.318748, 57.318748, 0.0018, l),
        new(Straight, new(57.31773, 71.342884, 0.0018), 57.318748, 89.633338, 1.8, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 89.633338, 89.632267, new(31816.019576, 71.682894, 12898.291754, 0, 2.146644, 0), l),
    ];

    /// <summary>
    /// The second route restarts at zero, so its length is 89.633338 - 33.500906 = 56.132432, and
    /// it begins at the height 71.48189 where the first one ends.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(581, "京奈下渡2[京奈下渡2S - 西大引渡1S]", 0, 33.500906, false, -1, -1,
            static l =>
            [
                new(0, 71.682894, 33.500906, 71.48189, 100, l),
            ],
            static l =>
            [
                new(1243, "京奈下渡201", 47, 0, 71.682894, 33.500906, 71.48189, true, [], static l => [], [new(680, -60), new(720, -60)], l),
            ],
            l),
        new(582, "京奈下渡2[西大引渡1S - 京奈下渡2E]", 33.500906, 89.633338, false, -1, -1,
            static l =>
            [
                new(0, 71.48189, 56.132432, 71.40105, 100, l),
            ],
            static l =>
            [
                new(1244, "京奈下渡201", 47, 0, 71.48189, 56.132432, 71.40105, true, [], static l => [], [new(720, -60), new(760, -60)], l),
            ],
            l),
    ];
}
