/*
 * Builds the level track 上奈下順渡, an S-bend with curves of radius 259.496 and a straight of about
 * 10.14 between them. One route and one circuit cover its whole length.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 上奈下順渡.</summary>
static class Track199
{
    public static LTrack Row(LLTrack l) => new("上奈下順渡", 61.996415, new(7631.78618, 3.296015, 10060.768874, 0, 1.72525, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// With a zero grade the height stays 3.296015, so Routes repeats it unchanged at both ends.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 3.296015, 0), 0, 61.996415, 0, l),
    ];

    /// <summary>
    /// Each curve turns by 25.928009 / 259.496 = 0.099917. The first adds this to the heading and
    /// the second, with a negative radius, takes it off, so the track leaves at 1.72525 as it came.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 25.928009, 25.928009, new(7631.78618, 3.296015, 10060.768874, 0, 1.72525, 0), 259.496, 0, l),
        new(Straight, 25.928009, 25.928009, 36.068406, 36.068406, new(7657.163821, 3.296015, 10055.507897, 0, 1.825167, 0), l),
        new(Curve, 36.068406, 36.068406, 61.996415, 61.996415, new(7666.97792, 3.296015, 10052.956207, 0, 1.825167, 0), -259.496, 0, l),
        new(Straight, 61.996415, 61.996415, 61.996415, 61.996415, new(7692.355561, 3.296015, 10047.69523, 0, 1.72525, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(541, "上奈下順渡[上奈下順渡S - 上奈下順渡E]", 0, 61.996415, false, -1, -1,
            static l =>
            [
                new(0, 3.296015, 61.996415, 3.296015, 35, l),
            ],
            static l =>
            [
                new(1182, "上奈下順渡", 8, 0, 3.296015, 61.996415, 3.296015, true, [], static l => [], [new(410, -180), new(470, -140)], l),
            ],
            l),
    ];
}
