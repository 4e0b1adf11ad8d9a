/*
 * Builds the constant data for a connecting track of 49.558911 that climbs from 71.338832 to
 * 71.472666. Row passes Profile, Plan and Routes as methods, so passing them builds none of their
 * lists. Profile gives height along the track, Plan gives position and heading, and Routes lays
 * one circuit over the same distances, so a changed length must be carried through all of them.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西大引渡2.</summary>
static class Track250
{
    public static LTrack Row(LLTrack l) => new("西大引渡2", 49.558911, new(31862.422686, 71.338832, 12859.58012, 0, 2.146644, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The number before l is the gradient per thousand on a Straight (0.0018 gives 1.8), but on
    /// the Transition it is the gradient reached at the end, as a ratio.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.338832, 0.0018), 0, 22.806909, 1.8, l),
        new(Transition, new(22.806872, 71.379884, 0.0018), 22.806909, 23.806909, 0.0035, l),
        new(Straight, new(23.806868, 71.382534, 0.0035), 23.806909, 49.558911, 3.5, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639121, new(31862.422686, 71.338832, 12859.58012, 0, 2.146644, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639121, 28.8858, 28.885728, new(31880.389039, 71.375982, 12849.449447, 0.0018, 2.021807, 0), l),
        new(Curve, 28.8858, 28.885728, 49.524954, 49.524756, new(31887.811045, 71.40031, 12845.854957, 0.0035, 2.021807, 0), 165.328, 0, l),
        new(Straight, 49.524954, 49.524756, 49.558911, 49.558713, new(31905.77732, 71.472547, 12835.724334, 0.0035, 2.146643, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(605, "西大引渡2[西大引渡2S - 西大引渡2E]", 0, 49.558911, false, -1, -1,
            static l =>
            [
                new(0, 71.338832, 49.558911, 71.472666, 35, l),
            ],
            static l =>
            [
                new(1285, "西大引渡201", 47, 0, 71.338832, 49.558911, 71.472666, true, [], static l => [], [new(760, 20), new(800, -20)], l),
            ],
            l),
    ];
}
