/*
 * Lays out a level track that is straight for most of its length and curves at the end, with one
 * route cut into two circuits. Row passes Profile, Plan and Routes to LTrack as delegates. The
 * first circuit is an LCircuit<Mode>, which also takes a factory and a list of modes by direction.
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

/// <summary>The track 田辺1-2.</summary>
static class Track014
{
    public static LTrack Row(LLTrack l) => new("田辺1-2", 379.021775, new(33683.467126, 77.264674, 22403.791615, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 379.021775, 0, l),
    ];

    /// <summary>
    /// The curve turns the heading by 15.821777 / 190.3 = 0.083141, from -2.904422 to -2.821281.
    /// The piece without length after it holds the point and heading at the very end.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(33683.467126, 77.264674, 22403.791615, 0, -2.904422, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(33598.132117, 77.264674, 22050.758791, 0, -2.904422, 0), 190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(33593.78008, 77.264674, 22035.552074, 0, -2.821281, 0), l),
    ];

    /// <summary>
    /// The factory makes a KTCircuitHome for circuit 337, and its mode ORS2A is given for RV. The
    /// FW signal belongs to circuit 338 and stands at about 319.7, just before that circuit begins
    /// at 320. The two point lists share (320, -236), so they join.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(116, "田辺1-2[(null) - 田辺1-2E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.021775, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(337, static l => new KTCircuitHome(l), "田辺1-2-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(337, Y)])], static l => [], [new(0, -236), new(320, -236)], l),
                new(338, "田辺1-2-1", 51, 320, 77.264674, 379.021775, 77.264674, true, [], static l => [new("田辺1-2出", T_3, FW, [new(33610.38602, 81.864674, 22092.549557, 0, -2.904422, 0), new(33610.38602, 81.654674, 22092.549557, 0, -2.904422, 0), new(33610.38602, 81.439674, 22092.549557, 0, -2.904422, 0)], l)], [new(320, -236), new(379, -229)], l),
            ],
            l),
    ];
}
