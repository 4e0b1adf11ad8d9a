/*
 * Builds the track 近奈順渡, two opposite curves joined by a straight, on one steady climb. The curves
 * differ in radius, so the second undoes only part of the first and the track leaves on a new
 * heading.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 近奈順渡.</summary>
static class Track187
{
    public static LTrack Row(LLTrack l) => new("近奈順渡", 59.176442, new(35533.05393, 69.318582, 11923.578831, 0, 1.581438, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 69.318582, 0.00597), 0, 59.176442, 5.97, l),
    ];

    /// <summary>
    /// The first curve turns by 20.638786 / 165.328 = 0.124835 and the second by 20.638786 /
    /// -413.32 = -0.049934, so the heading goes 1.581438, 1.706273, 1.656339. The last element has
    /// no length and only holds the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.638786, new(35533.05393, 69.318582, 11923.578831, 0, 1.581438, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.638786, 38.537288, 38.536601, new(35553.624296, 69.441797, 11922.073293, 0.00597, 1.706273, 0), l),
        new(Curve, 38.537288, 38.536601, 59.176442, 59.175387, new(35571.358114, 69.548648, 11919.65596, 0.00597, 1.706273, 0), -413.32, 0, l),
        new(Straight, 59.176442, 59.175387, 59.176442, 59.175387, new(35591.868872, 69.671863, 11917.380044, 0.00597, 1.656339, 0), l),
    ];

    /// <summary>
    /// The end height 69.671863 is the start height plus about 59.176442 × 0.00597, so it depends
    /// on the grade in Profile.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(520, "近奈順渡[近奈順渡S - 近奈順渡E]", 0, 59.176442, false, -1, -1,
            static l =>
            [
                new(0, 69.318582, 59.176442, 69.671863, 35, l),
            ],
            static l =>
            [
                new(1147, "近奈順渡01", 50, 0, 69.318582, 59.176442, 69.671863, true, [], static l => [], [new(340, -20), new(380, 20)], l),
            ],
            l),
    ];
}
