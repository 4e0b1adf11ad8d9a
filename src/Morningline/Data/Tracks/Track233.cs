/*
 * Describes a connecting track that leaves Track232 at distance 33.500906, shifts sideways and
 * follows a similar dip; its start placement therefore has to move whenever that track's geometry
 * moves.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西大引渡1.</summary>
static class Track233
{
    public static LTrack Row(LLTrack l) => new("西大引渡1", 49.558911, new(31844.117323, 71.48189, 12880.049307, 0, 2.146644, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The change from falling to rising lies between 22.857573 and 23.857573, inside the middle
    /// straight of the Plan and clear of both curves.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.48189, -0.006), 0, 22.857573, -6, l),
        new(Transition, new(22.857162, 71.344745, -0.006), 22.857573, 23.857573, 0.0018, l),
        new(Straight, new(23.857157, 71.342645, 0.0018), 23.857573, 49.558911, 1.8, l),
    ];

    /// <summary>
    /// Placements take their height and slope from the Profile: at 28.886739 the track is already
    /// rising, so the height is 71.342645 + 0.0018 * 5.029166 = 71.351698. Moving the dip means
    /// recomputing the segments after it.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.638782, new(31844.117323, 71.48189, 12880.049307, 0, 2.146644, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.638782, 28.886739, 28.886315, new(31860.682197, 71.358056, 12867.760637, -0.006, 2.271479, 0), l),
        new(Curve, 28.886739, 28.886315, 49.525893, 49.525435, new(31866.986627, 71.351698, 12862.443124, 0.0018, 2.271479, 0), -165.328, 0, l),
        new(Straight, 49.525893, 49.525435, 49.558911, 49.558453, new(31883.551785, 71.388848, 12850.15427, 0.0018, 2.146642, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(583, "西大引渡1[西大引渡1S - 西大引渡1E]", 0, 49.558911, false, -1, -1,
            static l =>
            [
                new(0, 71.48189, 49.558911, 71.388908, 35, l),
            ],
            static l =>
            [
                new(1245, "西大引渡101", 47, 0, 71.48189, 49.558911, 71.388908, true, [], static l => [], [new(720, -60), new(760, -20)], l),
            ],
            l),
    ];
}
