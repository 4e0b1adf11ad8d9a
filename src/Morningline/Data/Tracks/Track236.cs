/*
 * Describes a long level track with a short curve at its start and one route divided into two
 * circuits. Row passes the list builders to LTrack as delegates. The signal is placed in world
 * coordinates, so it does not follow when the Plan is changed.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 登美1-2.</summary>
static class Track236
{
    public static LTrack Row(LLTrack l) => new("登美1-2", 838.184511, new(25460.726816, 145.093514, 14243.792332, 0, -0.51311, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 145.093514, 0), 0, 838.184511, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(25460.726816, 145.093514, 14243.792332, 0, -0.51311, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(25453.541715, 145.093514, 14257.883421, 0, -0.429969, 0), l),
    ];

    /// <summary>
    /// The circuits meet at 48.378016, and the RV signal stands about 0.3 beyond that point, facing
    /// back: -0.429969 + pi = 2.711624. Its five placements share one x and z and descend from 4.8
    /// to 3.99 above the track. Circuit 1252 lists itself under FW.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(587, "登美1-2[登美1-2S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 145.093514, 838.184511, 145.093514, 35, l),
            ],
            static l =>
            [
                new(1251, "登美1-2-1", -1, 0, 145.093514, 48.378016, 145.093514, true, [], static l => [new("登美1-2出", T_5, RV, [new(25441.747435, 149.893514, 14288.621066, 0, 2.711624, 0), new(25441.747435, 149.690514, 14288.621066, 0, 2.711624, 0), new(25441.747435, 149.488514, 14288.621066, 0, 2.711624, 0), new(25441.747435, 149.286514, 14288.621066, 0, 2.711624, 0), new(25441.747435, 149.083514, 14288.621066, 0, 2.711624, 0)], l)], l),
                new(1252, "登美1-2-2", -1, 48.378016, 145.093514, 838.184511, 145.093514, true, [new(FW, [new(1252, Y)])], static l => [], l),
            ],
            l),
    ];
}
