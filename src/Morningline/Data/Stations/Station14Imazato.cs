/*
 * Supplies Imazato with five marks and no routes; its tracks 31 and 78 end the DW paths set at
 * Tsuruhashi, and 130 and 221 end the UP through paths set at Fuse.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Imazato: its stop marks, and the routes that it sets.</summary>
static class Station14Imazato
{
    public static LStation Row(LLStation l) => new("Imazato", StationType.Stop, 1, 2790, new(10283.271604, 7.846883, 9902.179326, 0, 1.670524, 0), true, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// Track 78 alone has marks told apart by number, 1311.993972 for 4 and 1353.433913 for 6; the
    /// other three hold null there.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 78, 1311.993972, new(10317.142333, 7.846867, 9896.98124, 0, 1.670524, 0), DW, R, [4], l),
        new(1, 78, 1353.433913, new(10358.376372, 7.846867, 9892.855378, 0, 1.670524, 0), DW, R, [6], l),
        new(2, 31, 1251.487268, new(10305.998129, 7.846883, 9901.714298, 0, 1.670524, 0), DW, L, null, l),
        new(3, 130, 1308.681538, new(10233.816679, 7.860694, 9896.66236, 0, 4.846283, 0.025894), UP, R, null, l),
        new(4, 221, 1378.743498, new(10237.920968, 7.862807, 9892.483361, 0, 4.843333, 0.029857), UP, L, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
