using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 登美1-6.</summary>
static class Track278
{
    public static LTrack Row(LLTrack l) => new("登美1-6", 838.184511, new(25473.816111, 145.093514, 14249.794861, 0, -0.51311, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 145.093514, 0), 0, 838.184511, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.821777, 15.821777, new(25473.816111, 145.093514, 14249.794861, 0, -0.51311, 0), 190.3, 0, l),
        new(Straight, 15.821777, 15.821777, 838.184511, 838.184511, new(25466.63101, 145.093514, 14263.88595, 0, -0.429969, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(641, "登美1-6[登美1-6S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 145.093514, 838.184511, 145.093514, 35, l),
            ],
            static l =>
            [
                new(1340, "登美1-6-1", -1, 0, 145.093514, 49.198959, 145.093514, true, [], static l => [new("登美1-6出", T_5, RV, [new(25454.494502, 149.893514, 14295.369866, 0, 2.711624, 0), new(25454.494502, 149.690514, 14295.369866, 0, 2.711624, 0), new(25454.494502, 149.488514, 14295.369866, 0, 2.711624, 0), new(25454.494502, 149.286514, 14295.369866, 0, 2.711624, 0), new(25454.494502, 149.083514, 14295.369866, 0, 2.711624, 0)], l)], l),
                new(1341, "登美1-6-2", -1, 49.198959, 145.093514, 838.184511, 145.093514, true, [new(FW, [new(1341, Y)])], static l => [], l),
            ],
            l),
    ];
}
