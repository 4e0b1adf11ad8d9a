/*
 * Describes a short falling curve as track data, with one route and one circuit that both cover
 * its whole length.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 花庫下SS1.</summary>
static class Track139
{
    public static LTrack Row(LLTrack l) => new("花庫下SS1", 15.646033, new(17535.313588, 10.068295, 9554.634675, 0, 1.498308, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The slope appears twice, as -0.00698 and per thousand as -6.98. Over 15.646033 it lowers the
    /// track from 10.068295 to the 9.959087 used in Plan and Routes.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 10.068295, -0.00698), 0, 15.646033, -6.98, l),
    ];

    /// <summary>
    /// The second distance pair is horizontal, hence 15.645652. The turn uses it: 15.645652 /
    /// 125.328 = 0.124838.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.646033, 15.645652, new(17535.313588, 10.068295, 9554.634675, 0, 1.498308, 0), 125.328, 0, l),
        new(Straight, 15.646033, 15.645652, 15.646033, 15.645652, new(17550.94829, 9.959087, 9554.792108, -0.00698, 1.623146, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(452, "花庫下SS1[花庫下SS1S - 花庫下SS1E]", 0, 15.646033, false, -1, -1,
            static l =>
            [
                new(0, 10.068295, 15.646033, 9.959087, 35, l),
            ],
            static l =>
            [
                new(1044, "花庫下SS101", -1, 0, 10.068295, 15.646033, 9.959087, true, [], static l => [], l),
            ],
            l),
    ];
}
