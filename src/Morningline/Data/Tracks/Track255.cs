/*
 * Builds the data for the level track that starts at the 21.665749 split of Track254. Its single
 * curve takes the heading from -0.346827 to -0.429969, which is also Track254's final heading, so
 * the two finish parallel. Routes divides the length into a short signalled circuit and a long one
 * after it.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 登美1-3.</summary>
static class Track255
{
    public static LTrack Row(LLTrack l) => new("登美1-3", 838.184511, new(25462.804119, 145.093514, 14244.744948, 0, -0.346827, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 145.093514, 0), 0, 838.184511, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(25462.804119, 145.093514, 14244.744948, 0, -0.346827, 0), -190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(25456.814038, 145.093514, 14259.384053, 0, -0.429969, 0), l),
    ];

    /// <summary>
    /// The five signal points share one x and z and step down by about 0.2, forming a vertical
    /// column. Their heading, 2.711624, is the straight's -0.429969 plus pi, opposite to increasing
    /// distance.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(615, "登美1-3[登美1-3S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 145.093514, 838.184511, 145.093514, 35, l),
            ],
            static l =>
            [
                new(1299, "登美1-3-1", -1, 0, 145.093514, 48.583252, 145.093514, true, [], static l => [new("登美1-3出", T_5, RV, [new(25444.934305, 149.893514, 14290.308038, 0, 2.711624, 0), new(25444.934305, 149.690514, 14290.308038, 0, 2.711624, 0), new(25444.934305, 149.488514, 14290.308038, 0, 2.711624, 0), new(25444.934305, 149.286514, 14290.308038, 0, 2.711624, 0), new(25444.934305, 149.083514, 14290.308038, 0, 2.711624, 0)], l)], l),
                new(1300, "登美1-3-2", -1, 48.583252, 145.093514, 838.184511, 145.093514, true, [new(FW, [new(1300, Y)])], static l => [], l),
            ],
            l),
    ];
}
