using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The reference line 新田辺線.</summary>
static class Line15
{
    public static LLine Row(LLLine l) => new("新田辺線", 1000, new(33660.527768, 77.264674, 22409.336511, 0, -2.904422, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 1000, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 1000, 1000, new(33660.527768, 77.264674, 22409.336511, 0, -2.904422, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) => [];
}
