/*
 * Describes a level track that shifts sideways between two opposite curves and has one route with
 * one circuit; Row passes the list builders to LTrack as delegates beside the fixed values.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 東生け渡2.</summary>
static class Track248
{
    public static LTrack Row(LLTrack l) => new("東生け渡2", 49.524573, new(24977.274974, 140.2914, 12831.055698, 0, 1.721396, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 140.2914, 0), 0, 49.524573, 0, l),
    ];

    /// <summary>
    /// The heading rises from 1.721396 to 1.846234 and returns, which moves the end about 3.6 to
    /// the side. The last Straight starts and ends at 49.524573; it adds no length but records the
    /// end placement, so it has to be updated with the curves.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(24977.274974, 140.2914, 12831.055698, 0, 1.721396, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.885419, 28.885419, new(24997.434529, 140.2914, 12826.695184, 0, 1.846234, 0), l),
        new(Curve, 28.885419, 28.885419, 49.524573, 49.524573, new(25005.369963, 140.2914, 12824.452466, 0, 1.846234, 0), -165.328, 0, l),
        new(Straight, 49.524573, 49.524573, 49.524573, 49.524573, new(25025.529518, 140.2914, 12820.091952, 0, 1.721396, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(603, "東生け渡2[東生け渡2S - 東生け渡2E]", 0, 49.524573, false, -1, -1,
            static l =>
            [
                new(0, 140.2914, 49.524573, 140.2914, 40, l),
            ],
            static l =>
            [
                new(1281, "東生け渡2L1", -1, 0, 140.2914, 49.524573, 140.2914, true, [], static l => [], l),
            ],
            l),
    ];
}
