using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 平端2-4.</summary>
static class Track219
{
    public static LTrack Row(LLTrack l) => new("平端2-4", 860, new(31919.169839, 73.563921, 3828.215195, 0, 3.118434, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563921, 0), 0, 860, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(31919.169839, 73.563921, 3828.215195, 0, 3.118434, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 65.015489, 65.015489, new(31918.878626, 73.563921, 3812.400656, 0, 3.201575, 0), l),
        new(Curve, 65.015489, 65.015489, 80.837266, 80.837266, new(31915.929619, 73.563921, 3763.295415, 0, 3.201575, 0), -190.3, 0, l),
        new(Straight, 80.837266, 80.837266, 860, 860, new(31915.638406, 73.563921, 3747.480876, 0, 3.118434, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(565, "平端2-4[平端2-4S - 平端2-3S]", 0, 21.665749, false, -1, -1,
            static l =>
            [
                new(0, 73.563921, 21.665749, 73.563921, 35, l),
            ],
            static l =>
            [
                new(1217, "平端2-4-1", -1, 0, 73.563921, 21.665749, 73.563921, true, [], static l => [], l),
            ],
            l),
        new(566, "平端2-4[平端2-3S - (null)]", 21.665749, 860, true, -1, -1,
            static l =>
            [
                new(0, 73.563921, 838.334251, 73.563921, 35, l),
            ],
            static l =>
            [
                new(1218, "平端2-4-1", -1, 0, 73.563921, 48.917521, 73.563921, true, [], static l => [new("平端2-4出", T_3, RV, [new(31913.577071, 78.163921, 3757.497136, 0, 0.030201, 0), new(31913.577071, 77.953921, 3757.497136, 0, 0.030201, 0), new(31913.577071, 77.738921, 3757.497136, 0, 0.030201, 0)], l)], l),
                new(1219, "平端2-4-2", -1, 48.917521, 73.563921, 838.334251, 73.563921, true, [new(FW, [new(1219, Y)])], static l => [], l),
            ],
            l),
    ];
}
