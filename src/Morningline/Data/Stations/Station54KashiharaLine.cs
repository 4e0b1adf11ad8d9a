/*
 * Describes a place where trains stop, with one mark for each direction and a door side for each,
 * and Row passes the two list methods on to LStation uncalled.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>KASHIHARA-LINE: its stop marks, and the routes that it sets.</summary>
static class Station54KashiharaLine
{
    public static LStation Row(LLStation l) => new("KASHIHARA-LINE", StationType.Stop, 16, 1558.38, new(31750.275152, 73.563922, 11609.656364, 0, 3.118434, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// The headings are half a turn apart (6.260027 - 3.118434 = 3.141593), and the door side
    /// changes with them: L for DW, R for UP.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 169, 857.613921, new(31754.77518, 73.563922, 11493.109317, 0, 3.118434, 0), DW, L, null, l),
        new(1, 279, 1266.269104, new(31748.351041, 73.563921, 11614.993239, 0, 6.260027, 0), UP, R, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
