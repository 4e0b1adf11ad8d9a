/*
 * Builds the level track 花庫21号逆, three curves separated by straights, under one route and one
 * circuit that both span its full length of 244.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 花庫21号逆.</summary>
static class Track205
{
    public static LTrack Row(LLTrack l) => new("花庫21号逆", 244, new(17785.266715, 6.53314, 9741.483803, 0, 0.073502, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 244, 0, l),
    ];

    /// <summary>
    /// A negative radius lowers the heading and a positive one raises it, and the value may cross
    /// zero: 0.073502 - 38.847 / 400 = -0.023616, then + 38.285 / 190 gives 0.177884, then -
    /// 17.873644 / 125.328 gives about 0.03527. Each element starts at the distance and pose where
    /// the one before it ends, so changing one length or radius means recomputing all that follow.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 60.868, 60.868, new(17785.266715, 6.53314, 9741.483803, 0, 0.073502, 0), l),
        new(Curve, 60.868, 60.868, 99.715, 99.715, new(17789.736607, 6.53314, 9802.187456, 0, 0.073502, 0), -400, 0, l),
        new(Straight, 99.715, 99.715, 185.715, 185.715, new(17790.705097, 6.53314, 9841.007112, 0, -0.023616, 0), l),
        new(Curve, 185.715, 185.715, 224, 224, new(17788.674352, 6.53314, 9926.983132, 0, -0.023616, 0), 190, 0, l),
        new(Straight, 224, 224, 226.126356, 226.126356, new(17791.619531, 6.53314, 9965.089752, 0, 0.177884, 0), l),
        new(Curve, 226.126356, 226.126356, 244, 244, new(17791.995785, 6.53314, 9967.182555, 0, 0.177884, 0), -125.328, 0, l),
        new(Straight, 244, 244, 244, 244, new(17793.89549, 6.53314, 9984.939727, 0, 0.03527, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(547, "花庫21号逆[(null) - 花庫21号逆E]", 0, 244, false, -1, -1,
            static l =>
            [
                new(0, 6.53314, 244, 6.53314, 35, l),
            ],
            static l =>
            [
                new(1190, "花庫21号逆H", -1, 0, 6.53314, 244, 6.53314, true, [], static l => [], l),
            ],
            l),
    ];
}
