/*
 * Describes a station with eight stop marks and no routes of its own, handing Stops and
 * Controllers to the new LStation as methods instead of calling them here.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>HANSHIN-LINE: its stop marks, and the routes that it sets.</summary>
static class Station00HanshinLine
{
    /// <summary>
    /// The angle 2.821526 is half a turn (π) less than the 5.963119 shared by the stop marks, so
    /// the two face opposite ways.
    /// </summary>
    public static LStation Row(LLStation l) => new("HANSHIN-LINE", StationType.Stop, 6, 5, new(2259.154575, -23.49882, 14100.668918, 0, 2.821526, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// The tracks and their order are those of rows 2 to 9 in Station01HanshinLine, with a distance
    /// of 5 along the track where that table has 225. A track renumbered here has to be renumbered
    /// there and in the routes too.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 366, 5, new(2284.97321, -23.49882, 14109.226843, 0, 5.963119, 0), UP, N, null, l),
        new(1, 394, 5, new(2281.556038, -23.49882, 14108.094176, 0, 5.963119, 0), UP, N, null, l),
        new(2, 429, 5, new(2278.138865, -23.49882, 14106.96151, 0, 5.963119, 0), UP, N, null, l),
        new(3, 427, 5, new(2274.721693, -23.49882, 14105.828843, 0, 5.963119, 0), UP, N, null, l),
        new(4, 463, 5, new(2271.304521, -23.49882, 14104.696177, 0, 5.963119, 0), UP, N, null, l),
        new(5, 482, 5, new(2267.887348, -23.49882, 14103.56351, 0, 5.963119, 0), UP, N, null, l),
        new(6, 506, 5, new(2264.470176, -23.49882, 14102.430843, 0, 5.963119, 0), UP, N, null, l),
        new(7, 504, 5, new(2261.053004, -23.49882, 14101.298177, 0, 5.963119, 0), UP, N, null, l),
    ];

    /// <summary>
    /// An empty array, not null; the routes that end on these tracks are 14 to 21 in
    /// Station01HanshinLine.
    /// </summary>
    static LRC[] Controllers(LLRC l) => [];
}
