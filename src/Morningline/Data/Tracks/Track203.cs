/*
 * Builds the level track 平端1-6, a short curve and a long straight, as one route with two circuits.
 * The signal belongs to the first circuit and stands near its end at 49.198959, but in world
 * coordinates, so a shift of that boundary has to be made in both.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 平端1-6.</summary>
static class Track203
{
    public static LTrack Row(LLTrack l) => new("平端1-6", 838.184511, new(31944.643923, 73.563922, 3807.172099, 0, 3.035293, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563922, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// The curve turns by 15.821777 / 190.3 = 0.083141, from heading 3.035293 to 3.118434.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(31944.643923, 73.563922, 3807.172099, 0, 3.035293, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(31945.667042, 73.563922, 3791.388003, 0, 3.118434, 0), l),
    ];

    /// <summary>
    /// T_3 comes with three poses, the top one 4.6 above the track, at heading 3.118434 + π =
    /// 6.260027. The FW entry of circuit 1188 refers to 1188 itself, so the id must be changed in
    /// both places.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(545, "平端1-6[平端1-6S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 73.563922, 838.184511, 73.563922, 35, l),
            ],
            static l =>
            [
                new(1187, "平端1-6-1", -1, 0, 73.563922, 49.198959, 73.563922, true, [], static l => [new("平端1-6出", T_3, RV, [new(31944.355445, 78.163922, 3757.671367, 0, 6.260027, 0), new(31944.355445, 77.953922, 3757.671367, 0, 6.260027, 0), new(31944.355445, 77.738922, 3757.671367, 0, 6.260027, 0)], l)], l),
                new(1188, "平端1-6-2", -1, 49.198959, 73.563922, 838.184511, 73.563922, true, [new(FW, [new(1188, Y)])], static l => [], l),
            ],
            l),
    ];
}
