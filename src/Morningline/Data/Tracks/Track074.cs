/*
 * Describes a level track, straight for 300 and then shifted sideways by two opposite curves, and
 * divides it into three routes that join end to end. Row passes the table methods on, and Routes
 * cuts the same 0 to 351.614716 scale that Plan lays out.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 桜川引2.</summary>
static class Track074
{
    /// <summary>
    /// Holds the pose of Plan's first entry; the length must equal the end of the last route.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("桜川引2", 351.614716, new(3835.056348, -12.752089, 10259.908426, 0, 1.352971, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// A single flat span, which is why both distance pairs in Plan are equal.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -12.752089, 0), 0, 351.614716, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 300, 300, new(3835.056348, -12.752089, 10259.908426, 0, 1.352971, 0), l),
        new(Curve, 300, 300, 317.873644, 317.873644, new(4127.967264, -12.752089, 10324.740481, 0, 1.352971, 0), 125.328, 0, l),
        new(Straight, 317.873644, 317.873644, 333.741072, 333.741072, new(4145.634419, -12.752089, 10327.347719, 0, 1.495586, 0), l),
        new(Curve, 333.741072, 333.741072, 351.614716, 351.614716, new(4161.45699, -12.752089, 10328.539989, 0, 1.495586, 0), -125.328, 0, l),
        new(Straight, 351.614716, 351.614716, 351.614716, 351.614716, new(4179.124145, -12.752089, 10331.147227, 0, 1.352971, 0), l),
    ];

    /// <summary>
    /// Circuit distances restart in every route, so the last one runs to 351.614716 - 282.975428 =
    /// 68.639288. Circuit 856 spells out LCircuit&lt;Mode&gt; because a bare new would create the
    /// array's element type instead. The FW signal stands 0.3 before circuit 857 begins at 235, and
    /// its middle point is 0.2 higher than the outer two.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(333, "桜川引2[(null) - 桜川逆渡S]", 0, 240, true, -1, -1,
            static l =>
            [
                new(0, -12.752089, 240, -12.752089, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(856, static l => new KTCircuitHome(l), "桜川引201", -1, 0, -12.752089, 235, -12.752089, true, [new(RV, ORS2A)], [], static l => [], l),
                new(857, "桜川引202", -1, 235, -12.752089, 240, -12.752089, true, [], static l => [new("桜川引2出", SH_Y, FW, [new(4063.683254, -11.372089, 10313.000743, 0, 1.352971, 0), new(4063.722153, -11.172089, 10312.824997, 0, 1.352971, 0), new(4063.739441, -11.372089, 10312.746887, 0, 1.352971, 0)], l)], l),
            ],
            l),
        new(334, "桜川引2[桜川逆渡S - 桜川順渡E]", 240, 282.975428, false, -1, -1,
            static l =>
            [
                new(0, -12.752089, 42.975428, -12.752089, 35, l),
            ],
            static l =>
            [
                new(858, "桜川引202", -1, 0, -12.752089, 42.975428, -12.752089, true, [], static l => [], l),
            ],
            l),
        new(335, "桜川引2[桜川順渡E - 桜川引2E]", 282.975428, 351.614716, false, -1, -1,
            static l =>
            [
                new(0, -12.752089, 68.639288, -12.752089, 35, l),
            ],
            static l =>
            [
                new(859, "桜川引202", -1, 0, -12.752089, 68.639288, -12.752089, true, [], static l => [], l),
            ],
            l),
    ];
}
