/*
 * Lays out a short level link, 49.511388 long, with two opposite curves of unequal radius, covered
 * by one route and one circuit. Row gives the start pose and passes the list methods on uncalled.
 * The total length must match in the profile, plan, route and circuit.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 難神下逆.</summary>
static class Track099
{
    public static LTrack Row(LLTrack l) => new("難神下逆", 49.511388, new(5399.419698, -17.444221, 10228.775487, 0, 1.742383, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -17.444221, 0), 0, 49.511388, 0, l),
    ];

    /// <summary>
    /// Both curves are 20.639154 long, but the first turns by -0.124838 and the wider second by
    /// only 20.639154 / 413.319977 = 0.049935. The link therefore ends at 1.66748, not parallel to
    /// its start at 1.742383.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(5399.419698, -17.444221, 10228.775487, 0, 1.742383, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.838277, 28.838277, new(5419.922671, -17.444221, 10226.528297, 0, 1.617545, 0), l),
        new(Curve, 28.838277, 28.838277, 49.477431, 49.477431, new(5428.112836, -17.444221, 10226.145139, 0, 1.617545, 0), 413.319977, 0, l),
        new(Straight, 49.477431, 49.477431, 49.511388, 49.511388, new(5448.696798, -17.444221, 10224.666401, 0, 1.66748, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(378, "難神下逆[難神下逆S - 難神下逆E]", 0, 49.511388, false, -1, -1,
            static l =>
            [
                new(0, -17.444221, 49.511388, -17.444221, 35, l),
            ],
            static l =>
            [
                new(927, "難神下逆", 5, 0, -17.444221, 49.511388, -17.444221, true, [], static l => [], [new(260, 0), new(300, -40)], l),
            ],
            l),
    ];
}
