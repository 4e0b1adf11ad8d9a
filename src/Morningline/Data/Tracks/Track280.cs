using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西検逆引保3.</summary>
static class Track280
{
    public static LTrack Row(LLTrack l) => new("西検逆引保3", 148, new(32009.842419, 71.02281, 12508.973053, 0, -3.001666, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 148, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(32009.842419, 71.02281, 12508.973053, 0, -3.001666, 0), 105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 30, 30, new(32006.695611, 71.02281, 12494.298033, 0, -2.859051, 0), l),
        new(Curve, 30, 30, 48, 48, new(32002.519601, 71.02281, 12479.913282, 0, -2.859051, 0), 80, 0, l),
        new(Straight, 48, 48, 62, 62, new(31995.606966, 71.02281, 12463.334654, 0, -2.634051, 0), l),
        new(Curve, 62, 62, 82.8, 82.8, new(31988.802543, 71.02281, 12451.099466, 0, -2.634051, 0), 180, 0, l),
        new(Straight, 82.8, 82.8, 123, 123, new(31977.666483, 71.02281, 12433.545351, 0, -2.518496, 0), l),
        new(Curve, 123, 123, 148, 148, new(31954.20765, 71.02281, 12400.899936, 0, -2.518496, 0), -180, 0, l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(643, "西検逆引保3[西検逆引保3S - (null)]", 0, 148, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 148, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1343, "西検逆引保3S1", -1, 0, 71.02281, 148, 71.02281, true, [], static l => [], l),
            ],
            l),
    ];
}
