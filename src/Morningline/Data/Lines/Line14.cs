using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The reference line 東花園車庫線.</summary>
static class Line14
{
    public static LLine Row(LLLine l) => new("東花園車庫線", 886, new(17515.894261, 10.204286, 9552.622951, 0, 1.498308, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 10.204286, -0.007), 0, 132.91, -7, l),
        new(Straight, new(132.906744, 9.273924, -0.022996), 132.91, 227, -23, l),
        new(Straight, new(226.971867, 7.110421, -0.0057), 227, 328.27, -5.7, l),
        new(Straight, new(328.240222, 6.533185, 0), 328.27, 886, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 99.976, 99.973551, new(17515.894261, 10.204286, 9552.622951, 0, 1.498308, 0), l),
        new(Curve, 99.976, 99.973551, 308.867, 308.837537, new(17615.605271, 9.50446, 9559.863484, -0.007, 1.498308, 0), -180, 0, l),
        new(Straight, 308.867, 308.837537, 500, 499.970222, new(17772.38723, 6.643781, 9679.71062, -0.0057, 0.337953, 0), l),
        new(Curve, 500, 499.970222, 551.341375, 551.311597, new(17835.75851, 6.533185, 9860.031955, 0, 0.337953, 0), -180, 0, l),
        new(Straight, 551.341375, 551.311597, 886, 885.970222, new(17845.690027, 6.533185, 9910.226371, 0, 0.052723, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) => [];
}
