using Morningline.Railway;

namespace Morningline.Data;

/// <summary>Uehommachi3: its stop marks, and the routes that it sets.</summary>
static class Station11Uehommachi3
{
    public static LStation Row(LLStation l) => new("Uehommachi3", StationType.Stop, 2, 0, new(7506.687847, 3.296015, 10076.032962, 0, 1.68259, 0), false, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) => [];

    static LRC[] Controllers(LLRC l) => [];
}
