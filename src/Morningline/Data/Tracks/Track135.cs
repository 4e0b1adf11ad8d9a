/*
 * Describes a straight climbing spur that carries on ahead where 瓢箪上副 curves away at distance 186.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 瓢箪上副逆安側.</summary>
static class Track135
{
    public static LTrack Row(LLTrack l) => new("瓢箪上副逆安側", 52, new(18485.165152, 11.221663, 9496.428134, 0, 1.623146, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 11.221663, 0.01), 0, 52, 10, l),
    ];

    /// <summary>
    /// The slope works as an angle: 52 * cos(0.01) = 51.9974 is the horizontal length, and 52 *
    /// sin(0.01) = 0.519991 is the climb to 11.741654.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 52, 51.9974, new(18485.165152, 11.221663, 9496.428134, 0, 1.623146, 0), l),
    ];

    /// <summary>
    /// The first point (750, 60) is also where the last route of 瓢箪上副 begins.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(443, "瓢箪上副逆安側[瓢箪上副逆安側S - (null)]", 0, 52, false, -1, -1,
            static l =>
            [
                new(0, 11.221663, 52, 11.741654, 35, l),
            ],
            static l =>
            [
                new(1030, "瓢箪上副逆安側01", 27, 0, 11.221663, 52, 11.741654, true, [], static l => [], [new(750, 60), new(800, 60)], l),
            ],
            l),
    ];
}
