/*
 * Builds the data for a level track that bends once at its start and then runs straight to
 * 838.184511. Its one route is cut at 49.198959 into a short circuit, which owns the signal, and a
 * long one, whose FW entry names its own id, 1305.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 平端2-6.</summary>
static class Track259
{
    public static LTrack Row(LLTrack l) => new("平端2-6", 838.184511, new(31906.416862, 73.563921, 3806.286661, 0, 3.035293, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563921, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// The curve adds 15.821777 / 190.3 = 0.083141 to the heading, giving 3.118434. The straight
    /// must start with that heading at the curve's end point, or the track would break there. The
    /// signal in Routes uses the same heading plus pi, 6.260027.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(31906.416862, 73.563921, 3806.286661, 0, 3.035293, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(31907.439981, 73.563921, 3790.502565, 0, 3.118434, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(619, "平端2-6[平端2-6S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 73.563921, 838.184511, 73.563921, 35, l),
            ],
            static l =>
            [
                new(1304, "平端2-6-1", -1, 0, 73.563921, 49.198959, 73.563921, true, [], static l => [new("平端2-6出", T_3, RV, [new(31906.128384, 78.163921, 3756.785929, 0, 6.260027, 0), new(31906.128384, 77.953921, 3756.785929, 0, 6.260027, 0), new(31906.128384, 77.738921, 3756.785929, 0, 6.260027, 0)], l)], l),
                new(1305, "平端2-6-2", -1, 49.198959, 73.563921, 838.184511, 73.563921, true, [new(FW, [new(1305, Y)])], static l => [], l),
            ],
            l),
    ];
}
