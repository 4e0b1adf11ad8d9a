/*
 * Supplies Wakae-Iwata with one mark per direction and no routes; its DW track 36 is where those
 * of Yaenosato's DW paths end that use switch 264.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Wakae-Iwata: its stop marks, and the routes that it sets.</summary>
static class Station21WakaeIwata
{
    public static LStation Row(LLStation l) => new("Wakae-Iwata", StationType.Stop, 8, 4051.75, new(15601.041206, 13.066084, 9660.193242, 0, 1.623169, 0), true, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// Both marks hold null for the number list, so neither is tied to a number.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 36, 1560.429436, new(15708.89763, 13.066083, 9656.34175, 0, 1.623169, 0), DW, L, null, l),
        new(1, 135, 1485.496385, new(15584.559565, 13.066083, 9659.254696, 0, 4.764762, 0), UP, L, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
