/*
 * Describes a level track that shifts sideways to a parallel line, with one route and one circuit;
 * Row gives LTrack the fixed values and passes the list builders as delegates.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 鶴大下逆渡.</summary>
static class Track242
{
    public static LTrack Row(LLTrack l) => new("鶴大下逆渡", 49.558411, new(9010.170439, 7.846975, 9994.962277, 0, 1.548326, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 7.846975, 0), 0, 49.558411, 0, l),
    ];

    /// <summary>
    /// Equal lengths with opposite radii cancel out, so the heading goes from 1.548326 to 1.423488
    /// and back. With 8.246146 of straight between the curves, the end lies about 3.6 to the side.
    /// On level track both distance pairs of a segment are equal.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(9010.170439, 7.846975, 9994.962277, 0, 1.548326, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.8853, 28.8853, new(9030.721922, 7.846975, 9996.711077, 0, 1.423488, 0), l),
        new(Curve, 28.8853, 28.8853, 49.524454, 49.524454, new(9038.87876, 7.846975, 9997.921412, 0, 1.423488, 0), 165.328, 0, l),
        new(Straight, 49.524454, 49.524454, 49.558411, 49.558411, new(9059.430243, 7.846975, 9999.670212, 0, 1.548326, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(596, "鶴大下逆渡[鶴大下逆渡S - 鶴大下逆渡E]", 0, 49.558411, false, -1, -1,
            static l =>
            [
                new(0, 7.846975, 49.558411, 7.846975, 35, l),
            ],
            static l =>
            [
                new(1265, "鶴大下逆渡01", 12, 0, 7.846975, 49.558411, 7.846975, true, [], static l => [], [new(750, -20), new(800, -60)], l),
            ],
            l),
    ];
}
