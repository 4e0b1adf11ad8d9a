using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 田辺2-7.</summary>
static class Track159
{
    public static LTrack Row(LLTrack l) => new("田辺2-7", 379.021775, new(33637.588411, 77.264674, 22414.881407, 0, -2.904422, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 77.264674, 0), 0, 379.021775, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(33637.588411, 77.264674, 22414.881407, 0, -2.904422, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(33552.253402, 77.264674, 22061.848583, 0, -2.904422, 0), -190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(33549.179247, 77.264674, 22046.332977, 0, -2.987563, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(481, "田辺2-7[(null) - 田辺2-7E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 77.264674, 379.021775, 77.264674, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1090, static l => new KTCircuitHome(l), "田辺2-7-2", 51, 0, 77.264674, 320, 77.264674, true, [new(RV, ORS2A)], [new(RV, [new(1090, Y)])], static l => [], [new(0, 236), new(320, 236)], l),
                new(1091, "田辺2-7-1", 51, 320, 77.264674, 379.021775, 77.264674, true, [], static l => [new("田辺2-7出", T_3, FW, [new(33564.507305, 81.864674, 22103.639349, 0, -2.904422, 0), new(33564.507305, 81.654674, 22103.639349, 0, -2.904422, 0), new(33564.507305, 81.439674, 22103.639349, 0, -2.904422, 0)], l)], [new(320, 236), new(379, 229)], l),
            ],
            l),
    ];
}
