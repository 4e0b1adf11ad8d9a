/*
 * Describes the level track that branches from the first straight of 登美1-8 and is covered by one
 * route. The start pose in Row is a point on that track, so the two must be moved together.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 登美1-7.</summary>
static class Track030
{
    public static LTrack Row(LLTrack l) => new("登美1-7", 838.184511, new(25475.893414, 145.093514, 14250.747477, 0, -0.346827, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 145.093514, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// One curve, 15.821777 / -190.3, turns the heading by -0.083142 to -0.429969, parallel to the
    /// long straight of 登美1-8.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(25475.893414, 145.093514, 14250.747477, 0, -0.346827, 0), -190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(25469.903334, 145.093514, 14265.386582, 0, -0.429969, 0), l),
    ];

    /// <summary>
    /// The circuits meet at 49.404195, already on the straight, so the RV signal there faces pi -
    /// 0.429969 = 2.711624. The 615 inside the FW entry is the circuit's own number and has to
    /// follow it.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(214, "登美1-7[登美1-7S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 145.093514, 838.184511, 145.093514, 35, l),
            ],
            static l =>
            [
                new(614, "登美1-7-1", -1, 0, 145.093514, 49.404195, 145.093514, true, [], static l => [new("登美1-7出", T_5, RV, [new(25457.681373, 149.893514, 14297.056839, 0, 2.711624, 0), new(25457.681373, 149.690514, 14297.056839, 0, 2.711624, 0), new(25457.681373, 149.488514, 14297.056839, 0, 2.711624, 0), new(25457.681373, 149.286514, 14297.056839, 0, 2.711624, 0), new(25457.681373, 149.083514, 14297.056839, 0, 2.711624, 0)], l)], l),
                new(615, "登美1-7-2", -1, 49.404195, 145.093514, 838.184511, 145.093514, true, [new(FW, [new(615, Y)])], static l => [], l),
            ],
            l),
    ];
}
