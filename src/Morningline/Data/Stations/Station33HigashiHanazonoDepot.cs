using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Higashi-Hanazono_Depot: its stop marks, and the routes that it sets.</summary>
static class Station33HigashiHanazonoDepot
{
    public static LStation Row(LLStation l) => new("Higashi-Hanazono_Depot", StationType.Signal, 14, 700, new(17853.524125, 6.533185, 10058.67843, 0, 0.052723, 0), false, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 65, 262.691022, new(17859.737232, 6.533169, 10138.461869, 0, 0.052723, 0), DW, N, null, l),
        new(1, 246, 305.028936, new(17855.744293, 6.53314, 10138.672583, 0, 0.052723, 0), DW, N, null, l),
        new(2, 604, 304.394577, new(17850.749748, 6.53314, 10138.936156, 0, 0.052723, 0), DW, N, null, l),
        new(3, 625, 328.601249, new(17846.755307, 6.53314, 10139.146951, 0, 0.052723, 0), DW, N, null, l),
        new(4, 249, 314.814209, new(17842.760878, 6.53314, 10139.357742, 0, 0.052723, 0), DW, N, null, l),
        new(5, 250, 314.239397, new(17838.766426, 6.53314, 10139.568539, 0, 0.052723, 0), DW, N, null, l),
        new(6, 300, 288.439783, new(17834.771986, 6.53314, 10139.779332, 0, 0.052723, 0), DW, N, null, l),
        new(7, 336, 288.442686, new(17827.781709, 6.53314, 10140.148224, 0, 0.052723, 0), DW, N, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
