using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 上町6逆渡.</summary>
static class Track167
{
    public static LTrack Row(LLTrack l) => new("上町6逆渡", 55.858271, new(7792.289603, 17.188702, 10001.144265, 0, 1.681081, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 17.188702, -0.0051), 0, 55.858271, -5.1, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 23.375971, 23.375667, new(7792.289603, 17.188702, 10001.144265, 0, 1.681081, 0), -210.6, 0, l),
        new(Straight, 23.375971, 23.375667, 32.4823, 32.481878, new(7815.618216, 17.069485, 9999.864873, -0.0051, 1.570086, 0), l),
        new(Curve, 32.4823, 32.481878, 55.858271, 55.857545, new(7824.724425, 17.023043, 9999.871342, -0.0051, 1.570086, 0), 273.5065, 0, l),
        new(Straight, 55.858271, 55.857545, 55.858271, 55.857545, new(7848.072347, 16.903826, 9998.889619, -0.0051, 1.655552, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(493, "上町6逆渡[上町6逆渡S - 上町6逆渡E]", 0, 55.858271, false, -1, -1,
            static l =>
            [
                new(0, 17.188702, 55.858271, 16.903826, 35, l),
            ],
            static l =>
            [
                new(1109, "上町6逆渡", 8, 0, 17.188702, 55.858271, 16.903826, true, [], static l => [], [new(210, 20), new(250, -20)], l),
            ],
            l),
    ];
}
