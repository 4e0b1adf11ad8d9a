/*
 * Builds the data for a level track that is straight first, with its only curve at the far end.
 * Routes puts the long circuit first, with an RV entry naming its own id, 1306, and the signalled
 * circuit over the last 79.021775.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 長田1-6.</summary>
static class Track260
{
    public static LTrack Row(LLTrack l) => new("長田1-6", 379.021775, new(17922.546634, 44.690141, 12184.786204, 0, 1.443383, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 379.021775, 0, l),
    ];

    /// <summary>
    /// The final element starts and ends at 379.021775. It adds no track but holds the end heading,
    /// 1.443383 + 15.821777 / 190.3 = 1.526524, so code that divides by an element's length must
    /// allow for zero.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(17922.546634, 44.690141, 12184.786204, 0, 1.443383, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(18282.802493, 44.690141, 12230.937633, 0, 1.443383, 0), 190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(18298.561471, 44.690141, 12232.293759, 0, 1.526524, 0), l),
    ];

    /// <summary>
    /// The FW signal keeps the straight's own heading, 1.443383, and stands about 0.3 before its
    /// circuit's start at 300, so forward running meets it just before entering.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(620, "長田1-6[(null) - 長田1-6E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 44.690141, 379.021775, 44.690141, 35, l),
            ],
            static l =>
            [
                new(1306, "長田1-6-2", -1, 0, 44.690141, 300, 44.690141, true, [new(RV, [new(1306, Y)])], static l => [], l),
                new(1307, "長田1-6-1", -1, 300, 44.690141, 379.021775, 44.690141, true, [], static l => [new("長田1-6出", T_5, FW, [new(18219.551405, 49.490141, 12224.943799, 0, 1.443383, 0), new(18219.551405, 49.287141, 12224.943799, 0, 1.443383, 0), new(18219.551405, 49.085141, 12224.943799, 0, 1.443383, 0), new(18219.551405, 48.883141, 12224.943799, 0, 1.443383, 0), new(18219.551405, 48.680141, 12224.943799, 0, 1.443383, 0)], l)], l),
            ],
            l),
    ];
}
