using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 長田2-3.</summary>
static class Track276
{
    public static LTrack Row(LLTrack l) => new("長田2-3", 379.021775, new(17924.884702, 44.690141, 12166.535356, 0, 1.443383, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 379.021775, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(17924.884702, 44.690141, 12166.535356, 0, 1.443383, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(18285.140561, 44.690141, 12212.686785, 0, 1.443383, 0), -190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(18300.732484, 44.690141, 12215.346939, 0, 1.360242, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(639, "長田2-3[(null) - 長田2-3E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 44.690141, 379.021775, 44.690141, 35, l),
            ],
            static l =>
            [
                new(1336, "長田2-3-2", -1, 0, 44.690141, 300, 44.690141, true, [new(RV, [new(1336, Y)])], static l => [], l),
                new(1337, "長田2-3-1", -1, 300, 44.690141, 379.021775, 44.690141, true, [], static l => [new("長田2-3出", T_5, FW, [new(18221.889473, 49.490141, 12206.692951, 0, 1.443383, 0), new(18221.889473, 49.287141, 12206.692951, 0, 1.443383, 0), new(18221.889473, 49.085141, 12206.692951, 0, 1.443383, 0), new(18221.889473, 48.883141, 12206.692951, 0, 1.443383, 0), new(18221.889473, 48.680141, 12206.692951, 0, 1.443383, 0)], l)], l),
            ],
            l),
    ];
}
