using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 菜畑逆渡.</summary>
static class Track076
{
    /// <summary>
    /// Length and pose have to agree with Plan, which restates them.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("菜畑逆渡", 49.558411, new(25081.566285, 145.801779, 11618.23622, 0, 2.520165, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The height 145.801779 holds for the whole span.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 145.801779, 0), 0, 49.558411, 0, l),
    ];

    /// <summary>
    /// The first curve takes the heading from 2.520165 down by 0.124838 to 2.395327, and the second
    /// reverses it; a straight of 0.033957 fills up the length.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(25081.566285, 145.801779, 11618.23622, 0, 2.520165, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(25094.597208, 145.801779, 11602.2482, 0, 2.395327, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(25100.195528, 145.801779, 11596.193636, 0, 2.395327, 0), 165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.558411, 49.558411, new(25113.226451, 145.801779, 11580.205616, 0, 2.520165, 0), l),
    ];

    /// <summary>
    /// Both heights of the circuit are equal because the track is level.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(337, "菜畑逆渡[菜畑逆渡S - 菜畑逆渡E]", 0, 49.558411, false, -1, -1,
            static l =>
            [
                new(0, 145.801779, 49.558411, 145.801779, 35, l),
            ],
            static l =>
            [
                new(863, "菜畑逆渡1", -1, 0, 145.801779, 49.558411, 145.801779, true, [], static l => [], l),
            ],
            l),
    ];
}
