using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Higashi-Hanazono: its stop marks, and the routes that it sets.</summary>
static class Station25HigashiHanazono
{
    public static LStation Row(LLStation l) => new("Higashi-Hanazono", StationType.Storage, 8, 5448.02, new(16994.892671, 12.477487, 9579.922026, -0.0045, 1.623146, 0), false, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 135, 2990.273797, new(17086.30373, 12.063334, 9566.673496, 0.0045, 4.769886, 0), UP, N, [2], l),
        new(1, 135, 2950.268455, new(17046.390499, 12.243358, 9569.368958, 0.0045, 4.791189, 0), UP, N, [4], l),
        new(2, 135, 2910.241759, new(17006.521498, 12.423477, 9572.908539, 0.0045, 4.807653, 0), UP, N, [6], l),
        new(3, 135, 2830.170946, new(16926.807512, 12.795, 9580.446096, 0.0045, 4.797098, -0.021), UP, N, [10], l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
