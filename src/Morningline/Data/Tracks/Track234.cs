/*
 * Describes a level track that bends sideways near its end and is divided into two routes at
 * 379.171515, the point where Track235 joins it. Row passes the list builders to LTrack as
 * delegates. Circuits refer to one another by number, so the ids in Routes must stay in step with
 * the condition lists that name them.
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

/// <summary>The track 尼崎2-8.</summary>
static class Track234
{
    public static LTrack Row(LLTrack l) => new("尼崎2-8", 400.837265, new(2294.688711, -23.49882, 13907.014159, 0, 2.821526, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -23.49882, 0), 0, 400.837265, 0, l),
    ];

    /// <summary>
    /// The first curve turns by 15.821777 / -190.3 = -0.083141, from 2.821526 to 2.738385, and the
    /// second turns back by the same amount. The end is about 5.4 to the side of the first
    /// straight, and the zero-length last segment holds its placement.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 320, 320, new(2294.688711, -23.49882, 13907.014159, 0, 2.821526, 0), l),
        new(Curve, 320, 320, 335.821777, 335.821777, new(2395.370183, -23.49882, 13603.265511, 0, 2.821526, 0), -190.3, 0, l),
        new(Straight, 335.821777, 335.821777, 385.015488, 385.015488, new(2400.966408, -23.49882, 13588.471366, 0, 2.738385, 0), l),
        new(Curve, 385.015488, 385.015488, 400.837265, 400.837265, new(2420.268583, -23.49882, 13543.222639, 0, 2.738385, 0), 190.3, 0, l),
        new(Straight, 400.837265, 400.837265, 400.837265, 400.837265, new(2425.864808, -23.49882, 13528.428494, 0, 2.821526, 0), l),
    ];

    /// <summary>
    /// Circuits 1247 and 1248 share the name 尼崎B8L1 and the same NT list because the route boundary
    /// cuts that stretch in two; change both together. The point pairs also join up: (500, 272)
    /// ends 1246 and starts 1247, and (579, 229) links 1247 to 1248. The signal stands at about
    /// 299.7, just before 1247 starts at 300, with placements 4.6, 4.39 and 4.175 above the track.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(584, "尼崎2-8[(null) - 尼崎2-7E]", 0, 379.171515, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 379.171515, -23.49882, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1246, static l => new KTCircuitHome(l), "尼崎B8S1", 1, 0, -23.49882, 300, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1246, Y)])], static l => [], [new(200, 272), new(500, 272)], l),
                new LCircuit<Mode>(1247, static l => new KTCircuitHome(l), "尼崎B8L1", 1, 300, -23.49882, 379.171515, -23.49882, true, [new(RV, ORS2A)], [new(NT, [new(1247, Y), new(1248, Y)])], static l => [new("尼崎2-8出", T_3, FW, [new(2390.968959, -18.89882, 13623.192771, 0, 2.821526, 0), new(2390.968959, -19.10882, 13623.192771, 0, 2.821526, 0), new(2390.968959, -19.32382, 13623.192771, 0, 2.821526, 0)], l)], [new(500, 272), new(579, 229)], l),
            ],
            l),
        new(585, "尼崎2-8[尼崎2-7E - 尼崎2-8E]", 379.171515, 400.837265, true, -1, -1,
            static l =>
            [
                new(0, -23.49882, 21.66575, -23.49882, 35, l),
            ],
            static l =>
            [
                new(1248, "尼崎B8L1", 1, 0, -23.49882, 21.66575, -23.49882, true, [new(NT, [new(1247, Y), new(1248, Y)])], static l => [], [new(579, 229), new(601, 218)], l),
            ],
            l),
    ];
}
