using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 東生上副.</summary>
static class Track161
{
    public static LTrack Row(LLTrack l) => new("東生上副", 362.938467, new(24780.702826, 137.299893, 12833.414545, 0, 1.822717, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 137.299893, 0), 0, 51.183264, 0, l),
        new(Transition, new(51.183264, 137.299893, 0), 51.183264, 81.183264, 0.01, l),
        new(Straight, new(81.182764, 137.449892, 0.01), 81.183264, 362.938467, 10, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 25.927808, 25.927808, new(24780.702826, 137.299893, 12833.414545, 0, 1.822717, 0), -259.494, 0, l),
        new(Straight, 25.927808, 25.927808, 37.459946, 37.459946, new(24806.093083, 137.299893, 12828.215799, 0, 1.7228, 0), l),
        new(Curve, 37.459946, 37.459946, 70.881962, 70.88182, new(24817.492252, 137.299893, 12826.469613, 0, 1.7228, 0), 300, 0, l),
        new(Straight, 70.881962, 70.88182, 298.916715, 298.905328, new(24850.17886, 137.364566, 12819.581032, 0.006566, 1.834206, 0), l),
        new(Curve, 298.916715, 298.905328, 328.891753, 328.878868, new(25070.337318, 139.62719, 12760.209547, 0.01, 1.834206, 0), 300, 0, l),
        new(Straight, 328.891753, 328.878868, 337.010659, 336.997368, new(25098.839329, 139.926935, 12750.973676, 0.01, 1.934118, 0), l),
        new(Curve, 337.010659, 336.997368, 362.938467, 362.923879, new(25106.427866, 140.008123, 12748.088515, 0.01, 1.934118, 0), -259.494, 0, l),
        new(Straight, 362.938467, 362.923879, 362.938467, 362.923879, new(25131.081535, 140.267397, 12740.099672, 0.01, 1.834206, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new("東生上副[東生上副S - 東生引上渡S]", 0, 284.212913, true, -1, -1,
            static l =>
            [
                new(0, 137.299893, 284.212913, 139.480154, 40, l),
            ],
            static l =>
            [
                new("東生上副1場", 40, 0, 137.299893, 57.056083, 137.305641, true, [], static l => [new("東生上副出", T_3, RV, [new(24837.60781, 141.905839, 12825.353804, 0, 4.930046, 0), new(24837.60781, 141.695839, 12825.353804, 0, 4.930046, 0), new(24837.60781, 141.480839, 12825.353804, 0, 4.930046, 0)], [new(185, false)], l)], [new(220, 40), new(250, 40)], l),
                new LCircuit<Mode>(static l => new KTCircuitHome(l), "東生上副2場", 40, 57.056083, 137.305641, 280.620696, 139.444233, true, [new(RV, ORS2A)], [new(RV, [new(1096, Y), new(462, G)])], static l => [], [new(250, 40), new(450, 40)], l),
                new("東生上副3場", 40, 280.620696, 139.444233, 284.212913, 139.480154, true, [], static l => [new("東生上副引出", SH_Y, FW, [new(25052.936566, 140.823236, 12767.108208, 0, 1.834206, 0), new(25052.889699, 141.023236, 12766.934416, 0, 1.834206, 0), new(25052.868869, 140.823236, 12766.857176, 0, 1.834206, 0)], l)], [new(450, 40), new(470, 40)], l),
            ],
            l),
        new("東生上副[東生引上渡S - 東生上副E]", 284.212913, 362.938467, false, -1, -1,
            static l =>
            [
                new(0, 139.480154, 78.725554, 140.267397, 40, l),
            ],
            static l =>
            [
                new("東生上副3場", 40, 0, 139.480154, 78.725554, 140.267397, true, [], static l => [], [new(470, 40), new(510, 80)], l),
            ],
            l),
    ];
}
