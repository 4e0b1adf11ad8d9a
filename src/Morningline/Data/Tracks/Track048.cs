/*
 * Describes a short falling connector with two opposite curves that cancel, held by one route and
 * one circuit over its full length.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 奈橿上渡1.</summary>
static class Track048
{
    public static LTrack Row(LLTrack l) => new("奈橿上渡1", 49.559811, new(31792.809117, 71.821258, 12904.776692, 0, 2.146644, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.821258, -0.006), 0, 49.559811, -6, l),
    ];

    /// <summary>
    /// The horizontal length sets the turn: 20.638782 / 165.328 = 0.124835, giving 2.271479. Unlike
    /// a mere end marker, the last row has a real length of 0.033957.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.638782, new(31792.809117, 71.821258, 12904.776692, 0, 2.146644, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.638782, 28.8867, 28.88618, new(31809.373991, 71.697424, 12892.488022, -0.006, 2.271479, 0), l),
        new(Curve, 28.8867, 28.88618, 49.525854, 49.524963, new(31815.678318, 71.647939, 12887.170596, -0.006, 2.271479, 0), -165.328, 0, l),
        new(Straight, 49.525854, 49.524963, 49.559811, 49.558919, new(31832.243192, 71.524105, 12874.881926, -0.006, 2.146644, 0), l),
    ];

    /// <summary>
    /// Because of that last piece, the end height 71.523901 lies slightly below the 71.524105 in
    /// the final Plan row.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(283, "奈橿上渡1[奈橿上渡1S - 奈橿上渡1E]", 0, 49.559811, false, -1, -1,
            static l =>
            [
                new(0, 71.821258, 49.559811, 71.523901, 35, l),
            ],
            static l =>
            [
                new(771, "奈橿上渡1-1", 47, 0, 71.821258, 49.559811, 71.523901, true, [], static l => [], [new(640, 20), new(680, 60)], l),
            ],
            l),
    ];
}
