/*
 * Describes a level track of length 120 that has a route but no circuits or signals.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 東生10号_仮.</summary>
static class Track125
{
    /// <summary>
    /// The start lies on 東生8号 about 131.7 from that track's start, facing the other way: 1.881454 +
    /// pi = 5.023047.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("東生10号_仮", 120, new(25096.81112, 140.291399, 12776.153197, 0, 5.023047, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 140.291399, 0), 0, 120, 0, l),
    ];

    /// <summary>
    /// The turns are 20.639154 / -165.328 = -0.124838 and 30 / 300 = 0.1.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(25096.81112, 140.291399, 12776.153197, 0, 5.023047, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 34, 34, new(25076.817615, 140.291399, 12781.220888, 0, 4.898209, 0), l),
        new(Curve, 34, 34, 64, 64, new(25063.686775, 140.291399, 12783.689339, 0, 4.898209, 0), 300, 0, l),
        new(Straight, 64, 64, 120, 120, new(25034.529236, 140.291399, 12790.695633, 0, 4.998209, 0), l),
    ];

    /// <summary>
    /// In the first list the entry with 40 covers no distance, from 0 to 0, so the entry with 0
    /// applies over all 120.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(423, "東生10号_仮[(null) - (null)]", 0, 120, false, -1, -1,
            static l =>
            [
                new(0, 140.291399, 0, 140.291399, 40, l),
                new(0, 140.291399, 120, 140.291399, 0, l),
            ],
            static l => [],
            l),
    ];
}
