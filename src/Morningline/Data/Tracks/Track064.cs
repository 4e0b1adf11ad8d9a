/*
 * Describes a level track with a long straight and then a double bend near its end. Row hands over
 * the three list methods as delegates, which the receiver calls for heights, alignment and routes.
 * Three routes follow one another without a gap, the first holding the signal and the long RV
 * section.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 桜川引1.</summary>
static class Track064
{
    public static LTrack Row(LLTrack l) => new("桜川引1", 348.800427, new(3834.278365, -12.752089, 10263.423357, 0, 1.352971, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -12.752089, 0), 0, 348.800427, 0, l),
    ];

    /// <summary>
    /// The two curves turn by -0.142615 and +0.142615, so the heading goes from 1.352971 to
    /// 1.210356 and back. With 13.053139 of straight between them, the track ends parallel to its
    /// first part and 4.4 to the side.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 300, 300, new(3834.278365, -12.752089, 10263.423357, 0, 1.352971, 0), l),
        new(Curve, 300, 300, 317.873644, 317.873644, new(4127.189281, -12.752089, 10328.255412, 0, 1.352971, 0), -125.328, 0, l),
        new(Straight, 317.873644, 317.873644, 330.926783, 330.926783, new(4144.306502, -12.752089, 10333.347248, 0, 1.210356, 0), l),
        new(Curve, 330.926783, 330.926783, 348.800427, 348.800427, new(4156.520868, -12.752089, 10337.95091, 0, 1.210356, 0), 125.328, 0, l),
        new(Straight, 348.800427, 348.800427, 348.800427, 348.800427, new(4173.638089, -12.752089, 10343.042746, 0, 1.352971, 0), l),
    ];

    /// <summary>
    /// Each route length is the difference of its bounds: 348.800427 - 282.975428 = 65.824999. The
    /// name 桜川引102 appears in all three routes under numbers 833, 834 and 835, so the number tells
    /// the sections apart. The signal stands about 0.3 before 235, just ahead of the 5-long section
    /// it is listed with.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(318, "桜川引1[(null) - 桜川順渡S]", 0, 240, true, -1, -1,
            static l =>
            [
                new(0, -12.752089, 240, -12.752089, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(832, static l => new KTCircuitHome(l), "桜川引101", -1, 0, -12.752089, 235, -12.752089, true, [new(RV, ORS2A)], [], static l => [], l),
                new(833, "桜川引102", -1, 235, -12.752089, 240, -12.752089, true, [], static l => [new("桜川引1出", SH_Y, FW, [new(4062.905246, -11.372089, 10316.515781, 0, 1.352971, 0), new(4062.944145, -11.172089, 10316.340035, 0, 1.352971, 0), new(4062.961434, -11.372089, 10316.261925, 0, 1.352971, 0)], l)], l),
            ],
            l),
        new(319, "桜川引1[桜川順渡S - 桜川逆渡E]", 240, 282.975428, false, -1, -1,
            static l =>
            [
                new(0, -12.752089, 42.975428, -12.752089, 35, l),
            ],
            static l =>
            [
                new(834, "桜川引102", -1, 0, -12.752089, 42.975428, -12.752089, true, [], static l => [], l),
            ],
            l),
        new(320, "桜川引1[桜川逆渡E - 桜川引1E]", 282.975428, 348.800427, false, -1, -1,
            static l =>
            [
                new(0, -12.752089, 65.824999, -12.752089, 35, l),
            ],
            static l =>
            [
                new(835, "桜川引102", -1, 0, -12.752089, 65.824999, -12.752089, true, [], static l => [], l),
            ],
            l),
    ];
}
