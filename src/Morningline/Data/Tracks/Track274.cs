using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 長田1-7.</summary>
static class Track274
{
    public static LTrack Row(LLTrack l) => new("長田1-7", 379.021775, new(17923.004082, 44.690141, 12181.215386, 0, 1.443383, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 379.021775, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(17923.004082, 44.690141, 12181.215386, 0, 1.443383, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(18283.259941, 44.690141, 12227.366815, 0, 1.443383, 0), -190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(18298.851864, 44.690141, 12230.026969, 0, 1.360242, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(637, "長田1-7[(null) - 長田1-7E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 44.690141, 379.021775, 44.690141, 35, l),
            ],
            static l =>
            [
                new(1332, "長田1-7-2", -1, 0, 44.690141, 300, 44.690141, true, [new(RV, [new(1332, Y)])], static l => [], l),
                new(1333, "長田1-7-1", -1, 300, 44.690141, 379.021775, 44.690141, true, [], static l => [new("長田1-7出", T_5, FW, [new(18220.008853, 49.490141, 12221.372981, 0, 1.443383, 0), new(18220.008853, 49.287141, 12221.372981, 0, 1.443383, 0), new(18220.008853, 49.085141, 12221.372981, 0, 1.443383, 0), new(18220.008853, 48.883141, 12221.372981, 0, 1.443383, 0), new(18220.008853, 48.680141, 12221.372981, 0, 1.443383, 0)], l)], l),
            ],
            l),
    ];
}
