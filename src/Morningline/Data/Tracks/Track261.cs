/*
 * Builds the data for a level connecting track whose two opposite curves, each 15.021345 long,
 * shift it sideways and restore the entry heading of -2.734214. One route with one circuit and no
 * signals spans the whole 50.174406.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検09号逆渡.</summary>
static class Track261
{
    public static LTrack Row(LLTrack l) => new("西検09号逆渡", 50.174406, new(31883.586855, 71.02281, 12143.931113, 0, -2.734214, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 50.174406, 0, l),
    ];

    /// <summary>
    /// With no gradient, the two distance pairs are equal. The first curve turns by 15.021345 /
    /// -105.328 = -0.142615, the second undoes it, and the zero-length last element records the
    /// resulting pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(31883.586855, 71.02281, 12143.931113, 0, -2.734214, 0), -105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 35.153061, 35.153061, new(31878.637304, 71.02281, 12129.762113, 0, -2.876829, 0), l),
        new(Curve, 35.153061, 35.153061, 50.174406, 50.174406, new(31873.369211, 71.02281, 12110.3319, 0, -2.876829, 0), 105.328, 0, l),
        new(Straight, 50.174406, 50.174406, 50.174406, 50.174406, new(31868.41966, 71.02281, 12096.1629, 0, -2.734214, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(621, "西検09号逆渡[西検09号逆渡S - 西検09号逆渡E]", 0, 50.174406, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 50.174406, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1308, "西検09号逆渡00", -1, 0, 71.02281, 50.174406, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
