using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 桜川順渡.</summary>
static class Track175
{
    public static LTrack Row(LLTrack l) => new("桜川順渡", 43.171859, new(4068.607122, -12.752089, 10315.288892, 0, 1.352971, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -12.752089, 0), 0, 43.171859, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(4068.607122, -12.752089, 10315.288892, 0, 1.352971, 0), 125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 25.298215, 25.298215, new(4086.274277, -12.752089, 10317.896129, 0, 1.495586, 0), l),
        new(Curve, 25.298215, 25.298215, 43.171859, 43.171859, new(4093.677859, -12.752089, 10318.454008, 0, 1.495586, 0), -125.328, 0, l),
        new(Straight, 43.171859, 43.171859, 43.171859, 43.171859, new(4111.345014, -12.752089, 10321.061246, 0, 1.352971, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(503, "桜川順渡[桜川順渡S - 桜川順渡E]", 0, 43.171859, false, -1, -1,
            static l =>
            [
                new(0, -12.752089, 43.171859, -12.752089, 35, l),
            ],
            static l =>
            [
                new(1121, "桜川順渡01", -1, 0, -12.752089, 43.171859, -12.752089, true, [], static l => [], l),
            ],
            l),
    ];
}
