/*
 * Describes Tomio with fixed values: Row passes Stops uncalled, so that the marks can later be
 * built with the finished station as owner, and Controllers yields no routes.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Tomio: its stop marks, and the routes that it sets.</summary>
static class Station42Tomio
{
    public static LStation Row(LLStation l) => new("Tomio", StationType.Stop, 8, 17733.85, new(27310.775225, 106.421515, 13058.376874, 0, 1.261567, 0), true, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// The third argument is a distance that must agree with the position: from index 0 to 1 it
    /// grows by 41.459, and the x and z steps of 39.860 and 11.402 give the same length.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 50, 2236.230536, new(27299.721071, 106.422746, 13063.896762, 0, 1.29204, 0.00231), DW, R, [4], l),
        new(1, 50, 2277.689552, new(27339.581406, 106.421515, 13075.298683, 0, 1.292194, 0), DW, R, [6], l),
        new(2, 50, 2319.150281, new(27379.442594, 106.647638, 13086.700644, 0.01, 1.292194, 0), DW, R, [8], l),
        new(3, 146, 2157.671076, new(27225.135021, 106.969592, 13025.024419, 0.01, 4.366842, 0.003561), UP, R, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
