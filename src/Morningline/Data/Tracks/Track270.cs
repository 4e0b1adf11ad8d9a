/*
 * Builds the data for a level track of 860 whose first curve raises the heading from 3.118434 to
 * 3.201575 and whose second restores it. Routes splits it at 21.665749, on the straight between
 * the curves, so the signalled circuit and the long one after it belong to the second route.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 平端2-8.</summary>
static class Track270
{
    public static LTrack Row(LLTrack l) => new("平端2-8", 860, new(31904.7737, 73.563921, 3827.881743, 0, 3.118434, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563921, 0), 0, 860, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(31904.7737, 73.563921, 3827.881743, 0, 3.118434, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 65.015489, 65.015489, new(31904.482487, 73.563921, 3812.067204, 0, 3.201575, 0), l),
        new(Curve, 65.015489, 65.015489, 80.837266, 80.837266, new(31901.53348, 73.563921, 3762.961963, 0, 3.201575, 0), -190.3, 0, l),
        new(Straight, 80.837266, 80.837266, 860, 860, new(31901.242268, 73.563921, 3747.147424, 0, 3.118434, 0), l),
    ];

    /// <summary>
    /// Circuit limits count from the route's start: 49.741997 in the second route is 71.407746
    /// along the track, inside the second curve. The RV signal just past that point therefore has a
    /// heading, 0.025866, close to the curve's local heading less pi, not to that of the final
    /// straight. Circuits 1323 and 1324 share a name but not an id, and 1325's FW entry points to
    /// its own id.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(631, "平端2-8[平端2-8S - 平端2-7S]", 0, 21.665749, false, -1, -1,
            static l =>
            [
                new(0, 73.563921, 21.665749, 73.563921, 35, l),
            ],
            static l =>
            [
                new(1323, "平端2-8-1", -1, 0, 73.563921, 21.665749, 73.563921, true, [], static l => [], l),
            ],
            l),
        new(632, "平端2-8[平端2-7S - (null)]", 21.665749, 860, true, -1, -1,
            static l =>
            [
                new(0, 73.563921, 838.334251, 73.563921, 35, l),
            ],
            static l =>
            [
                new(1324, "平端2-8-1", -1, 0, 73.563921, 49.741997, 73.563921, true, [], static l => [new("平端2-8出", T_3, RV, [new(31899.158421, 78.163921, 3756.329918, 0, 0.025866, 0), new(31899.158421, 77.953921, 3756.329918, 0, 0.025866, 0), new(31899.158421, 77.738921, 3756.329918, 0, 0.025866, 0)], l)], l),
                new(1325, "平端2-8-2", -1, 49.741997, 73.563921, 838.334251, 73.563921, true, [new(FW, [new(1325, Y)])], static l => [], l),
            ],
            l),
    ];
}
