using Morningline.Railway;

namespace Morningline.Data;

/// <summary>EIWA: its stop marks, and the routes that it sets.</summary>
static class Station19Eiwa
{
    public static LStation Row(LLStation l) => new("EIWA", StationType.Home, 100, 300, new(12315.071185, 7.8897, 9823.280938, 0, 3.147882, 0), false, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) => [];

    static LRC[] Controllers(LLRC l) => [];
}
