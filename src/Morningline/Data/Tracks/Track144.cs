/*
 * Describes a falling S-shaped link as track data, with one route and one circuit over its full
 * length.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 京奈下渡.</summary>
static class Track144
{
    public static LTrack Row(LLTrack l) => new("京奈下渡", 49.525099, new(31566.836427, 73.241395, 13061.53783, 0, 2.163794, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The slope of -0.0025, or -2.5 per thousand, takes 0.123813 off the height over 49.525099,
    /// which gives the end height 73.117582 repeated in Routes.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.241395, -0.0025), 0, 49.525099, -2.5, l),
    ];

    /// <summary>
    /// The second distance pair is measured on the flat and so lags slightly behind the first,
    /// 49.524944 against 49.525099. Equal and opposite curves bring the heading back to 2.163794 on
    /// a line about 3.6 to the side.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.63909, new(31566.836427, 73.241395, 13061.53783, 0, 2.163794, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.63909, 28.885945, 28.885855, new(31583.188362, 73.189797, 13048.9667, -0.0025, 2.288631, 0), l),
        new(Curve, 28.885945, 28.885855, 49.525099, 49.524944, new(31589.400089, 73.16918, 13043.542348, -0.0025, 2.288631, 0), -165.328, 0, l),
        new(Straight, 49.525099, 49.524944, 49.525099, 49.524944, new(31605.752024, 73.117582, 13030.971218, -0.0025, 2.163794, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(457, "京奈下渡[京奈下渡S - 京奈下渡E]", 0, 49.525099, false, -1, -1,
            static l =>
            [
                new(0, 73.241395, 49.525099, 73.117582, 35, l),
            ],
            static l =>
            [
                new(1051, "京奈下渡01", 47, 0, 73.241395, 49.525099, 73.117582, true, [], static l => [], [new(300, -60), new(340, -20)], l),
            ],
            l),
    ];
}
