/*
 * Describes a level track that bends one way, then further the other, and ends on a long straight,
 * all under a single route. Plan carries the start pose from Row through the bends, and the
 * circuits in Routes divide the same length of 219.062502.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 東生1号.</summary>
static class Track043
{
    public static LTrack Row(LLTrack l) => new("東生1号", 219.062502, new(25147.613302, 140.291399, 12796.130545, 0, 1.698683, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 140.291399, 0), 0, 219.062502, 0, l),
    ];

    /// <summary>
    /// The curves do not cancel: 20.639154 / -165.328 takes off 0.124838 and 31.958431 / 128 adds
    /// 0.249675, so the heading ends at 1.823521 instead of the starting 1.698683.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(25147.613302, 140.291399, 12796.130545, 0, 1.698683, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 25.403416, 25.403416, new(25168.194871, 140.291399, 12794.781185, 0, 1.573845, 0), l),
        new(Curve, 25.403416, 25.403416, 57.361847, 57.361847, new(25172.959111, 140.291399, 12794.766659, 0, 1.573845, 0), 128, 0, l),
        new(Straight, 57.361847, 57.361847, 219.062502, 219.062502, new(25204.574291, 140.291399, 12790.701311, 0, 1.823521, 0), l),
    ];

    /// <summary>
    /// The circuits meet at 69.437637, on the last straight. The RV signal stands about 0.3 past
    /// that joint and faces 1.823521 plus pi = 4.965114, its middle pose 0.2 above the outer two.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(260, "東生1号[東生1号S - (null)]", 0, 219.062502, true, -1, -1,
            static l =>
            [
                new(0, 140.291399, 219.062502, 140.291399, 40, l),
            ],
            static l =>
            [
                new(712, "東生1号L1", -1, 0, 140.291399, 69.437637, 140.291399, true, [], static l => [new("東生1出", SH_Y, RV, [new(25216.026306, 141.671399, 12785.543991, 0, 4.965114, 0), new(25216.071313, 141.871399, 12785.718273, 0, 4.965114, 0), new(25216.091317, 141.671399, 12785.795732, 0, 4.965114, 0)], l)], l),
                new(713, "東生1号S1", -1, 69.437637, 140.291399, 219.062502, 140.291399, true, [], static l => [], l),
            ],
            l),
    ];
}
