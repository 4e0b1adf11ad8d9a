/*
 * Describes a short rising connector that bends out and back to its starting heading, with one
 * route and one circuit from end to end.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 東生7渡.</summary>
static class Track045
{
    public static LTrack Row(LLTrack l) => new("東生7渡", 49.524573, new(24761.512287, 139.436293, 12854.278619, 0, 1.671213, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The rise is given as 0.005 and again as 5 per thousand, so both change together.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 139.436293, 0.005), 0, 49.524573, 5, l),
    ];

    /// <summary>
    /// Headings use the horizontal length: 20.638896 / 165.328 adds 0.124836, giving 1.796049. The
    /// zero-length last row holds the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.638896, new(24761.512287, 139.436293, 12854.278619, 0, 1.671213, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.638896, 28.885419, 28.885058, new(24781.864944, 139.539488, 12850.934895, 0.005, 1.796049, 0), l),
        new(Curve, 28.885419, 28.885058, 49.524573, 49.523954, new(24789.902789, 139.580719, 12849.093092, 0.005, 1.796049, 0), -165.328, 0, l),
        new(Straight, 49.524573, 49.523954, 49.524573, 49.523954, new(24810.255445, 139.683915, 12845.749368, 0.005, 1.671213, 0), l),
    ];

    /// <summary>
    /// Route and circuit repeat the end height 139.683915, which is 139.436293 plus 0.005 *
    /// 49.524573.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(265, "東生7渡[東生7渡S - 東生7渡E]", 0, 49.524573, false, -1, -1,
            static l =>
            [
                new(0, 139.436293, 49.524573, 139.683915, 40, l),
            ],
            static l =>
            [
                new(721, "東生7渡L1", -1, 0, 139.436293, 49.524573, 139.683915, true, [], static l => [], l),
            ],
            l),
    ];
}
