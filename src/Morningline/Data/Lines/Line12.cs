using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The reference line 東生駒車庫.</summary>
static class Line12
{
    public static LLine Row(LLLine l) => new("東生駒車庫", 1500, new(23902.635417, 139.071354, 13010.89605, 0, 1.752577, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 139.071354, 0), 0, 800, 0, l),
        new(Straight, new(800, 139.071354, 0.005), 800, 1044.01, 5, l),
        new(Straight, new(1044.00695, 140.291399, 0), 1044.01, 1500, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 850, 849.999375, new(23902.635417, 139.071354, 13010.89605, 0, 1.752577, 0), l),
        new(Curve, 850, 849.999375, 918, 917.998525, new(24738.629615, 139.321353, 12857.232005, 0.005, 1.752577, 0), -1500, 0, l),
        new(Straight, 918, 917.998525, 1022.848834, 1022.846048, new(24805.764049, 139.661352, 12846.458876, 0.005, 1.707244, 0), l),
        new(Curve, 1022.848834, 1022.846048, 1080.987114, 1080.984064, new(24909.637056, 140.185594, 12832.196984, 0.005, 1.707244, 0), 500, 0, l),
        new(Straight, 1080.987114, 1080.984064, 1500, 1499.99695, new(24966.645751, 140.291399, 12820.961723, 0, 1.82352, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) => [];
}
