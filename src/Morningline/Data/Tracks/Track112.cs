/*
 * Describes a level track of 198.289283 that first runs beside Track111 and then bends across to
 * join it 197.710718 along that track. Row provides the start pose and the delegates; one route
 * covers the whole length. The end point is not written down, but follows from the last curve, so
 * a change to any piece of the plan can break the join.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫18号.</summary>
static class Track112
{
    public static LTrack Row(LLTrack l) => new("花庫18号", 198.289283, new(17841.477059, 6.533169, 9701.628173, 0, 0.141056, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.533169, 0), 0, 198.289283, 0, l),
    ];

    /// <summary>
    /// After the -300 curve, the pair of -125.328 and 125.328 curves swings the heading from
    /// 0.052723 to -0.089892 and back, which makes the final direction equal to that of Track111 at
    /// the junction.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 23.176782, 23.176782, new(17841.477059, 6.533169, 9701.628173, 0, 0.141056, 0), l),
        new(Curve, 23.176782, 23.176782, 49.676782, 49.676782, new(17844.735461, 6.533169, 9724.574764, 0, 0.141056, 0), -300, 0, l),
        new(Straight, 49.676782, 49.676782, 152.303138, 152.303138, new(17847.29819, 6.533169, 9750.941901, 0, 0.052723, 0), l),
        new(Curve, 152.303138, 152.303138, 170.176782, 170.176782, new(17852.706457, 6.533169, 9853.425654, 0, 0.052723, 0), -125.328, 0, l),
        new(Straight, 170.176782, 170.176782, 180.415639, 180.415639, new(17852.374586, 6.533169, 9871.281071, 0, -0.089892, 0), l),
        new(Curve, 180.415639, 180.415639, 198.289283, 198.289283, new(17851.455435, 6.533169, 9881.478588, 0, -0.089892, 0), 125.328, 0, l),
    ];

    /// <summary>
    /// Circuits 958 and 959 meet at 150.353563, shortly before the bend at 152.303138. The FW
    /// signal stands about 0.3 ahead of that boundary and is listed with 959, the circuit it leads
    /// into.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(398, "花庫18号[(null) - 花庫18号E]", 0, 198.289283, true, -1, -1,
            static l =>
            [
                new(0, 6.533169, 198.289283, 6.533169, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(958, static l => new KTCircuitHome(l), "花庫18号H", -1, 0, 6.533169, 150.353563, 6.533169, true, [new(RV, ORS2A)], [], static l => [], l),
                new(959, "花庫18号L1", -1, 150.353563, 6.533169, 198.289283, 6.533169, true, [], static l => [new("花庫18号A出", SH_Y, FW, [new(17854.355366, 8.713169, 9851.084367, 0, 0.052723, 0), new(17854.535116, 8.913169, 9851.074882, 0, 0.052723, 0), new(17854.615005, 8.713169, 9851.070666, 0, 0.052723, 0)], l)], l),
            ],
            l),
    ];
}
