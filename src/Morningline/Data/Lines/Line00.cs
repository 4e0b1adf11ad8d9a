using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The reference line 本線.</summary>
static class Line00
{
    public static LLine Row(LLLine l) => new("本線", 36700, new(1000, 0, 8000, 0, 1.570796, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 0, 0), 0, 36700, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 36700, 36700, new(1000, 0, 8000, 0, 1.570796, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) => [];
}
