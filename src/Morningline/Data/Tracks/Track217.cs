using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 平端1-7.</summary>
static class Track217
{
    public static LTrack Row(LLTrack l) => new("平端1-7", 838.184511, new(31942.359221, 73.563922, 3807.119179, 0, -3.08161, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563922, 0), 0, 838.184511, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(31942.359221, 73.563922, 3807.119179, 0, -3.08161, 0), -190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(31942.068008, 73.563922, 3791.30464, 0, -3.164751, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(563, "平端1-7[平端1-7S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 73.563922, 838.184511, 73.563922, 35, l),
            ],
            static l =>
            [
                new(1214, "平端1-7-1", -1, 0, 73.563922, 49.404195, 73.563922, true, [], static l => [new("平端1-7出", T_3, RV, [new(31940.761158, 78.163922, 3757.383059, 0, 6.260027, 0), new(31940.761158, 77.953922, 3757.383059, 0, 6.260027, 0), new(31940.761158, 77.738922, 3757.383059, 0, 6.260027, 0)], l)], l),
                new(1215, "平端1-7-2", -1, 49.404195, 73.563922, 838.184511, 73.563922, true, [new(FW, [new(1215, Y)])], static l => [], l),
            ],
            l),
    ];
}
