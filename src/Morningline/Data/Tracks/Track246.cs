/*
 * Describes a level track whose single route is divided into four circuits, the middle two built
 * through KTCircuitHome with drive modes. Row passes Profile, Plan and Routes to LTrack as
 * delegates. Signals are stored as world coordinates inside the circuit that owns them, so moving
 * a circuit boundary or a curve means recomputing them.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検05号.</summary>
static class Track246
{
    public static LTrack Row(LLTrack l) => new("西検05号", 341.864055, new(32018.419963, 71.02281, 12440.465318, 0, -3.001666, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 341.864055, 0, l),
    ];

    /// <summary>
    /// The curve of radius 180 is 48.14146 long and adds 0.267452, turning -3.001666 into
    /// -2.734214; the later one adds 15.021345 / 105.328 = 0.142615.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 18.881615, 18.881615, new(32018.419963, 71.02281, 12440.465318, 0, -3.001666, 0), l),
        new(Curve, 18.881615, 18.881615, 67.023075, 67.023075, new(32015.786537, 71.02281, 12421.768247, 0, -3.001666, 0), 180, 0, l),
        new(Straight, 67.023075, 67.023075, 327.574047, 327.574047, new(32002.815041, 71.02281, 12375.556145, 0, -2.734214, 0), l),
        new(Curve, 327.574047, 327.574047, 342.595392, 342.595392, new(31899.583624, 71.02281, 12136.328046, 0, -2.734214, 0), 105.328, 0, l),
        new(Straight, 342.595392, 342.595392, 341.864055, 341.864055, new(31892.670448, 71.02281, 12123.006386, 0, -2.591599, 0), l),
    ];

    /// <summary>
    /// Each circuit starts where the one before it ends. FW signals stand just before the start of
    /// their circuit and RV signals just past its end, turned by pi: -2.734214 + pi = 0.407379.
    /// Circuit 1275 has ORS2D in both directions, but 1276 only for FW. Signal heights are
    /// absolute, and those of 1275 and 1276 lie about 100 below the track height 71.02281, so they
    /// cannot be derived from one common offset.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(601, "西検05号[西検05号S - 西検05号E]", 0, 341.864055, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 341.864055, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1274, "西検05L1", -1, 0, 71.02281, 46.889228, 71.02281, true, [], static l => [new("西検05L1出", SH_Y, RV, [new(32007.617389, 72.90281, 12394.782261, 0, 0.296079, 0), new(32007.789557, 73.10281, 12394.729742, 0, 0.296079, 0), new(32007.866076, 72.90281, 12394.7064, 0, 0.296079, 0)], l)], l),
                new LCircuit<Mode>(1275, static l => new KTCircuitHome(l), "西検05S1", -1, 46.889228, 71.02281, 212.931185, 71.02281, true, [new(RV, ORS2D), new(FW, ORS2D)], [], static l => [new("西検05S1出", SH_Y, RV, [new(31942.930354, -29.09719, 12242.155608, 0, 0.407379, 0), new(31943.095623, -28.89719, 12242.084292, 0, 0.407379, 0), new(31943.169076, -29.09719, 12242.052595, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(1276, static l => new KTCircuitHome(l), "西検05S2", -1, 212.931185, 71.02281, 296.931185, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検05S2入", SH_Y, FW, [new(31943.316567, -29.09719, 12242.646786, 0, -2.734214, 0), new(31943.151298, -28.89719, 12242.718102, 0, -2.734214, 0), new(31943.077845, -29.09719, 12242.749799, 0, -2.734214, 0)], l)], l),
                new(1277, "西検05L2", -1, 296.931185, 71.02281, 341.864055, 71.02281, true, [], static l => [new("西検22S1入", SH_Y, FW, [new(31910.035405, 71.40281, 12165.521146, 0, -2.734214, 0), new(31909.870136, 71.60281, 12165.592463, 0, -2.734214, 0), new(31909.796683, 71.40281, 12165.624159, 0, -2.734214, 0)], l)], l),
            ],
            l),
    ];
}
