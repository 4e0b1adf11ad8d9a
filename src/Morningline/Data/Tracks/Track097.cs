/*
 * Describes a level track of 379.021775 that runs straight and then curves into Track096, under a
 * single route with two circuits. Row passes the three list methods on uncalled. Its end pose must
 * stay equal to Track096's pose at 379.171515, or the tracks no longer join.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 田辺1-7.</summary>
static class Track097
{
    public static LTrack Row(LLTrack l) => new("田辺1-7", 379.021775, new(33665.971006, 77.264674, 22408.020773, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 379.021775, 0, l),
    ];

    /// <summary>
    /// The curve turns by 15.821777 / -190.3 = -0.083141, from -2.904422 to -2.987563, the heading
    /// Track096 has at the junction. The zero-length Straight records that shared pose.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(33665.971006, 77.264674, 22408.020773, 0, -2.904422, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(33580.635997, 77.264674, 22054.987949, 0, -2.904422, 0), -190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(33577.561842, 77.264674, 22039.472343, 0, -2.987563, 0), l),
    ];

    /// <summary>
    /// The two circuits meet at 320 and the signal of 923 stands about 0.3 before it. The (null) in
    /// the route name is plain text, not a null reference.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(375, "田辺1-7[(null) - 田辺1-7E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.021775, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(922, static l => new KTCircuitHome(l), "田辺1-7-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(922, Y)])], static l => [], [new(0, -56), new(320, -56)], l),
                new(923, "田辺1-7-1", 51, 320, 77.264674, 379.021775, 77.264674, true, [], static l => [new("田辺1-7出", T_3, FW, [new(33592.8899, 81.864674, 22096.778715, 0, -2.904422, 0), new(33592.8899, 81.654674, 22096.778715, 0, -2.904422, 0), new(33592.8899, 81.439674, 22096.778715, 0, -2.904422, 0)], l)], [new(320, -56), new(379, -63)], l),
            ],
            l),
    ];
}
