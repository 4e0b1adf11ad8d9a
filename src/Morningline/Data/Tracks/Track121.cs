/*
 * Builds one track entirely from constructor data: its height profile, its plan alignment, and the
 * routes that carry circuits and signals. Row is the way in; it hands the private methods on as
 * delegates without calling them, together with the length and start pose. Distances in Profile
 * and Plan run from the start of the track, while those inside a route begin again at 0. The same
 * lengths and heights recur in several tables, so they have to be changed together.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 花庫21号.</summary>
static class Track121
{
    /// <summary>
    /// The start pose equals that of the first Plan entry, and 297.803378 is also where Profile,
    /// Plan and the last route end.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("花庫21号", 297.803378, new(17813.804174, 6.53314, 9852.021111, 0, -0.089892, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 6.53314, 0), 0, 297.803378, 0, l),
    ];

    /// <summary>
    /// Pieces join end to end, and a curve turns the heading by its length over its signed radius:
    /// 17.873644 / -125.328 = -0.142615, which takes -0.089892 to the next piece's -0.232507.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 17.873644, 17.873644, new(17813.804174, 6.53314, 9852.021111, 0, -0.089892, 0), -125.328, 0, l),
        new(Straight, 17.873644, 17.873644, 38, 38, new(17810.937847, 6.53314, 9869.648085, 0, -0.232507, 0), l),
        new(Curve, 38, 38, 58.639154, 58.639154, new(17806.30038, 6.53314, 9889.232878, 0, -0.232507, 0), 1653.28, 0, l),
        new(Straight, 58.639154, 58.639154, 76.861176, 76.861176, new(17801.670238, 6.53314, 9909.345832, 0, -0.220023, 0), l),
        new(Curve, 76.861176, 76.861176, 122.813882, 122.813882, new(17797.693242, 6.53314, 9927.128565, 0, -0.220023, 0), 180, 0, l),
        new(Straight, 122.813882, 122.813882, 297.803378, 297.803378, new(17793.465822, 6.53314, 9972.761187, 0, 0.03527, 0), l),
    ];

    /// <summary>
    /// The break at 38 is where 花庫22号 starts. Circuit limits count from the route's start, so
    /// 53.568099 in the second route is 91.568099 on the track. LCircuit&lt;Mode&gt; is spelled out
    /// because a bare new would build the list's element type. Signals stand just outside their own
    /// circuit: 花庫21号上02 is about 0.3 past the boundary at 136.778855 with its heading turned by
    /// pi, and 花庫21号下03 about 0.3 before it with the track's heading.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(416, "花庫21号[花庫21号S - 花庫22号S]", 0, 38, false, -1, -1,
            static l =>
            [
                new(0, 6.53314, 38, 6.53314, 35, l),
            ],
            static l =>
            [
                new(986, "花庫21号01", -1, 0, 6.53314, 38, 6.53314, true, [], static l => [], l),
            ],
            l),
        new(417, "花庫21号[花庫22号S - 花庫21号逆E]", 38, 135, true, -1, -1,
            static l =>
            [
                new(0, 6.53314, 97, 6.53314, 35, l),
            ],
            static l =>
            [
                new(987, "花庫21号01", -1, 0, 6.53314, 53.568099, 6.53314, true, [], static l => [new("花庫21号上01", SH_Y, RV, [new(17793.278283, -93.58686, 9941.652, 0, 3.00383, 0), new(17793.099989, -93.38686, 9941.627281, 0, 3.00383, 0), new(17793.020747, -93.58686, 9941.616295, 0, 3.00383, 0)], l)], l),
                new(988, "花庫21号02", -1, 53.568099, 6.53314, 97, 6.53314, true, [], static l => [], l),
            ],
            l),
        new(418, "花庫21号[花庫21号逆E - (null)]", 135, 297.803378, true, -1, -1,
            static l =>
            [
                new(0, 6.53314, 162.803378, 6.53314, 35, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(989, static l => new KTCircuitHome(l), "花庫21号02", -1, 0, 6.53314, 1.778855, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫21号上02", SH_Y, RV, [new(17792.200016, 8.71314, 9987.081847, 0, 3.176862, 0), new(17792.020128, 8.91314, 9987.088194, 0, 3.176862, 0), new(17791.940178, 8.71314, 9987.091015, 0, 3.176862, 0)], l)], l),
                new LCircuit<Mode>(990, static l => new KTCircuitHome(l), "花庫21号03", -1, 1.778855, 6.53314, 162.803378, 6.53314, true, [new(FW, ORS2A)], [], static l => [new("花庫21号下03", SH_Y, FW, [new(17795.716516, -93.58686, 9986.353393, 0, 0.03527, 0), new(17795.896404, -93.38686, 9986.347046, 0, 0.03527, 0), new(17795.976354, -93.58686, 9986.344225, 0, 0.03527, 0)], l)], l),
            ],
            l),
    ];
}
