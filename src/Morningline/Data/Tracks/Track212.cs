using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 東生6号.</summary>
static class Track212
{
    public static LTrack Row(LLTrack l) => new("東生6号", 150.564194, new(25028.292318, 140.291399, 12807.844183, 0, 1.698683, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 140.291399, 0), 0, 150.564194, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(25028.292318, 140.291399, 12807.844183, 0, 1.698683, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 150.564194, 150.564194, new(25048.545706, 140.291399, 12803.942642, 0, 1.82352, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(557, "東生6号[東生6号S - (null)]", 0, 150.564194, true, -1, -1,
            static l =>
            [
                new(0, 140.291399, 150.564194, 140.291399, 40, l),
            ],
            static l =>
            [
                new(1205, "東生6号L1", -1, 0, 140.291399, 87.098154, 140.291399, true, [], static l => [new("東生6出", SH_Y, RV, [new(25112.653295, 141.671399, 12785.187256, 0, 4.965113, 0), new(25112.698303, 141.871399, 12785.361538, 0, 4.965113, 0), new(25112.718306, 141.671399, 12785.438997, 0, 4.965113, 0)], l)], l),
                new(1206, "東生6号S1", -1, 87.098154, 140.291399, 150.564194, 140.291399, true, [], static l => [], l),
            ],
            l),
    ];
}
