/*
 * Describes a level link of two opposite curves as track data, with one route and one circuit over
 * its full length.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 長田下順渡.</summary>
static class Track141
{
    public static LTrack Row(LLTrack l) => new("長田下順渡", 49.558411, new(18865.786141, 44.690141, 12298.161657, 0, 1.443383, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 49.558411, 0, l),
    ];

    /// <summary>
    /// The curves have equal length and opposite radius, so the heading gains 20.639154 / 165.328 =
    /// 0.124838 and loses it again. The track therefore ends parallel to its start, shifted
    /// sideways by about 3.6. The last straight fills the remaining 0.033957 up to the length given
    /// in Row.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(18865.786141, 44.690141, 12298.161657, 0, 1.443383, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(18886.368346, 44.690141, 12299.501275, 0, 1.568221, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(18894.614465, 44.690141, 12299.522515, 0, 1.568221, 0), -165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.558411, 49.558411, new(18915.19667, 44.690141, 12300.862134, 0, 1.443383, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(454, "長田下順渡[長田下順渡S - 長田下順渡E]", 0, 49.558411, false, -1, -1,
            static l =>
            [
                new(0, 44.690141, 49.558411, 44.690141, 35, l),
            ],
            static l =>
            [
                new(1047, "長田下順渡00", -1, 0, 44.690141, 49.558411, 44.690141, true, [], static l => [], l),
            ],
            l),
    ];
}
