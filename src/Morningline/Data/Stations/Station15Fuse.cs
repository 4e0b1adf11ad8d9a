using Morningline.Railway;

namespace Morningline.Data;

/// <summary>Fuse: its stop marks, and the routes that it sets.</summary>
static class Station15Fuse
{
    public static LStation Row(LLStation l) => new("Fuse", StationType.Stop, 8, 0, new(11553.604497, 19.489137, 9818.025355, 0, 1.562648, 0), true, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) => [];

    static LRC[] Controllers(LLRC l) => [];
}
