/*
 * Describes a level track that is split lengthwise into two routes. Row passes Profile, Plan and
 * Routes to LTrack as delegates and calls none of them itself. The lists share no constants, so a
 * changed length or height has to be retyped in each.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 東生5号.</summary>
static class Track229
{
    public static LTrack Row(LLTrack l) => new("東生5号", 250.337697, new(25060.154975, 140.291399, 12803.747019, 0, 1.698683, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 140.291399, 0), 0, 250.337697, 0, l),
    ];

    /// <summary>
    /// A positive radius increases the heading by length / radius: 20.639154 / 165.328 = 0.124837
    /// turns 1.698683 into 1.82352.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(25060.154975, 140.291399, 12803.747019, 0, 1.698683, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 250.337697, 250.337697, new(25080.408363, 140.291399, 12799.845478, 0, 1.82352, 0), l),
    ];

    /// <summary>
    /// Distances inside a route restart at zero: route 578 covers 30 to 250.337697 of the track, so
    /// its circuits end at 220.337697. The RV signal heading 4.965113 is the track heading 1.82352
    /// plus pi, so it must turn with the Plan.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(577, "東生5号[東生5号S - 東生4号S]", 0, 30, false, -1, -1,
            static l =>
            [
                new(0, 140.291399, 30, 140.291399, 40, l),
            ],
            static l =>
            [
                new(1238, "東生5号L1", -1, 0, 140.291399, 30, 140.291399, true, [], static l => [], l),
            ],
            l),
        new(578, "東生5号[東生4号S - (null)]", 30, 250.337697, true, -1, -1,
            static l =>
            [
                new(0, 140.291399, 220.337697, 140.291399, 40, l),
            ],
            static l =>
            [
                new(1239, "東生5号L1", -1, 0, 140.291399, 125.223154, 140.291399, true, [], static l => [new("東生5出", SH_Y, RV, [new(25210.476953, 141.671399, 12764.055949, 0, 4.965113, 0), new(25210.52196, 141.871399, 12764.230231, 0, 4.965113, 0), new(25210.541964, 141.671399, 12764.30769, 0, 4.965113, 0)], l)], l),
                new(1240, "東生5号S1", -1, 125.223154, 140.291399, 220.337697, 140.291399, true, [], static l => [], l),
            ],
            l),
    ];
}
