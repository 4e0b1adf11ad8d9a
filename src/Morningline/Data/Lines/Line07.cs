using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The reference line 布施奈良線.</summary>
static class Line07
{
    public static LLine Row(LLLine l) => new("布施奈良線", 1000, new(10890.239472, 8.626882, 9841.445651, 0, 1.670524, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 8.626882, 0), 0, 58, 0, l),
        new(Straight, new(58, 8.626882, 0.03149), 58, 403, 31.5, l),
        new(Straight, new(402.82896, 19.489137, 0), 403, 1000, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 159.79, 159.739536, new(10890.239472, 8.626882, 9841.445651, 0, 1.670524, 0), l),
        new(Curve, 159.79, 159.739536, 375.65, 375.492519, new(11049.185305, 11.831719, 9825.541519, 0.03149, 1.670524, 0), -2000, 0, l),
        new(Straight, 375.65, 375.492519, 1000, 999.82896, new(11264.60765, 18.628027, 9815.670453, 0.03149, 1.562648, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) => [];
}
