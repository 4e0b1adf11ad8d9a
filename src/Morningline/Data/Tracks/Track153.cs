using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検18号順渡.</summary>
static class Track153
{
    public static LTrack Row(LLTrack l) => new("西検18号順渡", 81.999865, new(31956.937545, 71.02281, 12386.792299, 0, -2.448984, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 81.999865, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 26.848593, 26.848593, new(31956.937545, 71.02281, 12386.792299, 0, -2.448984, 0), l),
        new(Curve, 26.848593, 26.848593, 52.519281, 52.519281, new(31939.793452, 71.02281, 12366.130087, 0, -2.448984, 0), -180, 0, l),
        new(Straight, 52.519281, 52.519281, 64.126221, 64.126221, new(31924.86336, 71.02281, 12345.274382, 0, -2.591599, 0), l),
        new(Curve, 64.126221, 64.126221, 81.999865, 81.999865, new(31918.796619, 71.02281, 12335.379145, 0, -2.591599, 0), -125.328, 0, l),
        new(Straight, 81.999865, 81.999865, 81.999865, 81.999865, new(31910.570748, 71.02281, 12319.527928, 0, -2.734214, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(473, "西検18号順渡[西検18号順渡S - 西検18号順渡E]", 0, 81.999865, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 81.999865, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1077, "西検18号順渡00", -1, 0, 71.02281, 81.999865, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
