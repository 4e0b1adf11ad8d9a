using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Nukata: its stop marks, and the routes that it sets.</summary>
static class Station29Nukata
{
    public static LStation Row(LLStation l) => new("Nukata", StationType.Stop, 8, 8990.83, new(19588.880639, 70.977613, 10974.565959, 0.01, 0.296459, 0), true, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 44, 2003.098884, new(19592.439772, 71.192847, 10991.141876, 0.014197, 0.319635, 0.049), DW, L, null, l),
        new(1, 139, 1883.99418, new(19563.233218, 67.748878, 10870.242421, -0.035685, 3.392664, 0), UP, L, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
