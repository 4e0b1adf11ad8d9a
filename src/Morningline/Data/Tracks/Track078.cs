using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検08号逆渡.</summary>
static class Track078
{
    /// <summary>
    /// The heading is negative here and must match Plan's first entry.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("西検08号逆渡", 48.767263, new(31867.376941, 71.02281, 12093.746566, 0, -2.734214, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// No gradient, so the height is 71.02281 at both ends.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 48.767263, 0, l),
    ];

    /// <summary>
    /// Each curve turns about 15.021345 / 105.328 = 0.1426 in opposite directions; the final entry
    /// has zero length and marks the end pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(31867.376941, 71.02281, 12093.746566, 0, -2.734214, 0), -105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 33.745918, 33.745918, new(31862.427383, 71.02281, 12079.577568, 0, -2.876828, 0), l),
        new(Curve, 33.745918, 33.745918, 48.767263, 48.767263, new(31857.527505, 71.02281, 12061.505467, 0, -2.876828, 0), 105.328, 0, l),
        new(Straight, 48.767263, 48.767263, 48.767263, 48.767263, new(31852.577947, 71.02281, 12047.33647, 0, -2.734214, 0), l),
    ];

    /// <summary>
    /// One circuit fills the route from 0 to 48.767263.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(343, "西検08号逆渡[西検08号逆渡S - 西検08号逆渡E]", 0, 48.767263, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 48.767263, 71.02281, 35, l),
            ],
            static l =>
            [
                new(872, "西検08号逆渡00", -1, 0, 71.02281, 48.767263, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
