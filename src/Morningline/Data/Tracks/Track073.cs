/*
 * Describes a short connecting track on a steady falling gradient, so its distance along the rails
 * and its distance in plan differ slightly.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 東花下本逆渡.</summary>
static class Track073
{
    /// <summary>
    /// The length is measured along the slope: 49.560177, against 49.558966 in plan.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("東花下本逆渡", 49.560177, new(17437.30641, 10.756632, 9560.746664, 0, 1.623146, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// The gradient appears twice, as the angle -0.00699 and as -6.99 per thousand; keep the two in
    /// step.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 10.756632, -0.00699), 0, 49.560177, -6.99, l),
    ];

    /// <summary>
    /// The first distance pair follows the slope and the second is its horizontal projection,
    /// 20.63966 against 20.639156.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.63966, 20.639156, new(17437.30641, 10.756632, 9560.746664, 0, 1.623146, 0), -165.328003, 0, l),
        new(Straight, 20.63966, 20.639156, 28.887066, 28.88636, new(17457.931121, 10.612362, 9560.954344, -0.00699, 1.498308, 0), l),
        new(Curve, 28.887066, 28.88636, 49.526726, 49.525516, new(17466.156667, 10.554713, 9561.551644, -0.00699, 1.498308, 0), 165.328003, 0, l),
        new(Straight, 49.526726, 49.525516, 49.560177, 49.558966, new(17486.781378, 10.410443, 9561.759324, -0.00699, 1.623146, 0), l),
    ];

    /// <summary>
    /// The end height follows from the fall: 10.756632 - 49.560177 × 0.00699 ≈ 10.41021.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(332, "東花下本逆渡[東花下本逆渡S - 東花下本逆渡E]", 0, 49.560177, false, -1, -1,
            static l =>
            [
                new(0, 10.756632, 49.560177, 10.410209, 35, l),
            ],
            static l =>
            [
                new(855, "東花下本逆渡01", 23, 0, 10.756632, 49.560177, 10.410209, true, [], static l => [], [new(550, 60), new(600, 20)], l),
            ],
            l),
    ];
}
