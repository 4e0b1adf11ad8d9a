using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Hyotan-yama: its stop marks, and the routes that it sets.</summary>
static class Station26HyotanYama
{
    public static LStation Row(LLStation l) => new("Hyotan-yama", StationType.Storage, 8, 6765.67, new(18310.530229, 11.36171, 9510.985978, 0, 1.623146, 0), false, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 157, 7.9996, new(18114.779441, 11.361694, 9514.483577, 0, 4.764739, 0), UP, N, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
