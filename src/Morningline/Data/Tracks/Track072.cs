/*
 * Describes a short level connecting track that bends one way and then back, ending parallel to
 * its start, with a single route and circuit over it.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 平端下順渡.</summary>
static class Track072
{
    /// <summary>
    /// Start pose and length are repeated in Plan, so edit both together.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("平端下順渡", 49.558411, new(31924.441838, 73.563922, 4168.074011, 0, 3.118434, 0), false, Profile, Plan, Routes, l);

    /// <summary>
    /// One flat span; 73.563922 is also the height in the routes.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.563922, 0), 0, 49.558411, 0, l),
    ];

    /// <summary>
    /// The positive radius raises the heading by 0.124838 to 3.243272, which passes π without being
    /// wrapped; the second curve restores 3.118434.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(31924.441838, 73.563922, 4168.074011, 0, 3.118434, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(31923.632276, 73.563922, 4147.46415, 0, 3.243272, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(31922.79526, 73.563922, 4139.260594, 0, 3.243272, 0), -165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.558411, 49.558411, new(31921.985698, 73.563922, 4118.650734, 0, 3.118434, 0), l),
    ];

    /// <summary>
    /// The circuit starts and ends with the route, so no stretch is left uncovered.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(331, "平端下順渡[平端下順渡S - 平端下順渡E]", 0, 49.558411, false, -1, -1,
            static l =>
            [
                new(0, 73.563922, 49.558411, 73.563922, 35, l),
            ],
            static l =>
            [
                new(854, "平端下順渡00", -1, 0, 73.563922, 49.558411, 73.563922, true, [], static l => [], l),
            ],
            l),
    ];
}
