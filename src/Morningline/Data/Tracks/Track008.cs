/*
 * Lays out a level track of 860 that leaves the track of Track007 on a curve and then runs
 * straight. Row passes the three tables to LTrack as delegates. Its start has to match a point on
 * Track007, and Track009 in turn starts on this one, so the three plans have to be changed
 * together.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安1-4.</summary>
static class Track008
{
    public static LTrack Row(LLTrack l) => new("高安1-4", 860, new(14751.545607, 18.101535, 4725.997462, 0, 2.472263, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 860, 0, l),
    ];

    /// <summary>
    /// The first point and heading are those of Track007 at 129.255043. The curve adds 15.896605 /
    /// 95.6 = 0.166283 to the heading, which makes this track parallel to the last straight of that
    /// one.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14751.545607, 18.101535, 4725.997462, 0, 2.472263, 0), 95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 860, 860, new(14760.329314, 18.101535, 4712.76996, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// The border at 21.665749 is where Track009 starts. Circuit 273 ends at 21.665749 + 63.411455
    /// = 85.077204 along the track, and its RV signal stands about 0.3 beyond that.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(89, "高安1-4[高安1-4S - 高安1-3S]", 0, 21.665749, false, -1, -1,
            static l =>
            [
                new(0, 18.101535, 21.665749, 18.101535, 35, l),
            ],
            static l =>
            [
                new(272, "高安1-4-1", -1, 0, 18.101535, 21.665749, 18.101535, true, [], static l => [], l),
            ],
            l),
        new(90, "高安1-4[高安1-3S - (null)]", 21.665749, 860, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.334251, 18.101535, 35, l),
            ],
            static l =>
            [
                new(273, "高安1-4-1", -1, 0, 18.101535, 63.411455, 18.101535, true, [], static l => [new("高安1-4出", T_3, RV, [new(14791.992778, 18.901535, 4650.888405, 0, 5.780138, 0), new(14791.992778, 18.691535, 4650.888405, 0, 5.780138, 0), new(14791.992778, 18.476535, 4650.888405, 0, 5.780138, 0)], l)], l),
                new(274, "高安1-4-2", -1, 63.411455, 18.101535, 838.334251, 18.101535, true, [new(FW, [new(274, Y)])], static l => [], l),
            ],
            l),
    ];
}
