using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 東生3_2渡.</summary>
static class Track165
{
    public static LTrack Row(LLTrack l) => new("東生3_2渡", 49.524573, new(25088.696819, 140.291399, 12800.076873, 0, 1.698683, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 140.291399, 0), 0, 49.524573, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(25088.696819, 140.291399, 12800.076873, 0, 1.698683, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.885419, 28.885419, new(25109.278388, 140.291399, 12798.727517, 0, 1.573845, 0), l),
        new(Curve, 28.885419, 28.885419, 49.524573, 49.524573, new(25117.524615, 140.291399, 12798.702375, 0, 1.573845, 0), 165.328, 0, l),
        new(Straight, 49.524573, 49.524573, 49.524573, 49.524573, new(25138.106184, 140.291399, 12797.353019, 0, 1.698683, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(491, "東生3_2渡[東生3_2渡S - 東生3_2渡E]", 0, 49.524573, false, -1, -1,
            static l =>
            [
                new(0, 140.291399, 49.524573, 140.291399, 40, l),
            ],
            static l =>
            [
                new(1107, "東生3_2渡L1", -1, 0, 140.291399, 49.524573, 140.291399, true, [], static l => [], l),
            ],
            l),
    ];
}
