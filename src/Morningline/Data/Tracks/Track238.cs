/*
 * Describes a falling track that shifts sideways through two opposite curves, with one route and
 * one circuit over its full length; Row passes on the fixed values and the list builders as
 * delegates.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 生駒逆渡.</summary>
static class Track238
{
    public static LTrack Row(LLTrack l) => new("生駒逆渡", 49.558411, new(23606.677248, 146.215101, 12871.988607, 0, 1.277902, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// At -0.00297 over 49.558411 the track drops 0.147188, which gives the end height 146.067913
    /// that Routes states twice.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 146.215101, -0.00297), 0, 49.558411, -2.97, l),
    ];

    /// <summary>
    /// The negative radius comes first, turning 1.277902 to 1.153065, and the positive one restores
    /// it. This puts the end about 3.6 to the side, opposite to the shift a positive first curve
    /// gives.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639063, new(23606.677248, 146.215101, 12871.988607, 0, 1.277902, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639063, 28.885981, 28.885854, new(23626.014585, 146.153803, 12879.163939, -0.00297, 1.153065, 0), l),
        new(Curve, 28.885981, 28.885854, 49.525135, 49.524917, new(23633.552248, 146.12931, 12882.509563, -0.00297, 1.153065, 0), 165.328, 0, l),
        new(Straight, 49.525135, 49.524917, 49.558411, 49.558192, new(23652.889585, 146.068012, 12889.684895, -0.00297, 1.277902, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(589, "生駒逆渡[生駒逆渡S - 生駒逆渡E]", 0, 49.558411, false, -1, -1,
            static l =>
            [
                new(0, 146.215101, 49.558411, 146.067913, 35, l),
            ],
            static l =>
            [
                new(1255, "生駒逆渡01", 37, 0, 146.215101, 49.558411, 146.067913, true, [], static l => [], [new(320, 40), new(370, -40)], l),
            ],
            l),
    ];
}
