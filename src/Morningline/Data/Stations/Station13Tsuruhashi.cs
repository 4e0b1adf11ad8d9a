using Morningline.Railway;

namespace Morningline.Data;

/// <summary>TSURUHASHI: its stop marks, and the routes that it sets.</summary>
static class Station13Tsuruhashi
{
    public static LStation Row(LLStation l) => new("TSURUHASHI", StationType.Home, 121, 300, new(8466.165503, 14.397005, 9997.648523, 0, 3.415828, 0), false, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) => [];

    static LRC[] Controllers(LLRC l) => [];
}
