using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 大阪環状外_仮.</summary>
static class Track103
{
    public static LTrack Row(LLTrack l) => new("大阪環状外_仮", 500, new(8547.408784, 14.397005, 10286.43829, 0, 3.415828, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 14.397005, 0), 0, 500, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 500, 500, new(8547.408784, 14.397005, 10286.43829, 0, 3.415828, 0), l),
    ];

    /// <summary>
    /// The first list has two entries starting at 0, one with no length and one covering the full
    /// 500. The circuit list is empty.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(385, "大阪環状外_仮[(null) - (null)]", 0, 500, false, -1, -1,
            static l =>
            [
                new(0, 14.397005, 0, 14.397005, 90, l),
                new(0, 14.397005, 500, 14.397005, 0, l),
            ],
            static l => [],
            l),
    ];
}
