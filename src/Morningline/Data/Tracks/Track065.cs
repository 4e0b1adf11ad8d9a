/*
 * Describes a level track that bends twice near its start and then runs straight to 516.822614.
 * Row passes its list methods as delegates, and the receiver calls them for heights, alignment and
 * routes. One route holds four sections in a row, with signals at the three cuts between them.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検13号.</summary>
static class Track065
{
    public static LTrack Row(LLTrack l) => new("西検13号", 516.822614, new(31987.52213, 71.02281, 12420.125637, 0, -2.734214, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 516.822614, 0, l),
    ];

    /// <summary>
    /// The curves turn by 15.021345 / 105.328 = 0.142615 and 25.670687 / -180 = -0.142615. The
    /// heading therefore returns to -2.734214 for the long straight.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(31987.52213, 71.02281, 12420.125637, 0, -2.734214, 0), 105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 22.783633, 22.783633, new(31980.60896, 71.02281, 12406.803974, 0, -2.591599, 0), l),
        new(Curve, 22.783633, 22.783633, 48.45432, 48.45432, new(31976.551753, 71.02281, 12400.186407, 0, -2.591599, 0), -180, 0, l),
        new(Straight, 48.45432, 48.45432, 516.822614, 516.822614, new(31964.73751, 71.02281, 12377.420388, 0, -2.734214, 0), l),
    ];

    /// <summary>
    /// Each section starts where the one before ends, and a signal is listed with the section it
    /// leads into. At 180.987628 the RV signal is in 837 and the FW signal in 838, each about 0.3
    /// from the cut on its approach side. RV headings are the track heading plus pi: -2.734214
    /// becomes 0.407379. The first signal reads 0.409416 because the second curve has not quite
    /// ended there. Its heights are 1.88 to 2.08 above the track, while the others lie about 100
    /// below it.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(321, "西検13号[西検13号S - (null)]", 0, 516.822614, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 516.822614, 71.02281, 35, l),
            ],
            static l =>
            [
                new(836, "西検13-1", -1, 0, 71.02281, 47.987627, 71.02281, true, [], static l => [new("西検13-1出", SH_Y, RV, [new(31962.848762, 72.90281, 12378.419515, 0, 0.409416, 0), new(31963.013886, 73.10281, 12378.347862, 0, 0.409416, 0), new(31963.087274, 72.90281, 12378.316016, 0, 0.409416, 0)], l)], l),
                new LCircuit<Mode>(837, static l => new KTCircuitHome(l), "西検13-2", -1, 47.987627, 71.02281, 180.987628, 71.02281, true, [new(RV, ORS2D), new(FW, ORS2D)], [], static l => [new("西検13-2出", SH_Y, RV, [new(31910.151961, -29.09719, 12256.299895, 0, 0.407379, 0), new(31910.31723, -28.89719, 12256.228579, 0, 0.407379, 0), new(31910.390683, -29.09719, 12256.196882, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(838, static l => new KTCircuitHome(l), "西検13-3", -1, 180.987628, 71.02281, 283.987628, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検13-3入", SH_Y, FW, [new(31914.155734, -29.09719, 12255.23003, 0, -2.734214, 0), new(31913.990465, -28.89719, 12255.301346, 0, -2.734214, 0), new(31913.917012, -29.09719, 12255.333043, 0, -2.734214, 0)], l), new("西検13-3出", SH_Y, RV, [new(31869.342962, -29.09719, 12161.729151, 0, 0.407379, 0), new(31869.508231, -28.89719, 12161.657835, 0, 0.407379, 0), new(31869.581684, -29.09719, 12161.626138, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(839, static l => new KTCircuitHome(l), "西検13-4", -1, 283.987628, 71.02281, 516.822614, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検13-4入", SH_Y, FW, [new(31873.346736, -29.09719, 12160.659286, 0, -2.734214, 0), new(31873.181466, -28.89719, 12160.730602, 0, -2.734214, 0), new(31873.108013, -29.09719, 12160.762299, 0, -2.734214, 0)], l)], l),
            ],
            l),
    ];
}
