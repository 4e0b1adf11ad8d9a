/*
 * Supplies Kawachi-Kosaka with marks on tracks 33 and 132, the same two as Kawachi-Eiwa, told
 * apart by distance: 1430.107931 here against 665.771903 there on track 33.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Kawachi-Kosaka: its stop marks, and the routes that it sets.</summary>
static class Station18KawachiKosaka
{
    public static LStation Row(LLStation l) => new("Kawachi-Kosaka", StationType.Stop, 8, 1554.24, new(13106.740897, 12.69061, 9783.650918, 0, 1.623145, 0), true, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// From 6 to 8 a mark shifts by about 20.72, forward for DW and back for UP.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 33, 1430.107931, new(13224.094266, 12.690609, 9779.304469, 0, 1.623145, 0), DW, L, [6], l),
        new(1, 132, 1345.921658, new(13099.75613, 12.690609, 9782.214408, 0, 4.764738, 0), UP, L, [6], l),
        new(2, 33, 1450.827901, new(13244.78587, 12.690609, 9778.220296, 0, 1.623145, 0), DW, L, [8], l),
        new(3, 132, 1325.201687, new(13079.064543, 12.690609, 9783.298576, 0, 4.764738, 0), UP, L, [8], l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
