using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西大5渡2.</summary>
static class Track184
{
    public static LTrack Row(LLTrack l) => new("西大5渡2", 76.769274, new(31876.81716, 71.169074, 12835.13886, 0, 2.273614, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.169074, -0.006), 0, 23.877428, -6, l),
        new(Transition, new(23.876998, 71.02581, -0.006), 23.877428, 24.877428, 0, l),
        new(Straight, new(24.876992, 71.02281, 0), 24.877428, 76.769274, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 18.142402, 18.142075, new(31876.81716, 71.169074, 12835.13886, 0, 2.273614, 0), -290.656, 0, l),
        new(Straight, 18.142402, 18.142075, 56.130119, 56.129683, new(31891.016865, 71.06022, 12823.851858, -0.006, 2.211196, 0), l),
        new(Curve, 56.130119, 56.129683, 76.769273, 76.768837, new(31921.477493, 71.02281, 12801.153652, 0, 2.211196, 0), 165.328, 0, l),
        new(Straight, 76.769273, 76.768837, 76.769274, 76.768838, new(31937.215426, 71.02281, 12787.821765, 0, 2.336034, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(516, "西大5渡2[西大5渡2S - 西大5渡2SSS]", 0, 29.725899, false, -1, -1,
            static l =>
            [
                new(0, 71.169074, 29.725899, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1143, "西大5渡2-1", 47, 0, 71.169074, 29.725899, 71.02281, true, [], static l => [], [new(800, 180), new(840, 180)], l),
            ],
            l),
        new(517, "西大5渡2[西大5渡2SSS - 西大5渡2E]", 29.725899, 76.769274, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 47.043375, 71.02281, 35, l),
            ],
            static l =>
            [
                new(1144, "西大5渡2-1", 47, 0, 71.02281, 47.043375, 71.02281, true, [], static l => [], [new(840, 180), new(880, 180)], l),
            ],
            l),
    ];
}
