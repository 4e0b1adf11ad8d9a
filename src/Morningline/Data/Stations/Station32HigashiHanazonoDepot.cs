using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Higashi-Hanazono_Depot: its stop marks, and the routes that it sets.</summary>
static class Station32HigashiHanazonoDepot
{
    public static LStation Row(LLStation l) => new("Higashi-Hanazono_Depot", StationType.Signal, 14, 600, new(17848.254267, 6.533185, 9958.817383, 0, 0.052723, 0), false, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 347, 216.960233, new(17863.731675, 6.533169, 10138.251075, 0, 0.052723, 0), DW, N, null, l),
        new(1, 65, 171.691022, new(17854.941661, 6.533169, 10047.588316, 0, 0.052723, 0), DW, N, null, l),
        new(2, 246, 214.028936, new(17850.948722, 6.53314, 10047.799031, 0, 0.052723, 0), DW, N, null, l),
        new(3, 604, 164.394577, new(17843.371948, 6.53314, 9999.130691, 0, 0.052723, 0), DW, N, null, l),
        new(4, 625, 188.601249, new(17839.377506, 6.53314, 9999.341486, 0, 0.052723, 0), DW, N, null, l),
        new(5, 249, 174.814209, new(17835.383077, 6.53314, 9999.552277, 0, 0.052723, 0), DW, N, null, l),
        new(6, 250, 174.239397, new(17831.388625, 6.53314, 9999.763074, 0, 0.052723, 0), DW, N, null, l),
        new(7, 300, 148.439783, new(17827.394185, 6.53314, 9999.973867, 0, 0.052723, 0), DW, N, null, l),
        new(8, 336, 197.442686, new(17822.986139, 6.53314, 10049.274672, 0, 0.052723, 0), DW, N, null, l),
        new(9, 389, 260.991183, new(17823.787267, 6.53314, 10140.359019, 0, 0.052723, 0), DW, N, null, l),
        new(10, 388, 261.263655, new(17819.792826, 6.53314, 10140.569812, 0, 0.052723, 0), DW, N, null, l),
        new(11, 421, 227.458702, new(17808.412313, 6.53314, 10141.170385, 0, 0.03527, 0), DW, N, null, l),
        new(12, 420, 227.83482, new(17804.417868, 6.53314, 10141.38118, 0, 0.03527, 0), DW, N, null, l),
        new(13, 418, 156.802466, new(17799.424814, 6.53314, 10141.644673, 0, 0.03527, 0), DW, N, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
