/*
 * Describes a station with two stop marks and no routes of its own; its tracks 19 and 120 are run
 * over by routes of Station01HanshinLine and Station03HanshinLine.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>HANSHIN-LINE解放: its stop marks, and the routes that it sets.</summary>
static class Station02HanshinLine
{
    public static LStation Row(LLStation l) => new("HANSHIN-LINE解放", StationType.Stop, 6, 1500, new(2729.526171, -23.49882, 12681.593317, 0, 2.821526, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// The marks lie side by side, 3.6 apart, on parallel tracks, which is why their distances,
    /// each counted along its own track, are nearly but not quite equal.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 19, 505.584794, new(2732.807693, -23.49882, 12677.413508, 0, 5.963119, 0), UP, R, null, l),
        new(1, 120, 505.612894, new(2729.39052, -23.49882, 12676.280841, 0, 5.963119, 0), UP, B, null, l),
    ];

    /// <summary>
    /// An empty array, not null, so a caller can loop over it as over a filled one.
    /// </summary>
    static LRC[] Controllers(LLRC l) => [];
}
