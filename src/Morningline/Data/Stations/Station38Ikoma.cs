using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>Ikoma: its stop marks, and the routes that it sets.</summary>
static class Station38Ikoma
{
    public static LStation Row(LLStation l) => new("Ikoma", StationType.Signal, 8, 14100, new(23774.745345, 145.801779, 12920.273591, 0, 1.386145, 0), false, 0, [37], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 307, 14.945179, new(23783.797086, 145.801779, 12909.257836, 0, 4.559996, 0), UP, N, null, l),
        new(1, 307, 96.683274, new(23864.967209, 145.801779, 12918.819439, 0, 1.461498, 0), DW, N, null, l),
    ];

    static LRC[] Controllers(LLRC l) =>
    [
        new(369, RCType.Shunting, "生駒5生引入", UP, new(Arrival, true), 807, 806, [], [], [806], [], [372, 369], l),
        new(370, RCType.Shunting, "生駒5生引出", DW, new(Departure, true), 806, 807, [], [], [807], [], [365, 370], l),
        new(371, RCType.Shunting, "生駒生引本引入", UP, new(Departure, true), 806, 449, [new(362, false), new(361, false), new(300, true)], [644, 143, 142], [449, 450, 448], [], [372, 354, 357, 358, 361, 362, 363, 364, 371], l),
        new(372, RCType.Shunting, "生駒生引本引出", DW, new(Arrival, true), 448, 805, [new(362, false), new(361, false), new(300, true)], [143, 644, 307], [449, 450, 806], [], [369, 371, 354, 357, 358, 361, 362, 363, 364, 372], l),
    ];
}
