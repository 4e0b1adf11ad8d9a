/*
 * Describes a track that climbs at first and then runs level. Profile sets the heights, and Plan
 * and Routes repeat them wherever a piece or circuit begins or ends, so a change of slope has to
 * be carried into all of them.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 近奈4番.</summary>
static class Track130
{
    public static LTrack Row(LLTrack l) => new("近奈4番", 213.573219, new(35596.685828, 69.700988, 11916.966986, 0, 1.656339, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// A Straight ends with its slope times 1000, a Transition with the slope it reaches. Easing
    /// from 0.006 to 0 over 18 climbs at 0.003 on average, 0.054 in all, which takes 69.874618 to
    /// 69.928618.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 69.700988, 0.006), 0, 28.93857, 6, l),
        new(Transition, new(28.938049, 69.874618, 0.006), 28.93857, 46.93857, 0, l),
        new(Straight, new(46.937941, 69.928618, 0), 46.93857, 213.573219, 0, l),
    ];

    /// <summary>
    /// Positions come in pairs, distance along the track and then its horizontal part, which falls
    /// behind on the slope: 20.639154 becomes 20.638782, and the gap stops growing on the level.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.638782, new(35596.685828, 69.700988, 11916.966986, 0, 1.656339, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.638782, 56, 55.999371, new(35617.085854, 69.824822, 11913.926364, 0.006, 1.781175, 0), l),
        new(Curve, 56, 55.999371, 155.83, 155.829371, new(35651.666812, 69.928618, 11906.542016, 0, 1.781175, 0), -500, 0, l),
        new(Straight, 155.83, 155.829371, 213.573219, 213.57259, new(35750.722701, 69.928618, 11895.546727, 0, 1.581515, 0), l),
    ];

    /// <summary>
    /// The circuits meet at 47.746398, just after the slope ends at 46.93857, so the height there
    /// is already 69.928618. 近奈4出 stands about 0.3 beyond that boundary.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(431, "近奈4番[近奈4番S - (null)]", 0, 213.573219, true, -1, -1,
            static l =>
            [
                new(0, 69.700988, 213.573219, 69.928618, 35, l),
            ],
            static l =>
            [
                new(1010, "近奈4番1場", 50, 0, 69.700988, 47.746398, 69.928618, true, [], static l => [new("近奈4出", T_3, RV, [new(35643.513959, 74.728618, 11906.450559, 0, 4.922767, 0), new(35643.513959, 74.518618, 11906.450559, 0, 4.922767, 0), new(35643.513959, 74.303618, 11906.450559, 0, 4.922767, 0)], l)], [new(400, 40), new(440, 160)], l),
                new LCircuit<Mode>(1011, static l => new KTCircuitHome(l), "近奈4番2場", 50, 47.746398, 69.928618, 213.573219, 69.928618, true, [new(FW, ORS2A)], [new(NT, [new(1011, Y), new(202, G)])], static l => [], [new(440, 160), new(600, 160)], l),
            ],
            l),
    ];
}
