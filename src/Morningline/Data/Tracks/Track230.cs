/*
 * Describes a falling track that shifts sideways between two opposite curves, with one route over
 * its whole length; Row gives LTrack the fixed values and the three list builders as delegates.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 東生け渡1.</summary>
static class Track230
{
    public static LTrack Row(LLTrack l) => new("東生け渡1", 54.344308, new(24586.119683, 139.371453, 12889.90386, 0, 1.783024, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 139.371453, -0.00498), 0, 54.344308, -4.98, l),
    ];

    /// <summary>
    /// Each segment has two distance pairs, along the slope and projected on the horizontal, so
    /// 54.344308 becomes 54.343634 at slope -0.00498. The curves turn the heading from 1.783024 to
    /// 1.90786 and back, leaving the end about 4.2 to the side of the start line. The last segment
    /// has zero length and holds the end placement.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.638898, new(24586.119683, 139.371453, 12889.90386, 0, 1.783024, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.638898, 33.705154, 33.704736, new(24605.972166, 139.26867, 12884.310102, -0.00498, 1.90786, 0), l),
        new(Curve, 33.705154, 33.704736, 54.344308, 54.343634, new(24618.302787, 139.203602, 12879.989001, -0.00498, 1.90786, 0), -165.328, 0, l),
        new(Straight, 54.344308, 54.343634, 54.344308, 54.343634, new(24638.15527, 139.100819, 12874.395243, -0.00498, 1.783024, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(579, "東生け渡1[東生け渡1S - 東生け渡1E]", 0, 54.344308, false, -1, -1,
            static l =>
            [
                new(0, 139.371453, 54.344308, 139.100819, 40, l),
            ],
            static l =>
            [
                new(1241, "東生け渡1L1", -1, 0, 139.371453, 54.344308, 139.100819, true, [], static l => [], l),
            ],
            l),
    ];
}
