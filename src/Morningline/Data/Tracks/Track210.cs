using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 長田1-2.</summary>
static class Track210
{
    public static LTrack Row(LLTrack l) => new("長田1-2", 379.021775, new(17920.716842, 44.690141, 12199.069476, 0, 1.443383, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 379.021775, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(17920.716842, 44.690141, 12199.069476, 0, 1.443383, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(18280.972701, 44.690141, 12245.220905, 0, 1.443383, 0), 190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(18296.731679, 44.690141, 12246.577031, 0, 1.526524, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(553, "長田1-2[(null) - 長田1-2E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 44.690141, 379.021775, 44.690141, 35, l),
            ],
            static l =>
            [
                new(1199, "長田1-2-2", -1, 0, 44.690141, 300, 44.690141, true, [new(RV, [new(1199, Y)])], static l => [], l),
                new(1200, "長田1-2-1", -1, 300, 44.690141, 379.021775, 44.690141, true, [], static l => [new("長田1-2出", T_5, FW, [new(18217.721613, 49.490141, 12239.227071, 0, 1.443383, 0), new(18217.721613, 49.287141, 12239.227071, 0, 1.443383, 0), new(18217.721613, 49.085141, 12239.227071, 0, 1.443383, 0), new(18217.721613, 48.883141, 12239.227071, 0, 1.443383, 0), new(18217.721613, 48.680141, 12239.227071, 0, 1.443383, 0)], l)], l),
            ],
            l),
    ];
}
