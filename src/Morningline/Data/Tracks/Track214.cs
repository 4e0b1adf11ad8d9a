using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検07号.</summary>
static class Track214
{
    public static LTrack Row(LLTrack l) => new("西検07号", 140.011019, new(32025.734267, 71.02281, 12527.183603, 0, 3.138904, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 140.011019, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(32025.734267, 71.02281, 12527.183603, 0, 3.138904, 0), 105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 74.413929, 74.413929, new(32024.705197, 71.02281, 12512.210306, 0, 3.281519, 0), l),
        new(Curve, 74.413929, 74.413929, 134, 134, new(32016.421689, 71.02281, 12453.39821, 0, 3.281519, 0), 240, 0, l),
        new(Straight, 134, 134, 140.011019, 140.011019, new(32000.909278, 71.02281, 12396.025181, 0, 3.529795, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(559, "西検07号[西検07号S - (null)]", 0, 140.011019, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 140.011019, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1208, "西検07L1", -1, 0, 71.02281, 48.426855, 71.02281, true, [], static l => [new("西検07出", SH_Y, RV, [new(32017.894795, 72.90281, 12479.129173, 0, 0.139927, 0), new(32018.073036, 73.10281, 12479.104068, 0, 0.139927, 0), new(32018.152254, 72.90281, 12479.092911, 0, 0.139927, 0)], l)], l),
                new LCircuit<Mode>(1209, static l => new KTCircuitHome(l), "西検07S1", -1, 48.426855, 71.02281, 140.011019, 71.02281, true, [new(FW, ORS2D), new(RV, ORS2D)], [], static l => [], l),
            ],
            l),
    ];
}
