using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The reference line 西検線.</summary>
static class Line11
{
    public static LLine Row(LLLine l) => new("西検線", 3000, new(32025.820776, 71.02281, 12495.004563, 0, 3.138904, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 3000, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 360, 360, new(32025.820776, 71.02281, 12495.004563, 0, 3.138904, 0), l),
        new(Curve, 360, 360, 380.639154, 380.639154, new(32026.788583, 71.02281, 12135.005864, 0, 3.138904, 0), 165.328, 0, l),
        new(Straight, 380.639154, 380.639154, 3000, 3000, new(32025.55733, 71.02281, 12114.416892, 0, 3.263742, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) => [];
}
