/*
 * Describes a level track, 970 units long, that starts on a curve and then runs straight. Row
 * passes Profile, Plan and Routes as delegates for the receiver to call. Two short routes and one
 * long one cover the length end to end, so moving a bound changes both routes that meet there.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安1-5.</summary>
static class Track055
{
    public static LTrack Row(LLTrack l) => new("高安1-5", 970, new(14733.552265, 18.101535, 4748.740361, 0, 2.472263, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 970, 0, l),
    ];

    /// <summary>
    /// The opening curve turns by 15.896605 / 95.6 = 0.166282, from 2.472263 to 2.638545. Every
    /// later position lies on the straight with that heading.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14733.552265, 18.101535, 4748.740361, 0, 2.472263, 0), 95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 970, 970, new(14742.335977, 18.101535, 4735.512862, 0, 2.638545, 0), l),
    ];

    /// <summary>
    /// Distances inside a route restart at 0, so the cut at 65.513772 in the third route is 48.2966
    /// + 65.513772 = 113.810372 on the track. The RV signal stands about 0.3 beyond that cut and
    /// faces 5.780138, the track heading plus pi. It belongs to section 787, which RV travel enters
    /// there.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(293, "高安1-5[高安1-5S - 高安1-8S]", 0, 24.166664, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 24.166664, 18.101535, 35, l),
            ],
            static l =>
            [
                new(785, "高安1-5-1", -1, 0, 18.101535, 24.166664, 18.101535, true, [], static l => [], l),
            ],
            l),
        new(294, "高安1-5[高安1-8S - 高安1-6S]", 24.166664, 48.2966, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 24.129936, 18.101535, 35, l),
            ],
            static l =>
            [
                new(786, "高安1-5-1", -1, 0, 18.101535, 24.129936, 18.101535, true, [], static l => [], l),
            ],
            l),
        new(295, "高安1-5[高安1-6S - (null)]", 48.2966, 970, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 921.7034, 18.101535, 35, l),
            ],
            static l =>
            [
                new(787, "高安1-5-1", -1, 0, 18.101535, 65.513772, 18.101535, true, [], static l => [new("高安1-5出", T_3, RV, [new(14787.851788, 18.901535, 4648.457526, 0, 5.780138, 0), new(14787.851788, 18.691535, 4648.457526, 0, 5.780138, 0), new(14787.851788, 18.476535, 4648.457526, 0, 5.780138, 0)], l)], l),
                new(788, "高安1-5-2", -1, 65.513772, 18.101535, 921.7034, 18.101535, true, [new(FW, [new(788, Y)])], static l => [], l),
            ],
            l),
    ];
}
