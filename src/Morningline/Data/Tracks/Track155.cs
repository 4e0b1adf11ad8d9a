using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検02号.</summary>
static class Track155
{
    public static LTrack Row(LLTrack l) => new("西検02号", 553.912225, new(32025.995769, 71.02281, 12429.912092, 0, 3.138904, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 553.912225, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(32025.995769, 71.02281, 12429.912092, 0, 3.138904, 0), 105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 40.242235, 40.242235, new(32024.966699, 71.02281, 12414.938795, 0, 3.281519, 0), l),
        new(Curve, 40.242235, 40.242235, 88.383694, 88.383694, new(32021.449131, 71.02281, 12389.964407, 0, 3.281519, 0), 180, 0, l),
        new(Straight, 88.383694, 88.383694, 553.912225, 553.912225, new(32008.477636, 71.02281, 12343.752306, 0, 3.548972, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(475, "西検02号[西検02号S - (null)]", 0, 553.912225, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 553.912225, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1079, "西検02-1", -1, 0, 71.02281, 55.145693, 71.02281, true, [], static l => [new("西検02-1出", SH_Y, RV, [new(32016.618275, 72.90281, 12375.486307, 0, 0.223281, 0), new(32016.793806, 73.10281, 12375.44645, 0, 0.223281, 0), new(32016.87182, 72.90281, 12375.428735, 0, 0.223281, 0)], l)], l),
                new LCircuit<Mode>(1080, static l => new KTCircuitHome(l), "西検02-2", -1, 55.145693, 71.02281, 321.334261, 71.02281, true, [new(RV, ORS2D), new(FW, ORS2D)], [], static l => [new("西検02-2出", SH_Y, RV, [new(31914.106384, -29.09719, 12130.432729, 0, 0.407379, 0), new(31914.271653, -28.89719, 12130.361413, 0, 0.407379, 0), new(31914.345106, -29.09719, 12130.329716, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(1081, static l => new KTCircuitHome(l), "西検02-3", -1, 321.334261, 71.02281, 553.912225, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検02-3入", SH_Y, FW, [new(31914.492597, -29.09719, 12130.923907, 0, -2.734214, 0), new(31914.327328, -28.89719, 12130.995224, 0, -2.734214, 0), new(31914.253875, -29.09719, 12131.02692, 0, -2.734214, 0)], l)], l),
            ],
            l),
    ];
}
