using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Kawachi-Hanazono: its stop marks, and the routes that it sets.</summary>
static class Station22KawachiHanazono
{
    public static LStation Row(LLStation l) => new("Kawachi-Hanazono", StationType.Stop, 8, 5000, new(16547.990578, 13.516083, 9610.553578, 0, 1.623169, 0), true, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 36, 2460.929432, new(16608.162454, 13.516313, 9609.201062, 0, 1.623194, 0.000432), DW, L, null, l),
        new(1, 135, 2385.996137, new(16483.824165, 13.516083, 9612.114697, 0, 4.764762, 0), UP, L, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
