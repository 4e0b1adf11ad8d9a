/*
 * Builds the fixed description of one level track, 322 units long. Row gives the name, length and
 * start pose, and passes Profile, Plan and Routes as delegates, so their lists are built only when
 * the receiver calls them. The methods share no state, yet their distances must all end at Row's
 * length.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫15号.</summary>
static class Track050
{
    public static LTrack Row(LLTrack l) => new("花庫15号", 322, new(17774.190868, 6.533169, 9550.952749, 0, 0.215838, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.533169, 0), 0, 322, 0, l),
    ];

    /// <summary>
    /// Each pose follows from the entry before it. The straight moves x by 288.4 × sin 0.215838,
    /// giving 17835.956. The curve then turns by 4.1 / -200 = -0.0205, giving heading 0.195338, so
    /// a negative radius lowers the heading.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 288.4, 288.4, new(17774.190868, 6.533169, 9550.952749, 0, 0.215838, 0), l),
        new(Curve, 288.4, 288.4, 292.5, 292.5, new(17835.95636, 6.533169, 9832.661081, 0, 0.215838, 0), -200, 0, l),
        new(Straight, 292.5, 292.5, 322, 322, new(17836.79333, 6.533169, 9836.674669, 0, 0.195338, 0), l),
    ];

    /// <summary>
    /// Route bounds count from the track start, while the lists inside each route restart at 0: 267
    /// to 287 becomes 0 to 20. The 287 bound is where 花庫14号 ends on this track. The signal stands
    /// about 0.3 before 170 and is listed with the section it leads into.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(285, "花庫15号[(null) - 花庫16号E]", 0, 267, true, -1, -1,
            static l =>
            [
                new(0, 6.533169, 267, 6.533169, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(773, static l => new KTCircuitHome(l), "花庫15号H", -1, 0, 6.533169, 170, 6.533169, true, [new(RV, ORS2A)], [], static l => [], l),
                new(774, "花庫15号L1", -1, 170, 6.533169, 267, 6.533169, true, [], static l => [new("花庫15号A出", SH_Y, FW, [new(17812.263351, 8.713169, 9716.334218, 0, 0.215838, 0), new(17812.439175, 8.913169, 9716.295668, 0, 0.215838, 0), new(17812.517318, 8.713169, 9716.278534, 0, 0.215838, 0)], l)], l),
            ],
            l),
        new(286, "花庫15号[花庫16号E - 花庫14号E]", 267, 287, false, -1, -1,
            static l =>
            [
                new(0, 6.533169, 20, 6.533169, 35, l),
            ],
            static l =>
            [
                new(775, "花庫15号L1", -1, 0, 6.533169, 20, 6.533169, true, [], static l => [], l),
            ],
            l),
        new(287, "花庫15号[花庫14号E - 花庫15号E]", 287, 322, false, -1, -1,
            static l =>
            [
                new(0, 6.533169, 35, 6.533169, 35, l),
            ],
            static l =>
            [
                new(776, "花庫15号L1", -1, 0, 6.533169, 35, 6.533169, true, [], static l => [], l),
            ],
            l),
    ];
}
