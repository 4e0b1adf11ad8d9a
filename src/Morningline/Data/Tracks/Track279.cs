using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 難波下順.</summary>
static class Track279
{
    public static LTrack Row(LLTrack l) => new("難波下順", 61.996416, new(5792.514842, -17.444221, 10184.324285, 0, 1.594871, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -17.444221, 0), 0, 61.996416, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 25.928009, 25.928009, new(5792.514842, -17.444221, 10184.324285, 0, 1.594871, 0), 259.496, 0, l),
        new(Straight, 25.928009, 25.928009, 36.068407, 36.068407, new(5818.361075, -17.444221, 10182.407305, 0, 1.694788, 0), l),
        new(Curve, 36.068407, 36.068407, 61.996416, 61.996416, new(5828.423624, -17.444221, 10181.153202, 0, 1.694788, 0), -259.496, 0, l),
        new(Straight, 61.996416, 61.996416, 61.996416, 61.996416, new(5854.269856, -17.444221, 10179.236222, 0, 1.594871, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(642, "難波下順[難波下順S - 難波下順E]", 0, 61.996416, false, -1, -1,
            static l =>
            [
                new(0, -17.444221, 61.996416, -17.444221, 35, l),
            ],
            static l =>
            [
                new(1342, "難波下順", 5, 0, -17.444221, 61.996416, -17.444221, true, [], static l => [], [new(590, 0), new(630, 40)], l),
            ],
            l),
    ];
}
