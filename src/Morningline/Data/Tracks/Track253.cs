/*
 * Builds the data for a level track of 220.702639 that bends one way and then back, so it ends on
 * the heading it began with. Routes covers the full length with one route, split into two
 * circuits.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 東生4号.</summary>
static class Track253
{
    public static LTrack Row(LLTrack l) => new("東生4号", 220.702639, new(25089.47186, 140.291399, 12797.504869, 0, 1.82352, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 140.291399, 0), 0, 220.702639, 0, l),
    ];

    /// <summary>
    /// A curve's heading change is its length over its radius, and a negative radius lowers the
    /// heading: 20.639154 / -165.328 takes 1.82352 to 1.698683, and 37.451286 / 300 brings it back.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(25089.47186, 140.291399, 12797.504869, 0, 1.82352, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 48.160653, 48.160653, new(25109.725248, 140.291399, 12793.603328, 0, 1.698683, 0), l),
        new(Curve, 48.160653, 48.160653, 85.611939, 85.611939, new(25137.021997, 140.291399, 12790.093287, 0, 1.698683, 0), 300, 0, l),
        new(Straight, 85.611939, 85.611939, 220.702639, 220.702639, new(25173.773282, 140.291399, 12783.01365, 0, 1.82352, 0), l),
    ];

    /// <summary>
    /// The RV signal's heading, 4.965113, is the track's 1.82352 plus pi. It belongs to circuit
    /// 1294 but stands about 0.3 past that circuit's end, so reverse running meets it just before
    /// entering.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(612, "東生4号[東生4号S - (null)]", 0, 220.702639, true, -1, -1,
            static l =>
            [
                new(0, 140.291399, 220.702639, 140.291399, 40, l),
            ],
            static l =>
            [
                new(1294, "東生4号L1", -1, 0, 140.291399, 125.588096, 140.291399, true, [], static l => [new("東生4出", SH_Y, RV, [new(25212.239315, 141.671399, 12770.880084, 0, 4.965113, 0), new(25212.284323, 141.871399, 12771.054366, 0, 4.965113, 0), new(25212.304326, 141.671399, 12771.131825, 0, 4.965113, 0)], l)], l),
                new(1295, "東生4号S1", -1, 125.588096, 140.291399, 220.702639, 140.291399, true, [], static l => [], l),
            ],
            l),
    ];
}
