/*
 * Builds the long track 京都上_仮, which climbs through three grades in its first 253.65 and then runs
 * level to 12300, under one route that has no circuits.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 京都上_仮.</summary>
static class Track202
{
    public static LTrack Row(LLTrack l) => new("京都上_仮", 12300, new(31559.759793, 73.082768, 13059.49966, 0, -0.852962, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// Each point pairs level distance with height, while the range after it runs along the slope:
    /// 56.51 becomes 56.509145. The third number is the angle of the grade, so 25 per mille is
    /// atan(0.025) = 0.024995. Each section starts at the height where the one before it ends.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.082768, 0.0055), 0, 56.51, 5.5, l),
        new(Straight, new(56.509145, 73.393571, 0.0091), 56.51, 122.95, 9.1, l),
        new(Straight, new(122.946394, 73.998167, 0.024995), 122.95, 253.65, 25, l),
        new(Straight, new(253.605569, 77.264673, 0), 253.65, 12300, 0, l),
    ];

    /// <summary>
    /// The curve turns by its level length over radius, 196.223548 / 180 = 1.090131. The angle in
    /// each later pose is the grade at that distance, 0.0055 at 53 and 0.024995 at 249.265807.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 53, 52.999198, new(31559.759793, 73.082768, 13059.49966, 0, -0.852962, 0), l),
        new(Curve, 53, 52.999198, 249.265807, 249.222746, new(31519.839102, 73.374267, 13094.360146, 0.0055, -0.852962, 0), 180, 0, l),
        new(Straight, 249.265807, 249.222746, 12300, 12299.955569, new(31463.273724, 77.155102, 13272.233197, 0.024995, 0.237169, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(544, "京都上_仮[(null) - (null)]", 0, 12300, false, -1, -1,
            static l =>
            [
                new(0, 73.082768, 12300, 77.264673, 0, l),
            ],
            static l => [],
            l),
    ];
}
