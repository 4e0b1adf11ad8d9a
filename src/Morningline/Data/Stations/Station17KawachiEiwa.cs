/*
 * Supplies Kawachi-Eiwa, whose two marks lie on tracks 33 and 132, reached by paths that Fuse and
 * Yaenosato set.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Kawachi-Eiwa: its stop marks, and the routes that it sets.</summary>
static class Station17KawachiEiwa
{
    public static LStation Row(LLStation l) => new("Kawachi-Eiwa", StationType.Stop, 8, 835.33, new(12388.849196, 16.8897, 9821.092449, 0, 1.612429, 0), true, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// Each direction has one mark, with null in place of a number list, which code that reads it
    /// cannot treat as an empty one.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 33, 665.771903, new(12460.843221, 16.8897, 9819.296186, 0, 1.623145, 0), DW, L, null, l),
        new(1, 132, 581.637182, new(12336.503559, 16.893435, 9820.976576, 0, 4.7366, -0.007), UP, L, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
