using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 瓢箪上副引渡.</summary>
static class Track154
{
    public static LTrack Row(LLTrack l) => new("瓢箪上副引渡", 101.377885, new(18247.618813, 11.361694, 9508.230161, 0, 1.560727, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 11.361694, 0), 0, 101.377885, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(18247.618813, 11.361694, 9508.230161, 0, 1.560727, 0), 330.656, 0, l),
        new(Straight, 20.639154, 20.639154, 101.377885, 101.377885, new(18268.250006, 11.361694, 9507.793947, 0, 1.623146, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(474, "瓢箪上副引渡[瓢箪上副引渡S - 瓢箪上副引渡E]", 0, 101.377885, false, -1, -1,
            static l =>
            [
                new(0, 11.361694, 101.377885, 11.361694, 35, l),
            ],
            static l =>
            [
                new(1078, "瓢箪上副引渡01", 27, 0, 11.361694, 101.377885, 11.361694, true, [], static l => [], [new(350, 60), new(500, 60)], l),
            ],
            l),
    ];
}
