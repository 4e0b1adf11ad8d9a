/*
 * Describes a level track that leaves a long straight through three curves and ends on 花庫15号. Row
 * passes Profile, Plan and Routes on as delegates, and the receiver calls them to get the height,
 * alignment and route lists. Nothing is computed here, so a moved curve means new poses for all
 * later Plan entries and new route bounds.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫14号.</summary>
static class Track051
{
    public static LTrack Row(LLTrack l) => new("花庫14号", 288.375291, new(17769.092715, 6.533169, 9551.046782, 0, 0.210602, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.533169, 0), 0, 288.375291, 0, l),
    ];

    /// <summary>
    /// Heading change is length over radius: 17.873644 / 125.328 = 0.142615 takes 0.210602 to
    /// 0.353217, and the last curve takes the same amount off 0.358453. The closing straight has
    /// zero length and only fixes the end pose. That pose matches 花庫15号 at 287 in both position and
    /// heading, so the two tracks must be changed together.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 225.498291, 225.498291, new(17769.092715, 6.533169, 9551.046782, 0, 0.210602, 0), l),
        new(Curve, 225.498291, 225.498291, 243.371935, 243.371935, new(17816.232825, 6.533169, 9771.562743, 0, 0.210602, 0), 125.328, 0, l),
        new(Straight, 243.371935, 243.371935, 266.770277, 266.770277, new(17821.200886, 6.533169, 9788.716298, 0, 0.353217, 0), l),
        new(Curve, 266.770277, 266.770277, 268.864672, 268.864672, new(17829.294792, 6.533169, 9810.670138, 0, 0.353217, 0), 400, 0, l),
        new(Straight, 268.864672, 268.864672, 270.501647, 270.501647, new(17830.024422, 6.533169, 9812.633329, 0, 0.358453, 0), l),
        new(Curve, 270.501647, 270.501647, 288.375291, 288.375291, new(17830.598715, 6.533169, 9814.166259, 0, 0.358453, 0), -125.328, 0, l),
        new(Straight, 288.375291, 288.375291, 288.375291, 288.375291, new(17835.656523, 6.533169, 9831.293565, 0, 0.215838, 0), l),
    ];

    /// <summary>
    /// The routes split at 243.371935, the point where 花庫13号 joins, which is also the end of the
    /// first curve. The second route restarts at 0 and runs 288.375291 - 243.371935 = 45.003356.
    /// Its section repeats the name 花庫14号L1 under its own number, 779.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(288, "花庫14号[(null) - 花庫13号E]", 0, 243.371935, true, -1, -1,
            static l =>
            [
                new(0, 6.533169, 243.371935, 6.533169, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(777, static l => new KTCircuitHome(l), "花庫14号H", -1, 0, 6.533169, 171.002344, 6.533169, true, [new(RV, ORS2A)], [], static l => [], l),
                new(778, "花庫14号L1", -1, 171.002344, 6.533169, 243.371935, 6.533169, true, [], static l => [new("花庫14号A出", SH_Y, FW, [new(17806.508281, 8.713169, 9717.605528, 0, 0.210602, 0), new(17806.684304, 8.913169, 9717.567899, 0, 0.210602, 0), new(17806.762537, 8.713169, 9717.551175, 0, 0.210602, 0)], l)], l),
            ],
            l),
        new(289, "花庫14号[花庫13号E - 花庫14号E]", 243.371935, 288.375291, false, -1, -1,
            static l =>
            [
                new(0, 6.533169, 45.003356, 6.533169, 35, l),
            ],
            static l =>
            [
                new(779, "花庫14号L1", -1, 0, 6.533169, 45.003356, 6.533169, true, [], static l => [], l),
            ],
            l),
    ];
}
