/*
 * Builds the data for a level track of 204 in which three curves turn one way and a last one turns
 * back. Routes splits it at 68.995318 into two routes with one circuit each. The split falls
 * inside the second Plan element, since route limits need not match element limits.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検逆引保2.</summary>
static class Track262
{
    public static LTrack Row(LLTrack l) => new("西検逆引保2", 204, new(32018.399261, 71.02281, 12577.392795, 0, 3.138904, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 204, 0, l),
    ];

    /// <summary>
    /// Headings are running sums that aren't wrapped at pi: 3.138904 + 15.021345 / 105.328 =
    /// 3.281519, then 19 / 80 and 22.8 / 80 bring it to 3.804019. The list ends on a curve, so the
    /// end heading, 3.804019 - 15 / 100 = 3.654019, isn't stored and has to be calculated.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(32018.399261, 71.02281, 12577.392795, 0, 3.138904, 0), 105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 96, 96, new(32017.370191, 71.02281, 12562.419498, 0, 3.281519, 0), l),
        new(Curve, 96, 96, 115, 115, new(32006.076065, 71.02281, 12482.232309, 0, 3.281519, 0), 80, 0, l),
        new(Straight, 115, 115, 123, 123, new(32001.227254, 71.02281, 12463.90759, 0, 3.519019, 0), l),
        new(Curve, 123, 123, 145.8, 145.8, new(31998.279018, 71.02281, 12456.470661, 0, 3.519019, 0), 80, 0, l),
        new(Straight, 145.8, 145.8, 189, 189, new(31986.989901, 71.02281, 12436.750451, 0, 3.804019, 0), l),
        new(Curve, 189, 189, 204, 204, new(31960.420518, 71.02281, 12402.687159, 0, 3.804019, 0), -100, 0, l),
    ];

    /// <summary>
    /// The second route's circuit runs from zero to 204 - 68.995318 = 135.004682. Both circuits
    /// have the same name, so use ids 1309 and 1310 to tell them apart.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(622, "西検逆引保2[西検逆引保2S - 西検逆引保3S]", 0, 68.995318, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 68.995318, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1309, "西検逆引保2S1", -1, 0, 71.02281, 68.995318, 71.02281, true, [], static l => [], l),
            ],
            l),
        new(623, "西検逆引保2[西検逆引保3S - (null)]", 68.995318, 204, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 135.004682, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1310, "西検逆引保2S1", -1, 0, 71.02281, 135.004682, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
