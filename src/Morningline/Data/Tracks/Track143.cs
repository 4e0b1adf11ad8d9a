/*
 * Describes a level track as a row whose heights, plan and single route come from methods passed
 * to LTrack. The route splits into a circuit with a mode-specific home, built by a factory lambda,
 * and a plain circuit that lists the signal.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫16号.</summary>
static class Track143
{
    public static LTrack Row(LLTrack l) => new("花庫16号", 266.206916, new(17778.312223, 6.533169, 9551.072882, 0, 0.215838, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.533169, 0), 0, 266.206916, 0, l),
    ];

    /// <summary>
    /// The two curves differ in radius and length but cancel out: 28.522986 / -200 = -0.142615 and
    /// 17.873644 / 125.328 = 0.142615. The heading so returns to 0.215838, which the closing
    /// zero-length entry records.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 214.905143, 214.905143, new(17778.312223, 6.533169, 9551.072882, 0, 0.215838, 0), l),
        new(Curve, 214.905143, 214.905143, 243.428129, 243.428129, new(17824.337605, 6.533169, 9760.991639, 0, 0.215838, 0), -200, 0, l),
        new(Straight, 243.428129, 243.428129, 248.333272, 248.333272, new(17828.442229, 6.533169, 9789.19332, 0, 0.073223, 0), l),
        new(Curve, 248.333272, 248.333272, 266.206916, 266.206916, new(17828.801077, 6.533169, 9794.085319, 0, 0.073223, 0), 125.328, 0, l),
        new(Straight, 266.206916, 266.206916, 266.206916, 266.206916, new(17831.373199, 6.533169, 9811.757621, 0, 0.215838, 0), l),
    ];

    /// <summary>
    /// The circuits join at 169. The signal is listed by 1050 and stands about 0.3 before the
    /// joint, facing along the track. Its three positions form a triangle, with the middle one 0.2
    /// higher than the outer two.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(456, "花庫16号[(null) - 花庫16号E]", 0, 266.206916, true, -1, -1,
            static l =>
            [
                new(0, 6.533169, 266.206916, 6.533169, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1049, static l => new KTCircuitHome(l), "花庫16号H", -1, 0, 6.533169, 169, 6.533169, true, [new(RV, ORS2A)], [], static l => [], l),
                new(1050, "花庫16号L1", -1, 169, 6.533169, 266.206916, 6.533169, true, [], static l => [new("花庫16号A出", SH_Y, FW, [new(17816.170536, 8.713169, 9715.477554, 0, 0.215838, 0), new(17816.346359, 8.913169, 9715.439004, 0, 0.215838, 0), new(17816.424503, 8.713169, 9715.421871, 0, 0.215838, 0)], l)], l),
            ],
            l),
    ];
}
