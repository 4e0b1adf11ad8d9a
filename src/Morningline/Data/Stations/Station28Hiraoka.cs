using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Hiraoka: its stop marks, and the routes that it sets.</summary>
static class Station28Hiraoka
{
    public static LStation Row(LLStation l) => new("Hiraoka", StationType.Stop, 8, 8298.01, new(19304.476878, 49.340484, 10351.10197, 0, 0.34403, 0), true, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 44, 1322.069046, new(19314.214312, 49.44072, 10377.325611, 0.007697, 0.399596, 0.086), DW, L, [4], l),
        new(1, 44, 1363.543979, new(19331.903496, 50.045655, 10414.820884, 0.021517, 0.481687, 0.084768), DW, L, [6], l),
        new(2, 139, 1246.252578, new(19291.505331, 49.045196, 10299.894509, -0.014481, 3.405495, -0.036201), UP, L, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
