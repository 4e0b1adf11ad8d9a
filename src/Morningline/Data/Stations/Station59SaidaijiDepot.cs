/*
 * Describes a second signal-type station in the depot, whose nine stop marks lie on routes that
 * Station58SaidaijiDepot also uses, but further along each of them.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Saidaiji_Depot: its stop marks, and the routes that it sets.</summary>
static class Station59SaidaijiDepot
{
    /// <summary>
    /// The name and the type are the same as in Station58SaidaijiDepot, so the name alone does not
    /// tell the two rows apart.
    /// </summary>
    public static LStation Row(LLStation l) => new("Saidaiji_Depot", StationType.Signal, 16, 1000, new(31836.045968, 71.02281, 12151.376314, 0, 3.548972, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// These rows put their own index, 0 to 8, before the route's id. The distance has to stay
    /// within the route: 199 is 516.597612 long in Track024, and its mark at 493.489887 leaves
    /// about 23 to the end.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 192, 170.349308, new(31779.425245, 71.02281, 11889.927923, 0, 3.548972, 0), DW, N, null, l),
        new(1, 196, 179.543841, new(31789.50907, 71.02281, 11941.058698, 0, -2.734214, 0), DW, N, null, l),
        new(2, 384, 555.164419, new(31785.556437, 71.02281, 11941.994646, 0, -2.734214, 0), DW, N, null, l),
        new(3, 199, 493.489887, new(31791.999548, 71.02281, 11967.021688, 0, -2.734214, 0), DW, N, null, l),
        new(4, 321, 494.127524, new(31788.160042, 71.02281, 11968.219946, 0, -2.734214, 0), DW, N, null, l),
        new(5, 522, 466.858492, new(31784.32058, 71.02281, 11969.418186, 0, -2.734214, 0), DW, N, null, l),
        new(6, 204, 432.563353, new(31779.521234, 71.02281, 11970.915993, 0, -2.734214, 0), DW, N, null, l),
        new(7, 203, 433.252013, new(31775.681755, 71.02281, 11972.114241, 0, -2.734214, 0), DW, N, null, l),
        new(8, 629, 385.958411, new(31807.077046, 71.02281, 12054.965481, 0, -2.734214, 0), DW, N, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
