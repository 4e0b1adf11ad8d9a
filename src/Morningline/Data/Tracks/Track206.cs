/*
 * Builds the level track 平端2-2, with the same curve and straight as 平端1-6 but from a different
 * start point. One route covers it with two circuits that meet at 48.378016, and the signal near
 * that point is fixed in world coordinates.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 平端2-2.</summary>
static class Track206
{
    public static LTrack Row(LLTrack l) => new("平端2-2", 838.184511, new(31920.813001, 73.563921, 3806.620113, 0, 3.035293, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563921, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// The curve brings the heading to 3.118434 and the straight keeps it to the end. The signal
    /// heading in Routes is this plus π, 6.260027, so it depends on the curve.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(31920.813001, 73.563921, 3806.620113, 0, 3.035293, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(31921.83612, 73.563921, 3790.836017, 0, 3.118434, 0), l),
    ];

    /// <summary>
    /// The three T_3 poses share one position and differ only in height, from 78.163921 down to
    /// 77.738921. Circuit 1192 names itself in its FW entry, so both uses of the id must change
    /// together.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(548, "平端2-2[平端2-2S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 73.563921, 838.184511, 73.563921, 35, l),
            ],
            static l =>
            [
                new(1191, "平端2-2-1", -1, 0, 73.563921, 48.378016, 73.563921, true, [], static l => [new("平端2-2出", T_3, RV, [new(31920.505512, 78.163921, 3757.940161, 0, 6.260027, 0), new(31920.505512, 77.953921, 3757.940161, 0, 6.260027, 0), new(31920.505512, 77.738921, 3757.940161, 0, 6.260027, 0)], l)], l),
                new(1192, "平端2-2-2", -1, 48.378016, 73.563921, 838.184511, 73.563921, true, [new(FW, [new(1192, Y)])], static l => [], l),
            ],
            l),
    ];
}
