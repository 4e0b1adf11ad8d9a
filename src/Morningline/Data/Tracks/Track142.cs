/*
 * Describes a level S-shaped link as track data, with one undivided route that holds a single
 * circuit without signals.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 菜畑順渡.</summary>
static class Track142
{
    public static LTrack Row(LLTrack l) => new("菜畑順渡", 49.558411, new(25084.649988, 145.801779, 11620.444958, 0, 2.520036, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 145.801779, 0), 0, 49.558411, 0, l),
    ];

    /// <summary>
    /// The heading goes from 2.520036 to 2.644874 and back, because the second curve mirrors the
    /// first. The 8.246146 of straight between them adds to the sideways shift, about 3.6 in total,
    /// so changing its length moves the far end off its parallel line.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(25084.649988, 145.801779, 11620.444958, 0, 2.520036, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(25095.591031, 145.801779, 11602.960241, 0, 2.644874, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(25099.520678, 145.801779, 11595.710634, 0, 2.644874, 0), -165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.558411, 49.558411, new(25110.461721, 145.801779, 11578.225917, 0, 2.520036, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(455, "菜畑順渡[菜畑順渡S - 菜畑順渡E]", 0, 49.558411, false, -1, -1,
            static l =>
            [
                new(0, 145.801779, 49.558411, 145.801779, 35, l),
            ],
            static l =>
            [
                new(1048, "菜畑順渡1", -1, 0, 145.801779, 49.558411, 145.801779, true, [], static l => [], l),
            ],
            l),
    ];
}
