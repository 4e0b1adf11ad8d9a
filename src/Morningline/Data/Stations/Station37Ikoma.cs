using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Ikoma: its stop marks, and the routes that it sets.</summary>
static class Station37Ikoma
{
    public static LStation Row(LLStation l) => new("Ikoma", StationType.Home, 8, 14200, new(23873.556964, 145.585479, 12935.615684, -0.0035, 1.421016, 0), true, 0, [38], [154, 155, 156, 157, 158, 159, 160, 445, 446, 447, 448, 449, 450, 451, 452, 453, 454, 455, 804, 805, 806, 807, 808, 809, 810, 811, 812, 819, 820, 821, 822, 823, 824, 831, 1255, 1322, 1344], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 48, 294.241966, new(23941.678853, 145.34508, 12944.292715, -0.0035, 1.459608, 0), DW, R, [4], l),
        new(1, 144, 145.986469, new(23861.227125, 145.635399, 12922.026132, 0.0035, 4.603142, 0), UP, R, [6], l),
        new(2, 144, 104.511974, new(23820.000135, 145.780559, 12917.50419, 0.0035, 4.603142, 0), UP, R, [8], l),
        new(3, 48, 335.616913, new(23982.798037, 145.196032, 12948.883625, -0.005181, 1.459608, 0), DW, R, [10], l),
        new(4, 144, 63.313661, new(23779.105323, 145.805547, 12912.538059, 0, 4.566354, -0.007), UP, R, [10], l),
        new(5, 307, 210.324364, new(23978.176105, 145.801779, 12927.470221, 0, 1.592829, 0), DW, R, null, l),
        new(6, 307, 127.708502, new(23895.807306, 145.801779, 12922.203697, 0, 4.603091, 0), UP, L, null, l),
        new(7, 312, 14.973505, new(23897.906736, 145.801779, 12908.291945, 0, 4.53553, 0), UP, R, null, l),
    ];

    static LRC[] Controllers(LLRC l) =>
    [
        new(351, RCType.Speed, "生駒下本着", DW, new(Arrival, false), 154, 158, [new(301, true)], [48], [157, 158, 159], [], [353, 364, 351], l),
        new(352, RCType.Speed, "生駒下本発", DW, new(Departure, true), 159, 160, [], [], [160], [], [353, 351, 364, 352], l),
        new(353, RCType.Speed, "生駒下本通", DW, new(Pass, false), 154, 158, [new(301, true)], [48], [157, 158, 159, 160], [], [351, 352, 364, 353], l),
        new(354, RCType.Speed, "生駒上本発", UP, new(Departure, true), 453, 449, [new(361, true), new(300, true)], [143, 142], [452, 449, 450, 451, 448], [], [358, 362, 363, 364, 371, 372, 354], l),
        new(355, RCType.Speed, "生駒上本着1東通", UP, new(Arrival, false), 462, 455, [], [], [455], [], [358, 359, 362, 355], l),
        new(356, RCType.Speed, "生駒上本着2東通", UP, new(Arrival, false), 462, 454, [], [], [454, 453], [], [358, 360, 362, 355, 356], l),
        new(357, RCType.Overrun, "生駒上本着UP東通", UP, new(Arrival, false), 462, 449, [new(361, true), new(300, true)], [144, 143, 142], [453], [], [371, 372, 356, 357], l),
        new(358, RCType.Speed, "生駒上本通東通", UP, new(Pass, false), 462, 449, [new(361, true), new(300, true)], [143, 142], [455, 454, 453, 452, 449, 450, 451, 448], [], [354, 355, 356, 359, 360, 362, 363, 364, 371, 372, 358], l),
        new(359, RCType.Speed, "生駒上本着1東停", UP, new(Arrival, false), 1096, 455, [], [], [455], [], [355, 358, 362, 359], l),
        new(360, RCType.Speed, "生駒上本着2東停", UP, new(Arrival, false), 1096, 454, [], [], [454, 453], [], [356, 358, 362, 359, 360], l),
        new(361, RCType.Overrun, "生駒上本着UP東停", UP, new(Arrival, false), 1096, 449, [new(361, true), new(300, true)], [144, 143, 142], [453], [], [371, 372, 360, 361], l),
        new(362, RCType.Speed, "生駒上本通東停", UP, new(Pass, false), 1096, 449, [new(361, true), new(300, true)], [143, 142], [455, 454, 453, 452, 449, 450, 451, 448], [], [354, 355, 356, 358, 359, 360, 363, 364, 371, 372, 362], l),
        new(363, RCType.Shunting, "生駒上本本引入", UP, new(Departure, true), 453, 449, [new(361, true), new(300, true)], [143, 142], [452, 449, 450, 451, 448], [], [354, 358, 362, 364, 371, 372, 363], l),
        new(364, RCType.Shunting, "生駒下本本引出", DW, new(Arrival, true), 448, 158, [new(300, false), new(301, false)], [589, 48], [158, 159], [], [351, 353, 354, 358, 362, 363, 371, 372, 364], l),
        new(365, RCType.Speed, "生駒上5着", UP, new(Arrival, false), 825, 808, [new(65, false), new(66, false)], [317, 307], [807], [1322], [366, 367, 370, 365], l),
        new(366, RCType.Speed, "生駒上6着", UP, new(Arrival, false), 825, 820, [new(346, true), new(66, true)], [313, 312], [820, 821, 822, 819], [], [365, 368, 366], l),
        new(367, RCType.Speed, "生駒下5発", DW, new(Departure, true), 807, 810, [new(65, true), new(347, true)], [308, 309], [811], [], [365, 368, 367], l),
        new(368, RCType.Speed, "生駒下6発", DW, new(Departure, true), 819, 810, [new(346, false), new(347, false)], [630, 309], [811], [831], [366, 367, 368], l),
    ];
}
