/*
 * Describes Yamato-Saidaiji with fixed values: Row passes Stops uncalled so that each mark can
 * take the finished station as its owner, and Controllers supplies no routes.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Yamato-Saidaiji: its stop marks, and the routes that it sets.</summary>
static class Station48YamatoSaidaiji
{
    public static LStation Row(LLStation l) => new("Yamato-Saidaiji", StationType.Storage, 8, 22600, new(31964.50488, 71.773203, 12796.469385, 0.0035, 2.100394, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// On id 496 the distance grows by about 40 for each step of two in the list value: 105.56 for
    /// 4, 145.56 for 6, 185.56 for 8. Ids 111 and 638 each have a row for 4 and a row with null
    /// instead of a list. Headings may differ by a full turn: -4.149207 and 2.133617 point almost
    /// the same way.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 111, 134.418929, new(31955.469078, 71.363205, 12819.857752, 0, -4.149207, 0), DW, N, [4], l),
        new(1, 638, 134.027025, new(31953.379706, 71.363231, 12816.484795, 0, 2.133617, 0), DW, N, [4], l),
        new(2, 496, 105.563335, new(31994.752372, 71.835037, 12778.860224, 0.001326, 2.129195, 0), DW, N, [4], l),
        new(3, 496, 145.558849, new(32028.672749, 71.831299, 12757.669453, -0.001956, 2.129195, 0), DW, N, [6], l),
        new(4, 496, 185.564717, new(32062.601762, 71.713099, 12736.473285, -0.003, 2.129195, 0), DW, N, [8], l),
        new(5, 496, 225.566715, new(32096.527489, 71.593093, 12715.27917, -0.003, 2.129195, 0), DW, N, [10], l),
        new(6, 111, 174.024154, new(31989.240435, 71.363205, 12799.169033, 0, -4.166542, 0), DW, N, null, l),
        new(7, 638, 173.735746, new(31987.242786, 71.363231, 12795.747622, 0, 2.116644, 0), DW, N, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
