/*
 * Supplies the fixed data of one level track: where it starts, how it bends, and how its length is
 * cut into routes, circuits and signals. Row ties the three tables together, and they share no
 * variables, only repeated numbers that must agree. Bounds in Profile, Plan and the route headers
 * are measured from the track start, while distances inside a route restart at zero.
 */
using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 西検16号.</summary>
static class Track025
{
    /// <summary>
    /// Profile, Plan and Routes are passed as delegates, so their rows are built only when the
    /// receiver invokes them. The pose repeats the first Plan row, and 544.477482 is the last end
    /// in all three tables.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("西検16号", 544.477482, new(31998.721375, 71.02281, 12446.078725, 0, -2.734214, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// A single section with zero gradient spans the track, which is why the two distance pairs in
    /// each Plan row are equal.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 71.02281, 0), 0, 544.477482, 0, l),
    ];

    /// <summary>
    /// Each row begins at the pose where the previous one ends. A curve turns the heading by length
    /// over signed radius: 15.021345 / 105.328 adds 0.142615 to -2.734214, and 25.670688 / -180
    /// takes it off again.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.021345, 15.021345, new(31998.721375, 71.02281, 12446.078725, 0, -2.734214, 0), 105.328, 0, l),
        new(Straight, 15.021345, 15.021345, 114.247924, 114.247924, new(31991.808198, 71.02281, 12432.757066, 0, -2.591599, 0), l),
        new(Curve, 114.247924, 114.247924, 139.918612, 139.918612, new(31939.944236, 71.02281, 12348.163665, 0, -2.591599, 0), -180, 0, l),
        new(Straight, 139.918612, 139.918612, 544.477482, 544.477482, new(31928.129981, 71.02281, 12325.39765, 0, -2.734214, 0), l),
    ];

    /// <summary>
    /// The routes abut, so the third has local length 91.438776 - 56.260203 = 35.178573; the cut at
    /// 91.438776 is where 西検15号 starts. Circuit 西検16-1 crosses the cuts and so recurs in all four
    /// routes. Signal poses are world coordinates: RV signals stand about 0.3 past their circuit's
    /// far end, facing the track heading plus pi (0.407379), and FW signals about 0.3 before its
    /// near end, facing along the track.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new("西検16号[西検16号S - 西検18号S]", 0, 25.19148, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 25.19148, 71.02281, 35, l),
            ],
            static l =>
            [
                new("西検16-1", -1, 0, 71.02281, 25.19148, 71.02281, true, [], static l => [], l),
            ],
            l),
        new("西検16号[西検18号S - 西検14号S]", 25.19148, 56.260203, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 31.068723, 71.02281, 35, l),
            ],
            static l =>
            [
                new("西検16-1", -1, 0, 71.02281, 31.068723, 71.02281, true, [], static l => [], l),
            ],
            l),
        new("西検16号[西検14号S - 西検15号S]", 56.260203, 91.438776, false, -1, -1,
            static l =>
            [
                new(0, 71.02281, 35.178573, 71.02281, 35, l),
            ],
            static l =>
            [
                new("西検16-1", -1, 0, 71.02281, 35.178573, 71.02281, true, [], static l => [], l),
            ],
            l),
        new("西検16号[西検15号S - (null)]", 91.438776, 544.477482, true, -1, -1,
            static l =>
            [
                new(0, 71.02281, 453.038706, 71.02281, 35, l),
            ],
            static l =>
            [
                new("西検16-1", -1, 0, 71.02281, 50.743761, 71.02281, true, [], static l => [new("西検16-1出", SH_Y, RV, [new(31925.157481, 72.90281, 12323.885205, 0, 0.407379, 0), new(31925.32275, 73.10281, 12323.813888, 0, 0.407379, 0), new(31925.396203, 72.90281, 12323.782192, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(static l => new KTCircuitHome(l), "西検16-2", -1, 50.743761, 71.02281, 142.743761, 71.02281, true, [new(RV, ORS2D), new(FW, ORS2D)], [], static l => [new("西検16-2出", SH_Y, RV, [new(31888.706685, -29.09719, 12239.414266, 0, 0.407379, 0), new(31888.871955, -28.89719, 12239.342949, 0, 0.407379, 0), new(31888.945408, -29.09719, 12239.311253, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(static l => new KTCircuitHome(l), "西検16-3", -1, 142.743761, 71.02281, 292.743675, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検16-3入", SH_Y, FW, [new(31889.092899, -29.09719, 12239.905443, 0, -2.734214, 0), new(31888.927629, -28.89719, 12239.97676, 0, -2.734214, 0), new(31888.854176, -29.09719, 12240.008456, 0, -2.734214, 0)], l), new("西検16-3出", SH_Y, RV, [new(31829.276436, -29.09719, 12101.690827, 0, 0.407379, 0), new(31829.441706, -28.89719, 12101.619511, 0, 0.407379, 0), new(31829.515159, -29.09719, 12101.587814, 0, 0.407379, 0)], l)], l),
                new LCircuit<Mode>(static l => new KTCircuitHome(l), "西検16-4", -1, 292.743675, 71.02281, 453.038706, 71.02281, true, [new(FW, ORS2D)], [], static l => [new("西検16-4入", SH_Y, FW, [new(31829.66265, -29.09719, 12102.182005, 0, -2.734214, 0), new(31829.497381, -28.89719, 12102.253322, 0, -2.734214, 0), new(31829.423928, -29.09719, 12102.285018, 0, -2.734214, 0)], l)], l),
            ],
            l),
    ];
}
