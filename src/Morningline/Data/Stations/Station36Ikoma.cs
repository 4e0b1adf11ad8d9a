using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Ikoma: its stop marks, and the routes that it sets.</summary>
static class Station36Ikoma
{
    public static LStation Row(LLStation l) => new("Ikoma", StationType.Storage, 8, 14000, new(23677.963131, 145.990779, 12895.366208, -0.003, 1.277902, 0), false, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 142, 3522.135634, new(23519.361457, 146.488701, 12845.657002, 0.003, 4.419495, 0), UP, N, [4], l),
        new(1, 142, 3481.536025, new(23480.49107, 146.6105, 12833.934953, 0.003, 4.419495, 0), UP, N, [6], l),
        new(2, 142, 3440.92308, new(23441.565705, 146.746027, 12822.350784, 0.003, 4.430991, 0.025663), UP, N, [8], l),
        new(3, 142, 3400.256571, new(23402.317089, 146.876758, 12811.715511, 0.003, 4.467155, 0.042), UP, N, [10], l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
