/*
 * Supplies the Nippombashi row and, through the methods handed to it, four stop marks but no
 * routes.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Nippombashi: its stop marks, and the routes that it sets.</summary>
static class Station07Nippombashi
{
    public static LStation Row(LLStation l) => new("Nippombashi", StationType.Stop, 3, 1235, new(6276.356793, -16.544144, 10167.559125, 0, 4.760026, 0), true, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// The distance rises with the bracketed number for DW and falls for UP: on track 27 it goes
    /// from 450.921582 for 6 to 533.801587 for 10. Uehommachi has marks on 27 and 125 too, only
    /// farther along.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 27, 450.921582, new(6298.63727, -16.544144, 10168.298938, 0, 1.618433, 0), DW, L, [6], l),
        new(1, 125, 361.615779, new(6215.68758, -16.544144, 10167.82975, 0, 4.738064, 0), UP, L, [8], l),
        new(2, 27, 533.801587, new(6381.423256, -16.544144, 10164.352284, 0, 1.618433, 0), DW, L, [10], l),
        new(3, 125, 320.175838, new(6174.261297, -16.544144, 10168.89359, 0, 4.738064, 0), UP, L, [10], l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
