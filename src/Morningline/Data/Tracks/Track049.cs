/*
 * Describes a short level connector that shifts sideways through two wide opposite curves, with
 * one route and one circuit covering it.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 鶴奈下順渡.</summary>
static class Track049
{
    public static LTrack Row(LLTrack l) => new("鶴奈下順渡", 74.410625, new(8760.152852, 7.696992, 9992.944222, 0, 1.548326, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 7.696992, 0), 0, 74.410625, 0, l),
    ];

    /// <summary>
    /// Each curve turns by 31.153646 / 374.06 = 0.083285, from 1.548326 to 1.631611 and back. With
    /// no gradient both distance pairs match, and the zero-length row marks the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 31.153646, 31.153646, new(8760.152852, 7.696992, 9992.944222, 0, 1.548326, 0), 374.06, 0, l),
        new(Straight, 31.153646, 31.153646, 43.256979, 43.256979, new(8791.291771, 7.696992, 9992.347146, 0, 1.631611, 0), l),
        new(Curve, 43.256979, 43.256979, 74.410625, 74.410625, new(8803.372729, 7.696992, 9991.611537, 0, 1.631611, 0), -374.06, 0, l),
        new(Straight, 74.410625, 74.410625, 74.410625, 74.410625, new(8834.511648, 7.696992, 9991.014461, 0, 1.548326, 0), l),
    ];

    /// <summary>
    /// The end 74.410625 must equal the length in Row, and both heights stay at 7.696992 because
    /// Profile is level.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(284, "鶴奈下順渡[鶴奈下順渡S - 鶴奈下順渡E]", 0, 74.410625, false, -1, -1,
            static l =>
            [
                new(0, 7.696992, 74.410625, 7.696992, 50, l),
            ],
            static l =>
            [
                new(772, "鶴奈下順渡01", 12, 0, 7.696992, 74.410625, 7.696992, true, [], static l => [], [new(450, -60), new(500, -20)], l),
            ],
            l),
    ];
}
