/*
 * Describes a plain straight, level track of length 500 whose one route has no circuits.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track おお東外_仮.</summary>
static class Track082
{
    /// <summary>
    /// Length and pose match Plan's only entry.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("おお東外_仮", 500, new(12316.957976, 7.8897, 10123.275005, 0, 3.147882, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// Flat at 7.8897 throughout.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 7.8897, 0), 0, 500, 0, l),
    ];

    /// <summary>
    /// With no curve, the heading 3.147882 holds to the end.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 500, 500, new(12316.957976, 7.8897, 10123.275005, 0, 3.147882, 0), l),
    ];

    /// <summary>
    /// A zero-length span carrying 90 precedes the full-length span carrying 0.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(348, "おお東外_仮[(null) - (null)]", 0, 500, false, -1, -1,
            static l =>
            [
                new(0, 7.8897, 0, 7.8897, 90, l),
                new(0, 7.8897, 500, 7.8897, 0, l),
            ],
            static l => [],
            l),
    ];
}
