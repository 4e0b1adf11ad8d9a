using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西大留2.</summary>
static class Track275
{
    public static LTrack Row(LLTrack l) => new("西大留2", 185, new(31839.058048, 71.526696, 12886.233653, 0, 2.004031, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.526696, -0.006), 0, 21.2443, -6, l),
        new(Transition, new(21.243918, 71.399231, -0.006), 21.2443, 33.2443, 0, l),
        new(Straight, new(33.243846, 71.363231, 0), 33.2443, 185, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873322, new(31839.058048, 71.526696, 12886.233653, 0, 2.004031, 0), 250.656, 0, l),
        new(Straight, 17.873644, 17.873322, 31.880977, 31.880523, new(31854.998948, 71.419455, 12878.158504, -0.006, 2.075338, 0), l),
        new(Curve, 31.880977, 31.880523, 53.272833, 53.272379, new(31867.2608, 71.363696, 12871.387341, -0.000682, 2.075338, 0), 300, 0, l),
        new(Straight, 53.272833, 53.272379, 121, 120.999546, new(31885.602756, 71.363231, 12860.387783, 0, 2.146644, 0), l),
        new(Curve, 121, 120.999546, 151, 150.999546, new(31942.40764, 71.363231, 12823.507241, 0, 2.146644, 0), -1000, 0, l),
        new(Straight, 151, 150.999546, 185, 184.999546, new(31967.810827, 71.363231, 12807.55072, 0, 2.116644, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(638, "西大留2[西大留2S - (null)]", 0, 185, true, -1, -1,
            static l =>
            [
                new(0, 71.526696, 185, 71.363231, 35, l),
            ],
            static l =>
            [
                new(1334, "西大留201", 47, 0, 71.526696, 29.245982, 71.367228, true, [], static l => [new("西大留2出", SH_Y, RV, [new(31864.188868, 73.24703, 12870.65052, 0, 5.21693, 0), new(31864.275881, 73.44703, 12870.808092, 0, 5.21693, 0), new(31864.314553, 73.24703, 12870.878123, 0, 5.21693, 0)], l)], [new(720, -100), new(760, -100)], l),
                new LCircuit<Mode>(1335, static l => new KTCircuitHome(l), "西大留202", 47, 29.245982, 71.367228, 185, 71.363231, true, [new(FW, ORS2A)], [], static l => [], [new(760, -100), new(940, -100)], l),
            ],
            l),
    ];
}
