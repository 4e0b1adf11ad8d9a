using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西大5渡1.</summary>
static class Track172
{
    public static LTrack Row(LLTrack l) => new("西大5渡1", 50.551619, new(31833.811061, 71.499892, 12869.571834, 0, 2.146644, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.499892, -0.006), 0, 50.551619, -6, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 29.912465, 29.911927, new(31833.811061, 71.499892, 12869.571834, 0, 2.146644, 0), l),
        new(Curve, 29.912465, 29.911927, 50.551619, 50.550709, new(31858.899121, 71.320418, 12853.283415, -0.006, 2.146644, 0), 165.328, 0, l),
        new(Straight, 50.551619, 50.550709, 50.551619, 50.550709, new(31875.463995, 71.196584, 12840.994746, -0.006, 2.271479, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(500, "西大5渡1[西大5渡1S - 西大5渡1E]", 0, 50.551619, false, -1, -1,
            static l =>
            [
                new(0, 71.499892, 50.551619, 71.196584, 35, l),
            ],
            static l =>
            [
                new(1118, "西大5渡1-1", 47, 0, 71.499892, 50.551619, 71.196584, true, [], static l => [], [new(720, 100), new(760, 100)], l),
            ],
            l),
    ];
}
