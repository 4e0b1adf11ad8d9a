/*
 * Lays out a short falling track, 38.840373 long, that runs straight and then curves away to its
 * end, under one route and one circuit. Row supplies the start pose and hands Profile, Plan and
 * Routes on without calling them. The gradient in Profile fixes the heights used by the other two.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 東花下副逆安側.</summary>
static class Track094
{
    public static LTrack Row(LLTrack l) => new("東花下副逆安側", 38.840373, new(17159.936419, 11.735079, 9581.356543, 0, 1.635339, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 11.735079, -0.0045), 0, 38.840373, -4.5, l),
    ];

    /// <summary>
    /// The curve turns by 23.375735 / -210.6 = -0.110996, from 1.635339 to 1.524343, and nothing
    /// turns it back. At the end the slope of -0.0045 has lowered the track by 0.174781 to
    /// 11.560298, the end height in Routes.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 15.464402, 15.464245, new(17159.936419, 11.735079, 9581.356543, 0, 1.635339, 0), l),
        new(Curve, 15.464402, 15.464245, 38.840373, 38.83998, new(17175.368466, 11.665489, 9580.359138, -0.0045, 1.635339, 0), -210.6, 0, l),
        new(Straight, 38.840373, 38.83998, 38.840373, 38.83998, new(17198.731247, 11.560298, 9580.14783, -0.0045, 1.524343, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(371, "東花下副逆安側[(null) - 東花下副逆安側E]", 0, 38.840373, false, -1, -1,
            static l =>
            [
                new(0, 11.735079, 38.840373, 11.560298, 35, l),
            ],
            static l =>
            [
                new(917, "東花下副逆安側01", 23, 0, 11.735079, 38.840373, 11.560298, true, [], static l => [], [new(228, 20), new(278.57f, 20)], l),
            ],
            l),
    ];
}
