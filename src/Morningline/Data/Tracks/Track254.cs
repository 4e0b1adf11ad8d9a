/*
 * Builds the data for a level track of 860 whose routes split at 21.665749, the point where
 * Track255 starts. Following the second Plan element to that distance gives Track255's starting
 * position and heading, so moving the split or either track means moving the other to match.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 登美1-4.</summary>
static class Track254
{
    public static LTrack Row(LLTrack l) => new("登美1-4", 860, new(25470.780659, 145.093514, 14224.609845, 0, -0.429969, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 145.093514, 0), 0, 860, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(25470.780659, 145.093514, 14224.609845, 0, -0.429969, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 65.015489, 65.015489, new(25464.790579, 145.093514, 14239.24895, 0, -0.346827, 0), l),
        new(Curve, 65.015489, 65.015489, 80.837266, 80.837266, new(25448.068856, 145.093514, 14285.513464, 0, -0.346827, 0), -190.3, 0, l),
        new(Straight, 80.837266, 80.837266, 860, 860, new(25442.078775, 145.093514, 14300.152569, 0, -0.429969, 0), l),
    ];

    /// <summary>
    /// Distances inside a route restart at zero from the route's own start, so the second route's
    /// circuits end at 860 - 21.665749 = 838.334251, and the boundary at 48.917521 lies 70.58327
    /// along the track. Circuits 1296 and 1297 share a name, so only the id tells them apart.
    /// Circuit 1298's FW entry refers to its own id, and both must change together on renumbering.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(613, "登美1-4[登美1-4S - 登美1-3S]", 0, 21.665749, false, -1, -1,
            static l =>
            [
                new(0, 145.093514, 21.665749, 145.093514, 35, l),
            ],
            static l =>
            [
                new(1296, "登美1-4-1", -1, 0, 145.093514, 21.665749, 145.093514, true, [], static l => [], l),
            ],
            l),
        new(614, "登美1-4[登美1-3S - (null)]", 21.665749, 860, true, -1, -1,
            static l =>
            [
                new(0, 145.093514, 838.334251, 145.093514, 35, l),
            ],
            static l =>
            [
                new(1297, "登美1-4-1", -1, 0, 145.093514, 48.917521, 145.093514, true, [], static l => [new("登美1-4出", T_5, RV, [new(25447.935132, 149.893514, 14291.769393, 0, 2.764983, 0), new(25447.935132, 149.690514, 14291.769393, 0, 2.764983, 0), new(25447.935132, 149.488514, 14291.769393, 0, 2.764983, 0), new(25447.935132, 149.286514, 14291.769393, 0, 2.764983, 0), new(25447.935132, 149.083514, 14291.769393, 0, 2.764983, 0)], l)], l),
                new(1298, "登美1-4-2", -1, 48.917521, 145.093514, 838.334251, 145.093514, true, [new(FW, [new(1298, Y)])], static l => [], l),
            ],
            l),
    ];
}
