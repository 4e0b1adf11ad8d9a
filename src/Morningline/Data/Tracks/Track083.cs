/*
 * Describes a level track that moves 12 sideways through two opposite curves and is divided where
 * the track 高安1-7 branches off at 48.2966. Row supplies the outline and passes on the tables; the
 * first route covers the part up to the branch, and the second the rest up to 860.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安1-8.</summary>
static class Track083
{
    /// <summary>
    /// The pose repeats Plan's first entry.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("高安1-8", 860, new(14746.322944, 18.101535, 4728.267314, 0, 2.638546, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// The track is level, so the branch leaves at the same height, 18.101535.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 860, 0, l),
    ];

    /// <summary>
    /// The branch falls within the first straight, where the heading is 2.638546 + 0.166282 =
    /// 2.804828.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14746.322944, 18.101535, 4728.267314, 0, 2.638546, 0), 95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 72.463264, 72.463264, new(14752.796117, 18.101535, 4713.768405, 0, 2.804828, 0), l),
        new(Curve, 72.463264, 72.463264, 88.359869, 88.359869, new(14771.487718, 18.101535, 4660.379165, 0, 2.804828, 0), -95.6, 0, l),
        new(Straight, 88.359869, 88.359869, 860, 860, new(14777.960891, 18.101535, 4645.880256, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// The split must stay at the branch point. Circuits in the second route count from there, so
    /// its end is 860 - 48.2966 = 811.7034. The RV signal stands 0.3 beyond the joint at 42.606576.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(349, "高安1-8[高安1-8S - 高安1-7S]", 0, 48.2966, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 48.2966, 18.101535, 35, l),
            ],
            static l =>
            [
                new(879, "高安1-8-1", -1, 0, 18.101535, 48.2966, 18.101535, true, [], static l => [], l),
            ],
            l),
        new(350, "高安1-8[高安1-7S - (null)]", 48.2966, 860, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 811.7034, 18.101535, 35, l),
            ],
            static l =>
            [
                new(880, "高安1-8-1", -1, 0, 18.101535, 42.606576, 18.101535, true, [], static l => [new("高安1-8出", T_3, RV, [new(14777.498718, 18.901535, 4642.380792, 0, 5.780138, 0), new(14777.498718, 18.691535, 4642.380792, 0, 5.780138, 0), new(14777.498718, 18.476535, 4642.380792, 0, 5.780138, 0)], l)], l),
                new(881, "高安1-8-2", -1, 42.606576, 18.101535, 811.7034, 18.101535, true, [new(FW, [new(881, Y)])], static l => [], l),
            ],
            l),
    ];
}
