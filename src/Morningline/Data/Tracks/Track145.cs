/*
 * Describes a level track with an opening curve and a long straight, as a row whose heights, plan
 * and single route come from methods passed to LTrack.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 平端1-2.</summary>
static class Track145
{
    public static LTrack Row(LLTrack l) => new("平端1-2", 838.184511, new(31959.040062, 73.563922, 3807.50555, 0, 3.035293, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563922, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// The straight starts with the heading the curve leaves behind: 3.035293 + 15.821777 / 190.3 =
    /// 3.118434.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(31959.040062, 73.563922, 3807.50555, 0, 3.035293, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(31960.063181, 73.563922, 3791.721454, 0, 3.118434, 0), l),
    ];

    /// <summary>
    /// The joint at 48.378016 appears as the end of 1052 and the start of 1053. The RV signal looks
    /// against the track's heading, 3.118434 plus pi = 6.260027, and its three positions lie 4.6,
    /// 4.39 and 4.175 above the track.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(458, "平端1-2[平端1-2S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 73.563922, 838.184511, 73.563922, 35, l),
            ],
            static l =>
            [
                new(1052, "平端1-2-1", -1, 0, 73.563922, 48.378016, 73.563922, true, [], static l => [new("平端1-2出", T_3, RV, [new(31958.732573, 78.163922, 3758.825598, 0, 6.260027, 0), new(31958.732573, 77.953922, 3758.825598, 0, 6.260027, 0), new(31958.732573, 77.738922, 3758.825598, 0, 6.260027, 0)], l)], l),
                new(1053, "平端1-2-2", -1, 48.378016, 73.563922, 838.184511, 73.563922, true, [new(FW, [new(1053, Y)])], static l => [], l),
            ],
            l),
    ];
}
