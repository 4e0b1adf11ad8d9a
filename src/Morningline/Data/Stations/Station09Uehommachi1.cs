/*
 * Supplies Uehommachi_1, a Storage station whose marks sit on track 406, where the paths of
 * Uehommachi's shunting routes 93 and 94 end.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Uehommachi_1: its stop marks, and the routes that it sets.</summary>
static class Station09Uehommachi1
{
    public static LStation Row(LLStation l) => new("Uehommachi_1", StationType.Storage, 1, 630, new(8129.734747, 14.426993, 10001.326861, -0.034986, 1.698815, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// Distances climb with the bracketed number here, from 145.585591 for 2 to 263.788996 for 8,
    /// the reverse of Namba's marks, which are UP instead of DW.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 406, 145.585591, new(8040.088238, 16.051214, 9994.607502, 0, 1.535988, 0), DW, N, [2], l),
        new(1, 406, 165.328618, new(8059.827742, 16.051214, 9994.904903, 0, 1.575474, 0), DW, N, [3], l),
        new(2, 406, 184.952887, new(8079.444957, 16.051214, 9994.428068, 0, 1.614723, 0), DW, N, [4], l),
        new(3, 406, 224.196739, new(8118.543119, 16.051214, 9991.168745, 0, 1.69321, 0), DW, N, [6], l),
        new(4, 406, 263.788996, new(8157.690693, 16.051214, 9985.267372, 0, 1.728107, 0), DW, N, [8], l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
