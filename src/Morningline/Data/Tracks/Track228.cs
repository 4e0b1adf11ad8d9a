/*
 * Describes one falling track with a single route: Row hands the name, length and start placement
 * to LTrack with Profile, Plan and Routes as uncalled delegates, so the lengths and heights typed
 * in each must agree.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 奈京下渡.</summary>
static class Track228
{
    public static LTrack Row(LLTrack l) => new("奈京下渡", 49.586511, new(31564.824564, 73.241958, 13058.552451, 0, 2.163794, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The slope is held twice, as -0.0025 and as -2.5 per thousand; 73.241958 - 0.0025 * 49.586511
    /// gives the end height 73.117992 used in Routes.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.241958, -0.0025), 0, 49.586511, -2.5, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.63909, new(31564.824564, 73.241958, 13058.552451, 0, 2.163794, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.63909, 49.586511, 49.586356, new(31582.614515, 73.19036, 13048.115174, -0.0025, 2.038957, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(576, "奈京下渡[奈京下渡S - 奈京下渡E]", 0, 49.586511, false, -1, -1,
            static l =>
            [
                new(0, 73.241958, 49.586511, 73.117992, 35, l),
            ],
            static l =>
            [
                new(1237, "奈京下渡01", 47, 0, 73.241958, 49.586511, 73.117992, true, [], static l => [], [new(300, -20), new(340, -60)], l),
            ],
            l),
    ];
}
