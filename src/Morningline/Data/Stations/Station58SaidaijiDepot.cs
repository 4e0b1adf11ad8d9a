/*
 * Describes a signal-type station in the depot, with a stop mark on each of seventeen routes, all
 * for DW and with N for the doors. Row passes Stops and Controllers to LStation as delegates, and
 * Controllers gives an empty list, so no route is set from here.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Saidaiji_Depot: its stop marks, and the routes that it sets.</summary>
static class Station58SaidaijiDepot
{
    public static LStation Row(LLStation l) => new("Saidaiji_Depot", StationType.Signal, 16, 800, new(31915.28687, 71.02281, 12335.008771, 0, 3.548972, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// The first number is a route's id and the second the distance from that route's start, and
    /// the position must agree with both. For 196, route 196 in Track023 starts at 427.960809, so
    /// 11 further is 337.701667 into that track's last straight, and x = 31990.085499 - 337.701667
    /// × 0.396207 = 31856.29. The headings 3.548972 and -2.734214 are a full turn apart, so they
    /// mean the same direction.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(182, 543.266996, new(31832.482152, 71.02281, 11925.955225, 0, 3.548972, 0), DW, N, null, l),
        new(475, 542.064806, new(31828.727135, 71.02281, 11927.199418, 0, 3.548972, 0), DW, N, null, l),
        new(524, 276.101907, new(31824.976192, 71.02281, 11928.452758, 0, 3.548972, 0), DW, N, null, l),
        new(381, 52.506369, new(31876.540216, 71.02281, 12071.82214, 0, 3.548972, 0), DW, N, null, l),
        new(601, 295.931185, new(31912.120762, 71.02281, 12165.381288, 0, -2.734214, 0), DW, N, null, l),
        new(342, 171.933372, new(31784.457165, 71.02281, 11889.473735, 0, 3.548972, 0), DW, N, null, l),
        new(192, 20.861894, new(31838.652832, 71.02281, 12027.181629, 0, 3.548972, 0), DW, N, null, l),
        new(411, 132.557476, new(31789.984923, 71.02281, 11927.017728, 0, -2.734214, 0), DW, N, null, l),
        new(196, 11, new(31856.286792, 71.02281, 12095.809344, 0, -2.734214, 0), DW, N, null, l),
        new(384, 385.91388, new(31852.614155, 71.02281, 12097.394155, 0, -2.734214, 0), DW, N, null, l),
        new(199, 349.771024, new(31848.941518, 71.02281, 12098.978967, 0, -2.734214, 0), DW, N, null, l),
        new(321, 278.987628, new(31873.399301, 71.02281, 12165.753345, 0, -2.734214, 0), DW, N, null, l),
        new(522, 282.297564, new(31857.444334, 71.02281, 12138.875121, 0, -2.734214, 0), DW, N, null, l),
        new(204, 357.47417, new(31809.271858, 71.02281, 12039.86007, 0, -2.734214, 0), DW, N, null, l),
        new(203, 287.743761, new(31833.332688, 71.02281, 12105.714471, 0, -2.734214, 0), DW, N, null, l),
        new(629, 288.959999, new(31845.508193, 71.02281, 12144.025791, 0, -2.734214, 0), DW, N, null, l),
        new(438, 270.854742, new(31840.646929, 71.02281, 12142.856121, 0, -2.734214, 0), DW, N, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
