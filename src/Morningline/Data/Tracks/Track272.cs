using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西大5渡2SS.</summary>
static class Track272
{
    public static LTrack Row(LLTrack l) => new("西大5渡2SS", 15.645649, new(31900.305085, 71.02281, 12816.930598, 0, 2.211196, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 15.645649, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.645649, 15.645649, new(31900.305085, 71.02281, 12816.930598, 0, 2.211196, 0), 125.328, 0, l),
        new(Straight, 15.645649, 15.645649, 15.645649, 15.645649, new(31912.235331, 71.02281, 12806.824273, 0, 2.336034, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(634, "西大5渡2SS[西大5渡2SSS - 西大5渡2SSE]", 0, 15.645649, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 15.645649, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1328, "西大5渡2SS-1", -1, 0, 71.02281, 15.645649, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
