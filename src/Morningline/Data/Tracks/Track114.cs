/*
 * Describes a winding track of 203 that climbs at 0.01, eases off and then runs level, split into
 * two routes at 58.066228. Row passes on the start pose and three delegates. Because of the climb,
 * Plan keeps two sets of distances, along the slope and horizontal, while Routes counts along the
 * slope and states the heights from the profile at its boundaries.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 東生引上.</summary>
static class Track114
{
    public static LTrack Row(LLTrack l) => new("東生引上", 203, new(25058.008607, 139.482317, 12772.73979, 0, 1.881419, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// The point holds horizontal distance, height and gradient, while the next two numbers run
    /// along the slope: 60 along it is 59.997 horizontally. A straight ends with its gradient in
    /// thousandths, 10 for 0.01. The transition adds its mean gradient times its length, 0.005 * 20
    /// = 0.1, to the height.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 139.482317, 0.01), 0, 60, 10, l),
        new(Transition, new(59.997, 140.082307, 0.01), 60, 80, 0, l),
        new(Straight, new(79.996667, 140.182306, 0), 80, 203, 0, l),
    ];

    /// <summary>
    /// The second pair of distances is the horizontal one and sets the turn of a curve: 20.638122 /
    /// 165.328 is 0.124831. From the second piece on, the rotation begins with the gradient, 0.01
    /// while climbing and 0 once level.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.638122, new(25058.008607, 139.482317, 12772.73979, 0, 1.881419, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.638122, 22.693277, 22.692142, new(25077.214855, 139.688705, 12765.223188, 0.01, 2.00625, 0), l),
        new(Curve, 22.693277, 22.692142, 37.047284, 37.045432, new(25079.077191, 139.709246, 12764.356757, 0.01, 2.00625, 0), -190, 0, l),
        new(Straight, 37.047284, 37.045432, 40.192584, 40.190574, new(25092.307221, 139.852784, 12758.799305, 0.01, 1.930706, 0), l),
        new(Curve, 40.192584, 40.190574, 58.066228, 58.063325, new(25095.25085, 139.884236, 12757.691617, 0.01, 1.930706, 0), -250.656, 0, l),
        new(Straight, 58.066228, 58.063325, 170.371472, 170.368139, new(25112.188615, 140.06297, 12751.998464, 0.01, 1.859403, 0), l),
        new(Curve, 170.371472, 170.368139, 190.371472, 190.368139, new(25219.848671, 140.182306, 12720.034678, 0, 1.859403, 0), 1000, 0, l),
        new(Straight, 190.371472, 190.368139, 203, 202.996667, new(25238.963302, 140.182306, 12714.151009, 0, 1.879403, 0), l),
    ];

    /// <summary>
    /// The height 140.06297 ends route 402 and starts 403, so both must agree. The trailing pairs
    /// also carry on from circuit to circuit, through (510, 0) and (530, 0).
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(402, "東生引上[東生引上S - 東生引上渡E]", 0, 58.066228, false, -1, -1,
            static l =>
            [
                new(0, 139.482317, 58.066228, 140.06297, 35, l),
            ],
            static l =>
            [
                new(965, "東生引上01", 40, 0, 139.482317, 58.066228, 140.06297, true, [], static l => [], [new(470, -40), new(510, 0)], l),
            ],
            l),
        new(403, "東生引上[東生引上渡E - (null)]", 58.066228, 203, true, -1, -1,
            static l =>
            [
                new(0, 140.06297, 144.933772, 140.182306, 35, l),
            ],
            static l =>
            [
                new(966, "東生引上01", 40, 0, 140.06297, 5.027071, 140.110847, true, [], static l => [new("東生引上3番出", SH_Y, RV, [new(25116.690542, 142.091688, 12748.439968, 0, 5.000995, 0), new(25116.741773, 142.291688, 12748.612523, 0, 5.000995, 0), new(25116.764542, 142.091688, 12748.689215, 0, 5.000995, 0)], l)], [new(510, 0), new(530, 0)], l),
                new LCircuit<Mode>(967, static l => new KTCircuitHome(l), "東生引上02", 40, 5.027071, 140.110847, 144.933772, 140.182306, true, [new(FW, ORS2A)], [], static l => [], [new(530, 0), new(650, 0)], l),
            ],
            l),
    ];
}
