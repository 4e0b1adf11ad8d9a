/*
 * Builds the data for a connecting track of 49.684293 that falls at 6 per thousand, straight at
 * first and then curved. Its route and circuit repeat the end height of the last Plan element,
 * 71.193958, so an edit to the slope has to reach Profile, Plan and Routes.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西橿順渡1.</summary>
static class Track256
{
    public static LTrack Row(LLTrack l) => new("西橿順渡1", 49.684293, new(31836.798485, 71.492062, 12871.924447, 0, 2.146959, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.492062, -0.006), 0, 49.684293, -6, l),
    ];

    /// <summary>
    /// Turning uses the second pair of distances, measured on the flat: (49.683399 - 29.044616) /
    /// 165.328 is 0.124835, which takes 2.146959 to 2.271794. The closing element has no length and
    /// only records the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 29.045139, 29.044616, new(31836.798485, 71.492062, 12871.924447, 0, 2.146959, 0), l),
        new(Curve, 29.045139, 29.044616, 49.684293, 49.683399, new(31861.154122, 71.317792, 12856.100646, -0.006, 2.146959, 0), 165.328, 0, l),
        new(Straight, 49.684293, 49.683399, 49.684293, 49.683399, new(31877.715124, 71.193958, 12843.806759, -0.006, 2.271794, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(616, "西橿順渡1[西橿順渡1S - 西橿順渡1E]", 0, 49.684293, false, -1, -1,
            static l =>
            [
                new(0, 71.492062, 49.684293, 71.193958, 35, l),
            ],
            static l =>
            [
                new(1301, "西橿順渡1-1", 47, 0, 71.492062, 49.684293, 71.193958, true, [], static l => [], [new(720, 60), new(760, 60)], l),
            ],
            l),
    ];
}
