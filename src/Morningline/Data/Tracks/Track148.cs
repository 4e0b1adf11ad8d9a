/*
 * Describes a level track that leaves 高安2-8 with a curve and then runs straight, as a row whose
 * methods for heights, plan and route are passed to LTrack.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安2-7.</summary>
static class Track148
{
    public static LTrack Row(LLTrack l) => new("高安2-7", 838.184511, new(14779.072816, 18.101535, 4590.077759, 0, 2.721687, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// The first pose matches 高安2-8 at its distance 21.665749. The negative radius lowers the
    /// heading: 2.721687 - 0.083141 = 2.638546.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(14779.072816, 18.101535, 4590.077759, 0, 2.721687, 0), -190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(14786.115756, 18.101535, 4575.915081, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// Circuits 1059 and 1060 meet at 49.404195. The RV signal is listed by 1059 and stands about
    /// 0.3 past the joint, so moving the joint means moving the signal's three positions too.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(462, "高安2-7[高安2-7S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.184511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(1059, "高安2-7-1", -1, 0, 18.101535, 49.404195, 18.101535, true, [], static l => [new("高安2-7出", T_3, RV, [new(14800.617442, 18.901535, 4545.221716, 0, 5.780138, 0), new(14800.617442, 18.691535, 4545.221716, 0, 5.780138, 0), new(14800.617442, 18.476535, 4545.221716, 0, 5.780138, 0)], l)], l),
                new(1060, "高安2-7-2", -1, 49.404195, 18.101535, 838.184511, 18.101535, true, [new(FW, [new(1060, Y)])], static l => [], l),
            ],
            l),
    ];
}
