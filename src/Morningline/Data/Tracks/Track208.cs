/*
 * Builds the level track 高安3-8, an S-bend followed by a long straight, divided into routes 550 and
 * 551 at 48.2966. Profile, Plan and the route bounds measure from the start of the track, while
 * the height entries and circuits start again at 0 in each route.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安3-8.</summary>
static class Track208
{
    public static LTrack Row(LLTrack l) => new("高安3-8", 860, new(14875.224974, 18.101535, 4565.330266, 0, 2.638546, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 860, 0, l),
    ];

    /// <summary>
    /// Between the curves of radius 95.6 and -95.6 lies a straight from 15.896605 to 72.463264, and
    /// the route split at 48.2966 falls on it.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14875.224974, 18.101535, 4565.330266, 0, 2.638546, 0), 95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 72.463264, 72.463264, new(14881.698147, 18.101535, 4550.831357, 0, 2.804828, 0), l),
        new(Curve, 72.463264, 72.463264, 88.359869, 88.359869, new(14900.389748, 18.101535, 4497.442117, 0, 2.804828, 0), -95.6, 0, l),
        new(Straight, 88.359869, 88.359869, 860, 860, new(14906.862921, 18.101535, 4482.943208, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// Route 551 is 860 - 48.2966 = 811.7034 long. Its first circuit ends at 42.606576, which is
    /// 90.903176 on the track and just past the last curve, so the RV signal there has the final
    /// straight's heading plus π, 5.780138. 高安3-8-1 is the name of both 1194 and 1195, one on each
    /// side of the split. Circuit 1196 refers to its own id in its FW entry.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(550, "高安3-8[高安3-8S - 高安3-7S]", 0, 48.2966, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 48.2966, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1194, "高安3-8-1", -1, 0, 18.101535, 48.2966, 18.101535, true, [], static l => [], l),
            ],
            l),
        new(551, "高安3-8[高安3-7S - (null)]", 48.2966, 860, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 811.7034, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1195, "高安3-8-1", -1, 0, 18.101535, 42.606576, 18.101535, true, [], static l => [new("高安3-8出", T_3, RV, [new(14906.400748, 18.901535, 4479.443744, 0, 5.780138, 0), new(14906.400748, 18.691535, 4479.443744, 0, 5.780138, 0), new(14906.400748, 18.476535, 4479.443744, 0, 5.780138, 0)], l)], l),
                new(1196, "高安3-8-2", -1, 42.606576, 18.101535, 811.7034, 18.101535, true, [new(FW, [new(1196, Y)])], static l => [], l),
            ],
            l),
    ];
}
