/*
 * Describes a crossover on a steady slope: two equal and opposite curves move the track 4.8
 * sideways and leave its heading unchanged.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 近奈逆渡.</summary>
static class Track133
{
    /// <summary>
    /// The length is measured along the slope; the horizontal length is 59.196545, the last figure
    /// in Plan.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("近奈逆渡", 59.1976, new(35533.002851, 69.318595, 11918.779131, 0, 1.581438, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 69.318595, 0.00597), 0, 59.1976, 5.97, l),
    ];

    /// <summary>
    /// Turning by 20.639154 / 165.328 = 0.124838 each way returns the heading to 1.581438, and the
    /// last straight is only 0.033957 long.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.638786, new(35533.002851, 69.318595, 11918.779131, 0, 1.581438, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.638786, 38.524489, 38.523802, new(35553.600599, 69.44181, 11919.846552, 0.00597, 1.456603, 0), l),
        new(Curve, 38.524489, 38.523802, 59.163643, 59.162589, new(35571.36913, 69.548585, 11921.88447, 0.00597, 1.456603, 0), 165.328, 0, l),
        new(Straight, 59.163643, 59.162589, 59.1976, 59.196545, new(35591.966878, 69.6718, 11922.951891, 0.00597, 1.581438, 0), l),
    ];

    /// <summary>
    /// The end height comes from the slope: 59.1976 at 0.00597 climbs 0.353408, from 69.318595 to
    /// 69.672003.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(439, "近奈逆渡[近奈逆渡S - 近奈逆渡E]", 0, 59.1976, false, -1, -1,
            static l =>
            [
                new(0, 69.318595, 59.1976, 69.672003, 35, l),
            ],
            static l =>
            [
                new(1024, "近奈逆渡01", 50, 0, 69.318595, 59.1976, 69.672003, true, [], static l => [], [new(340, 20), new(380, -20)], l),
            ],
            l),
    ];
}
