using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検下順渡.</summary>
static class Track224
{
    public static LTrack Row(LLTrack l) => new("西検下順渡", 49.551654, new(32025.586004, 71.02281, 12582.333549, 0, 3.138904, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 49.551654, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(32025.586004, 71.02281, 12582.333549, 0, 3.138904, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 49.551654, 49.551654, new(32024.354757, 71.02281, 12561.744577, 0, 3.263742, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(572, "西検下順渡[西検下順渡S - 西検下順渡E]", 0, 49.551654, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 49.551654, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1229, "西検下順渡00", -1, 0, 71.02281, 49.551654, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
