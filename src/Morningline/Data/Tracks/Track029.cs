/*
 * Describes a level track of length 860 that shifts sideways through two opposite curves and then
 * runs straight. Plan fixes the geometry, and Routes cuts the same length where 登美1-7 branches
 * off, so that cut must move with the other track's start pose.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 登美1-8.</summary>
static class Track029
{
    public static LTrack Row(LLTrack l) => new("登美1-8", 860, new(25483.869954, 145.093514, 14230.612375, 0, -0.429969, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 145.093514, 0), 0, 860, 0, l),
    ];

    /// <summary>
    /// The curves have equal lengths and opposite radii: 15.821777 / 190.3 turns the heading from
    /// -0.429969 to -0.346827, and the second turns it back.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(25483.869954, 145.093514, 14230.612375, 0, -0.429969, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 65.015489, 65.015489, new(25477.879874, 145.093514, 14245.25148, 0, -0.346827, 0), l),
        new(Curve, 65.015489, 65.015489, 80.837266, 80.837266, new(25461.158151, 145.093514, 14291.515994, 0, -0.346827, 0), -190.3, 0, l),
        new(Straight, 80.837266, 80.837266, 860, 860, new(25455.16807, 145.093514, 14306.155099, 0, -0.429969, 0), l),
    ];

    /// <summary>
    /// The cut at 21.665749 lies 5.843972 into the first straight, and the second route's local
    /// length is 860 - 21.665749 = 838.334251. The T_5 signal has five poses at one x and z, from
    /// 4.8 down to 3.99 above the rail; its heading 2.760648 is pi - 0.380945, because the circuit
    /// joint lies inside the second curve. Circuit 613 names its own number in the FW entry, so
    /// both must change together.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(212, "登美1-8[登美1-8S - 登美1-7S]", 0, 21.665749, false, -1, -1,
            static l =>
            [
                new(0, 145.093514, 21.665749, 145.093514, 35, l),
            ],
            static l =>
            [
                new(611, "登美1-8-1", -1, 0, 145.093514, 21.665749, 145.093514, true, [], static l => [], l),
            ],
            l),
        new(213, "登美1-8[登美1-7S - (null)]", 21.665749, 860, true, -1, -1,
            static l =>
            [
                new(0, 145.093514, 838.334251, 145.093514, 35, l),
            ],
            static l =>
            [
                new(612, "登美1-8-1", -1, 0, 145.093514, 49.741997, 145.093514, true, [], static l => [new("登美1-8出", T_5, RV, [new(25460.715196, 149.893514, 14298.54655, 0, 2.760648, 0), new(25460.715196, 149.690514, 14298.54655, 0, 2.760648, 0), new(25460.715196, 149.488514, 14298.54655, 0, 2.760648, 0), new(25460.715196, 149.286514, 14298.54655, 0, 2.760648, 0), new(25460.715196, 149.083514, 14298.54655, 0, 2.760648, 0)], l)], l),
                new(613, "登美1-8-2", -1, 49.741997, 145.093514, 838.334251, 145.093514, true, [new(FW, [new(613, Y)])], static l => [], l),
            ],
            l),
    ];
}
