using Morningline.Railway;

namespace Morningline.Data;

/// <summary>Uehommachi-Underground: its stop marks, and the routes that it sets.</summary>
static class Station10UehommachiUnderground
{
    public static LStation Row(LLStation l) => new("Uehommachi-Underground", StationType.Stop, 3, 0, new(7506.687847, 3.296015, 10076.032962, 0, 4.824183, 0), true, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) => [];

    static LRC[] Controllers(LLRC l) => [];
}
