using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Higashi-Hanazono: its stop marks, and the routes that it sets.</summary>
static class Station24HigashiHanazono
{
    public static LStation Row(LLStation l) => new("Higashi-Hanazono", StationType.Storage, 8, 5848.02, new(17394.307011, 10.953521, 9560.923949, -0.003, 1.649737, 0), false, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 238, 57.705719, new(17610.87965, 9.645142, 9547.990368, -0.005, 1.629859, 0), DW, N, [2], l),
        new(1, 238, 77.706433, new(17630.841631, 9.545139, 9546.750519, -0.005, 1.633812, 0), DW, N, [3], l),
        new(2, 238, 97.70733, new(17650.80258, 9.445134, 9545.490999, -0.005, 1.633812, 0), DW, N, [4], l),
        new(3, 238, 137.709126, new(17690.72448, 9.245126, 9542.971958, -0.005, 1.633812, 0), DW, N, [6], l),
        new(4, 238, 177.710921, new(17730.646379, 9.045118, 9540.452918, -0.005, 1.633812, 0), DW, N, [8], l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
