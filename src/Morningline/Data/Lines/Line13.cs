using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The reference line 長田車庫線.</summary>
static class Line13
{
    public static LLine Row(LLLine l) => new("長田車庫線", 10000, new(17923.715668, 44.690141, 12175.66078, 0, 1.443383, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 1000, 0, l),
        new(Straight, new(1000, 44.690141, 0.027993), 1000, 5200, 28, l),
        new(Straight, new(5198.354531, 162.245387, 0), 5200, 10000, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 10000, 9998.354531, new(17923.715668, 44.690141, 12175.66078, 0, 1.443383, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) => [];
}
