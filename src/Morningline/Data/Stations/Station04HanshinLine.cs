/*
 * Describes the storage place with one stop mark on each of tracks 318 and 333, the tracks on
 * which routes 57 and 56 of Station03HanshinLine end.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>HANSHIN-LINE: its stop marks, and the routes that it sets.</summary>
static class Station04HanshinLine
{
    public static LStation Row(LLStation l) => new("HANSHIN-LINE", StationType.Storage, 3, 3388, new(4140.072725, -12.752089, 10325.576144, 0, 4.494564, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// Both marks are at the same distance along parallel tracks, 3.6 apart sideways; if one is
    /// moved, its distance and its coordinates have to change together.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 318, 10.068719, new(3844.109157, -12.752089, 10265.599276, 0, 4.494564, 0), UP, R, null, l),
        new(1, 333, 10.068719, new(3844.88714, -12.752089, 10262.084345, 0, 4.494564, 0), UP, B, null, l),
    ];

    /// <summary>
    /// An empty array, not null; the ways in and out are routes 54 to 57 in Station03HanshinLine.
    /// </summary>
    static LRC[] Controllers(LLRC l) => [];
}
