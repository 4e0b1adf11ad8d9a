/*
 * Describes a place where trains stop, with one mark for each of two opposite directions, and Row
 * hands Stops and Controllers to LStation as delegates without calling them itself.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>KYOTO-LINE: its stop marks, and the routes that it sets.</summary>
static class Station53KyotoLine
{
    public static LStation Row(LLStation l) => new("KYOTO-LINE", StationType.Stop, 10, 32200, new(31945.898684, 77.264674, 15315.87458, 0, 3.378763, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// The headings add up to half a turn (0.237171 + 2.904422 = 3.141593), so DW and UP trains
    /// stand facing opposite ways.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 105, 6858.334794, new(31863.062925, 77.264674, 14965.529795, 0, -2.904422, 0), DW, N, null, l),
        new(1, 269, 6738.362894, new(31887.758111, 77.264674, 15083.016423, 0, 0.237171, 0), UP, N, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
