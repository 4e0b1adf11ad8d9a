using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 長田1-8.</summary>
static class Track273
{
    public static LTrack Row(LLTrack l) => new("長田1-8", 400.837265, new(17923.46153, 44.690141, 12177.644568, 0, 1.443383, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 400.837265, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(17923.46153, 44.690141, 12177.644568, 0, 1.443383, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(18240.867575, 44.690141, 12218.30662, 0, 1.443383, 0), -190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(18256.459497, 44.690141, 12220.966774, 0, 1.360242, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(18304.566773, 44.690141, 12231.248373, 0, 1.360242, 0), 190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 400.837265, 400.837265, new(18320.158695, 44.690141, 12233.908527, 0, 1.443383, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(635, "長田1-8[(null) - 長田1-7E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, 44.690141, 379.171515, 44.690141, 35, l),
            ],
            static l =>
            [
                new(1329, "長田1-8-2", -1, 0, 44.690141, 300, 44.690141, true, [new(RV, [new(1329, Y)])], static l => [], l),
                new(1330, "長田1-8-1", -1, 300, 44.690141, 379.171515, 44.690141, true, [], static l => [new("長田1-8出", T_5, FW, [new(18220.466301, 49.490141, 12217.802163, 0, 1.443383, 0), new(18220.466301, 49.287141, 12217.802163, 0, 1.443383, 0), new(18220.466301, 49.085141, 12217.802163, 0, 1.443383, 0), new(18220.466301, 48.883141, 12217.802163, 0, 1.443383, 0), new(18220.466301, 48.680141, 12217.802163, 0, 1.443383, 0)], l)], l),
            ],
            l),
        new(636, "長田1-8[長田1-7E - 長田1-8E]", 379.171515, 400.837265, false, -1, -1,
            static l =>
            [
                new(0, 44.690141, 21.66575, 44.690141, 35, l),
            ],
            static l =>
            [
                new(1331, "長田1-8-1", -1, 0, 44.690141, 21.66575, 44.690141, true, [], static l => [], l),
            ],
            l),
    ];
}
