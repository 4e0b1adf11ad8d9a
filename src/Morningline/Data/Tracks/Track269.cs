/*
 * Builds the data for a level connecting track that runs straight for 40.011783 and then turns
 * through one curve, with no second curve to turn it back. One route and one circuit cover the
 * full 60.650937.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 生生逆渡.</summary>
static class Track269
{
    public static LTrack Row(LLTrack l) => new("生生逆渡", 60.650937, new(24046.8514, 145.801779, 12910.574678, 0, 1.835624, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 145.801779, 0), 0, 60.650937, 0, l),
    ];

    /// <summary>
    /// The middle curve adds 20.639154 / 78.568125 = 0.262691 to the heading, giving 2.098315. The
    /// last curve has a radius of 260 but no length, so it turns nothing and only records the end
    /// pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 40.011783, 40.011783, new(24046.8514, 145.801779, 12910.574678, 0, 1.835624, 0), l),
        new(Curve, 40.011783, 40.011783, 60.650937, 60.650937, new(24085.468277, 145.801779, 12900.101876, 0, 1.835624, 0), 78.568125, 0, l),
        new(Curve, 60.650937, 60.650937, 60.650937, 60.650937, new(24104.454114, 145.801779, 12892.160295, 0, 2.098315, 0), 260, 0, l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(630, "生生逆渡[生生逆渡S - 生生逆渡E]", 0, 60.650937, false, -1, -1,
            static l =>
            [
                new(0, 145.801779, 60.650937, 145.801779, 25, l),
            ],
            static l =>
            [
                new(1322, "生生逆渡1", 37, 0, 145.801779, 60.650937, 145.801779, true, [], static l => [], [new(670, 140), new(730, 90)], l),
            ],
            l),
    ];
}
