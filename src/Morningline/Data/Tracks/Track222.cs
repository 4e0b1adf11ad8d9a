using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 長田1-3.</summary>
static class Track222
{
    public static LTrack Row(LLTrack l) => new("長田1-3", 379.021775, new(17921.17429, 44.690141, 12195.498658, 0, 1.443383, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 379.021775, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(17921.17429, 44.690141, 12195.498658, 0, 1.443383, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(18281.430149, 44.690141, 12241.650087, 0, 1.443383, 0), -190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(18297.022072, 44.690141, 12244.310241, 0, 1.360242, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(570, "長田1-3[(null) - 長田1-3E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 44.690141, 379.021775, 44.690141, 35, l),
            ],
            static l =>
            [
                new(1225, "長田1-3-2", -1, 0, 44.690141, 300, 44.690141, true, [new(RV, [new(1225, Y)])], static l => [], l),
                new(1226, "長田1-3-1", -1, 300, 44.690141, 379.021775, 44.690141, true, [], static l => [new("長田1-3出", T_5, FW, [new(18218.179061, 49.490141, 12235.656253, 0, 1.443383, 0), new(18218.179061, 49.287141, 12235.656253, 0, 1.443383, 0), new(18218.179061, 49.085141, 12235.656253, 0, 1.443383, 0), new(18218.179061, 48.883141, 12235.656253, 0, 1.443383, 0), new(18218.179061, 48.680141, 12235.656253, 0, 1.443383, 0)], l)], l),
            ],
            l),
    ];
}
