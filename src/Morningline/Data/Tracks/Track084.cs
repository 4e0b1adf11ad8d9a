/*
 * Describes the level track that leaves 高安1-8 at that track's distance 48.2966, curves once and
 * runs straight on. Row starts it at the branch point, and one route with two circuits covers it.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安1-7.</summary>
static class Track084
{
    /// <summary>
    /// Position and heading equal those of the other track at the branch, so both must move
    /// together.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("高安1-7", 838.184511, new(14763.502208, 18.101535, 4683.188358, 0, 2.804828, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// Flat at the height of the branch.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// The negative radius turns 2.804828 back by 0.166282 to 2.638546.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14763.502208, 18.101535, 4683.188358, 0, 2.804828, 0), -95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 838.184511, 838.184511, new(14769.975381, 18.101535, 4668.689449, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// Circuit 883 names its own id in its FW entry. The RV signal stands 0.3 past the joint at
    /// 42.162267.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(351, "高安1-7[高安1-7S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.184511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(882, "高安1-7-1", -1, 0, 18.101535, 42.162267, 18.101535, true, [], static l => [new("高安1-7出", T_3, RV, [new(14780.949644, 18.901535, 4644.406488, 0, 5.780138, 0), new(14780.949644, 18.691535, 4644.406488, 0, 5.780138, 0), new(14780.949644, 18.476535, 4644.406488, 0, 5.780138, 0)], l)], l),
                new(883, "高安1-7-2", -1, 42.162267, 18.101535, 838.184511, 18.101535, true, [new(FW, [new(883, Y)])], static l => [], l),
            ],
            l),
    ];
}
