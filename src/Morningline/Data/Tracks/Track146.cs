/*
 * Describes a level track as a row whose heights, plan and single route come from methods passed
 * to LTrack. Its end coincides with a point inside 田辺2-5, so its end pose cannot move alone.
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

/// <summary>The track 田辺2-6.</summary>
static class Track146
{
    public static LTrack Row(LLTrack l) => new("田辺2-6", 379.021775, new(33641.087635, 77.264674, 22414.035576, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 379.021775, 0, l),
    ];

    /// <summary>
    /// The end pose, with heading -2.821281, equals that of 田辺2-5 at its distance 379.171515,
    /// although this track is only 379.021775 long.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(33641.087635, 77.264674, 22414.035576, 0, -2.904422, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(33555.752626, 77.264674, 22061.002752, 0, -2.904422, 0), 190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(33551.400589, 77.264674, 22045.796035, 0, -2.821281, 0), l),
    ];

    /// <summary>
    /// Circuit 1054 takes a factory lambda for its home and names its own id in its RV entry, so
    /// renumbering it changes both places. The signal of 1055 stands about 0.3 before the joint at
    /// 320, and both circuits share the point (320, 200) there.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(459, "田辺2-6[(null) - 田辺2-6E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.021775, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1054, static l => new KTCircuitHome(l), "田辺2-6-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(1054, Y)])], static l => [], [new(0, 200), new(320, 200)], l),
                new(1055, "田辺2-6-1", 51, 320, 77.264674, 379.021775, 77.264674, true, [], static l => [new("田辺2-6出", T_3, FW, [new(33568.006529, 81.864674, 22102.793518, 0, -2.904422, 0), new(33568.006529, 81.654674, 22102.793518, 0, -2.904422, 0), new(33568.006529, 81.439674, 22102.793518, 0, -2.904422, 0)], l)], [new(320, 200), new(379, 207)], l),
            ],
            l),
    ];
}
