using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;
using static Morningline.Railway.RCASPD;
using RCType = Morningline.Railway.RouteController.RCType;

namespace Morningline.Data;

/// <summary>IKOMA-LINE: its stop marks, and the routes that it sets.</summary>
static class Station39IkomaLine
{
    public static LStation Row(LLStation l) => new("IKOMA-LINE", StationType.Home, 79, 2000, new(25084.650154, 145.801779, 11620.445075, 0, 2.520036, 0), false, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 311, 170.612405, new(25212.756458, 145.801779, 11441.591015, 0, 2.520036, 0), DW, N, null, l),
        new(1, 316, 170.612896, new(25209.649563, 145.801779, 11439.365667, 0, 2.520165, 0), DW, N, null, l),
    ];

    static LRC[] Controllers(LLRC l) =>
    [
        new(373, RCType.Speed, "菜畑下1着", DW, new(Arrival, false), 812, 817, [new(162, true), new(83, true)], [310, 311], [818], [], [374, 375, 373], l),
        new(374, RCType.Speed, "菜畑下2着", DW, new(Arrival, false), 812, 829, [new(162, false), new(163, false)], [455, 316], [830], [863], [373, 376, 374], l),
        new(375, RCType.Speed, "菜畑上1発", UP, new(Departure, true), 818, 827, [new(82, false), new(83, false)], [337, 314], [827], [1048], [373, 376, 375], l),
        new(376, RCType.Speed, "菜畑上2発", UP, new(Departure, true), 830, 827, [new(82, true), new(163, true)], [315, 314], [827, 828, 829], [], [374, 375, 376], l),
    ];
}
