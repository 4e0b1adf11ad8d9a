using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 長田1-4.</summary>
static class Track221
{
    public static LTrack Row(LLTrack l) => new("長田1-4", 400.837265, new(17921.631738, 44.690141, 12191.92784, 0, 1.443383, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 400.837265, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(17921.631738, 44.690141, 12191.92784, 0, 1.443383, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(18239.037783, 44.690141, 12232.589892, 0, 1.443383, 0), -190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(18254.629705, 44.690141, 12235.250046, 0, 1.360242, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(18302.736981, 44.690141, 12245.531645, 0, 1.360242, 0), 190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 400.837265, 400.837265, new(18318.328903, 44.690141, 12248.191799, 0, 1.443383, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(568, "長田1-4[(null) - 長田1-3E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, 44.690141, 379.171515, 44.690141, 35, l),
            ],
            static l =>
            [
                new(1222, "長田1-4-2", -1, 0, 44.690141, 300, 44.690141, true, [new(RV, [new(1222, Y)])], static l => [], l),
                new(1223, "長田1-4-1", -1, 300, 44.690141, 379.171515, 44.690141, true, [], static l => [new("長田1-4出", T_5, FW, [new(18218.636509, 49.490141, 12232.085435, 0, 1.443383, 0), new(18218.636509, 49.287141, 12232.085435, 0, 1.443383, 0), new(18218.636509, 49.085141, 12232.085435, 0, 1.443383, 0), new(18218.636509, 48.883141, 12232.085435, 0, 1.443383, 0), new(18218.636509, 48.680141, 12232.085435, 0, 1.443383, 0)], l)], l),
            ],
            l),
        new(569, "長田1-4[長田1-3E - 長田1-4E]", 379.171515, 400.837265, false, -1, -1,
            static l =>
            [
                new(0, 44.690141, 21.66575, 44.690141, 35, l),
            ],
            static l =>
            [
                new(1224, "長田1-4-1", -1, 0, 44.690141, 21.66575, 44.690141, true, [], static l => [], l),
            ],
            l),
    ];
}
