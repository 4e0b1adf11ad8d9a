using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The reference line 高安線.</summary>
static class Line17
{
    public static LLine Row(LLLine l) => new("高安線", 3000, new(13678.648447, 18.101535, 6638.688382, 0, 2.638546, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 3000, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 3000, 3000, new(13678.648447, 18.101535, 6638.688382, 0, 2.638546, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) => [];
}
