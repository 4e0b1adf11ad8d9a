using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Higashi-Ikoma: its stop marks, and the routes that it sets.</summary>
static class Station40HigashiIkoma
{
    public static LStation Row(LLStation l) => new("Higashi-Ikoma", StationType.Home, 8, 15350, new(25004.18912, 138.920833, 12788.099124, 0.01, 1.796176, 0), true, 0, [], [161, 162, 163, 164, 165, 166, 167, 168, 169, 170, 456, 457, 458, 459, 460, 461, 462, 463, 464, 465, 960, 961, 962, 963, 964, 965, 966, 967, 1095, 1096, 1097, 1098, 1099, 1189], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 399, 224.182436, new(25008.369599, 138.96096, 12788.674598, 0.01, 1.881419, 0), DW, R, [4], l),
        new(1, 483, 190.676451, new(24965.835742, 138.544806, 12788.391165, -0.01, 4.975799, 0), UP, R, [4], l),
        new(2, 483, 149.195733, new(24925.787788, 138.130005, 12799.191131, -0.01, 4.975799, 0), UP, R, [6], l),
        new(3, 483, 107.715992, new(24885.740777, 137.715215, 12809.990842, -0.01, 4.975799, 0), UP, R, [8], l),
        new(4, 399, 265.705284, new(25047.903329, 139.376182, 12775.983709, 0.01, 1.881419, 0), DW, R, [10], l),
        new(5, 49, 265.908817, new(25048.868364, 139.376404, 12779.460387, 0.01, 1.881418, 0), DW, N, null, l),
        new(6, 399, 100.063735, new(24888.397145, 137.727264, 12820.161291, -0.01, 4.907375, -0.014), UP, L, null, l),
        new(7, 145, 68.036122, new(24846.591257, 137.350646, 12816.45531, -0.005727, 4.964431, -0.002919), UP, N, null, l),
    ];

    static LRC[] Controllers(LLRC l) =>
    [
        new(377, RCType.Speed, "東生下本通", DW, new(Pass, false), 159, 166, [new(126, true), new(253, true)], [49, 50], [164], [], [378, 380, 377], l),
        new(378, RCType.Speed, "東生下副着1", DW, new(Arrival, false), 159, 960, [new(126, false)], [399], [961], [], [377, 387, 378], l),
        new(379, RCType.Overrun, "東生下副着UP", DW, new(Arrival, false), 159, 166, [new(127, false), new(252, false), new(253, false)], [399, 400, 546, 50], [961], [], [378, 379], l),
        new(380, RCType.Speed, "東生下副発", DW, new(Departure, true), 961, 166, [new(127, false), new(252, false), new(253, false)], [400, 546, 50], [], [], [377, 385, 387, 380], l),
        new(381, RCType.Speed, "東生上本通", UP, new(Pass, false), 465, 457, [new(186, true), new(185, true)], [145, 144], [459], [], [382, 384, 381], l),
        new(382, RCType.Speed, "東生上副着1", UP, new(Arrival, false), 464, 1097, [new(186, false), new(187, true)], [484, 483], [1096], [], [381, 386, 388, 382], l),
        new(383, RCType.Overrun, "東生上副着UP", UP, new(Arrival, false), 464, 457, [new(185, false)], [483, 144], [1096], [], [382, 383], l),
        new(384, RCType.Speed, "東生上副発", UP, new(Departure, true), 1096, 457, [new(185, false)], [144], [], [], [381, 386, 384], l),
        new(385, RCType.Shunting, "東生下副引入", DW, new(Departure, true), 961, 966, [new(127, true), new(188, true)], [402, 403], [967], [], [380, 386, 387, 388, 385], l),
        new(386, RCType.Shunting, "東生上副引出", UP, new(Arrival, true), 967, 1097, [new(188, false), new(187, false)], [485, 483], [1096], [], [382, 385, 387, 388, 386], l),
        new(387, RCType.Shunting, "東生下副引出", UP, new(Arrival, true), 967, 962, [new(127, true), new(188, true)], [402, 399], [961], [], [378, 380, 385, 386, 388, 387], l),
        new(388, RCType.Shunting, "東生上副引入", DW, new(Departure, true), 1096, 966, [new(188, false), new(187, false)], [485, 403], [967], [], [382, 385, 386, 387, 388], l),
        new(389, RCType.Speed, "東生け下通", DW, new(Arrival, false), 288, 293, [new(288, true), new(318, true)], [96, 97], [], [], [389], l),
        new(390, RCType.Speed, "東生け上通", UP, new(Arrival, false), 19, 13, [new(289, true), new(42, true), new(319, true), new(40, true)], [6, 5, 4, 3], [], [], [390], l),
    ];
}
