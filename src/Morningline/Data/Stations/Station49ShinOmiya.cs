/*
 * Describes Shin-Omiya with fixed values: Row passes Stops uncalled, to be invoked with the
 * finished station as owner, and Controllers supplies no routes.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Shin-Omiya: its stop marks, and the routes that it sets.</summary>
static class Station49ShinOmiya
{
    public static LStation Row(LLStation l) => new("Shin-Omiya", StationType.Stop, 8, 25020, new(34228.418996, 64.705468, 12046.149748, 0, 1.673806, 0), true, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// On the UP marks the distance falls as the list value rises, by about 41.46 for each step of
    /// two: 2521.91 for 4, 2480.45 for 6. The DW mark has null instead of a list.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 152, 2521.912529, new(34209.55416, 64.705792, 12046.29035, 0, 4.815437, 0.000579), UP, L, [4], l),
        new(1, 152, 2480.451489, new(34168.32972, 64.720425, 12050.711334, 0, 4.826449, 0.028), UP, L, [6], l),
        new(2, 152, 2438.975671, new(34127.174976, 64.720425, 12055.856197, 0, 4.847064, 0.028), UP, L, [8], l),
        new(3, 152, 2397.49976, new(34086.135011, 64.764046, 12061.848282, 0.005392, 4.867678, 0.028), UP, L, [10], l),
        new(4, 56, 2573.477638, new(34292.363914, 64.705467, 12041.348963, 0, 1.673806, 0), DW, L, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
