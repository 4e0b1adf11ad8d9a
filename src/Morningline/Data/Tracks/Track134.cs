/*
 * Describes a track that dips, runs level and climbs again, while its plan makes two sideways
 * shifts. Row passes the tables on as delegates. Profile is the source of the heights in Plan and
 * Routes, including those at circuit limits inside a Transition, so changing a slope means
 * recomputing them. 瓢箪上副逆安側 branches off at 186, and the numbers there must match that track's
 * start.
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

/// <summary>The track 瓢箪上副.</summary>
static class Track134
{
    public static LTrack Row(LLTrack l) => new("瓢箪上副", 245.559131, new(18299.780659, 11.36171, 9509.746761, 0, 1.623146, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// Each Transition takes the slope linearly to its last number over 20, so one between 0 and
    /// 0.01 changes the height by 0.1. Going down costs 0.1 + 0.0457 + 0.1, which brings 11.36171
    /// to 11.116012.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 11.36171, 0), 0, 50, 0, l),
        new(Transition, new(50, 11.36171, 0), 50, 70, -0.01, l),
        new(Straight, new(69.999667, 11.261711, -0.01), 70, 74.57, -10, l),
        new(Transition, new(74.569438, 11.216012, -0.01), 74.57, 94.57, 0, l),
        new(Straight, new(94.569105, 11.116012, 0), 94.57, 165.434815, 0, l),
        new(Transition, new(165.43392, 11.116012, 0), 165.434815, 185.434815, 0.01, l),
        new(Straight, new(185.433587, 11.216012, 0.01), 185.434815, 245.559131, 10, l),
    ];

    /// <summary>
    /// Each pair of opposite curves restores the heading 1.623146. From 186 on, the horizontal
    /// distance trails the track distance, at 185.998743, because of the slopes before it.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(18299.780659, 11.36171, 9509.746761, 0, 1.623146, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.885608, 28.885608, new(18320.270723, 11.36171, 9507.384768, 0, 1.747984, 0), l),
        new(Curve, 28.885608, 28.885608, 49.524762, 49.524762, new(18328.388066, 11.36171, 9505.931234, 0, 1.747984, 0), -165.328, 0, l),
        new(Straight, 49.524762, 49.524762, 186, 185.998743, new(18348.87813, 11.36171, 9503.569241, 0, 1.623146, 0), l),
        new(Curve, 186, 185.998743, 211.927808, 211.925255, new(18485.165151, 11.221663, 9496.428134, 0.01, 1.623146, 0), -259.494, 0, l),
        new(Straight, 211.927808, 211.925255, 224.516655, 224.513472, new(18511.080806, 11.480937, 9496.366098, 0.01, 1.523234, 0), l),
        new(Curve, 224.516655, 224.513472, 245.559131, 245.554896, new(18523.654788, 11.606823, 9496.964594, 0.01, 1.523234, 0), 210.6, 0, l),
        new(Straight, 245.559131, 245.554896, 245.559131, 245.554896, new(18544.687401, 11.817245, 9496.914246, 0.01, 1.623146, 0), l),
    ];

    /// <summary>
    /// The breaks at 49.524762 and 186 fall inside 瓢箪上副3場 and 瓢箪上副1場, so each of those names
    /// appears in two routes. Heights follow the profile: 1.646546 into the second route is
    /// 51.171308 on the track, 1.171308 into a Transition, and the drop is 0.01 * 1.171308² / 40 =
    /// 0.000343, giving 11.361367. The two signals of that short circuit stand about 0.3 past its
    /// end, one above the other, both with heading 1.623146 + pi.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new("瓢箪上副[瓢箪上副S - 瓢箪上副引渡E]", 0, 49.524762, false, -1, -1,
            static l =>
            [
                new(0, 11.36171, 49.524762, 11.36171, 35, l),
            ],
            static l =>
            [
                new("瓢箪上副3場", 27, 0, 11.36171, 49.524762, 11.36171, true, [], static l => [], [new(450, 20), new(500, 60)], l),
            ],
            l),
        new("瓢箪上副[瓢箪上副引渡E - 瓢箪上副逆安側S]", 49.524762, 186, true, -1, -1,
            static l =>
            [
                new(0, 11.36171, 136.475238, 11.221663, 40, l),
            ],
            static l =>
            [
                new("瓢箪上副3場", 27, 0, 11.36171, 1.646546, 11.361367, true, [], static l => [new("瓢箪上四号出発", T_3, RV, [new(18350.691306, 14.961306, 9500.978816, 0, 4.764739, 0), new(18350.691306, 14.751306, 9500.978816, 0, 4.764739, 0), new(18350.691306, 14.536306, 9500.978816, 0, 4.764739, 0)], l), new("瓢箪上引1", SH_Y, RV, [new(18350.696547, 12.741306, 9501.040627, 0, 4.764739, 0), new(18350.705966, 12.941306, 9501.22038, 0, 4.764739, 0), new(18350.710152, 12.741306, 9501.300271, 0, 4.764739, 0)], l)], [new(500, 60), new(500, 60)], l),
                new LCircuit<Mode>(static l => new KTCircuitHome(l), "瓢箪上副2場", 27, 1.646546, 11.361367, 134.647715, 11.203787, true, [new(FW, ORS2A), new(RV, ORS2A)], [new(RV, [new(1027, Y), new(429, G)])], static l => [], [new(500, 60), new(740, 60)], l),
                new("瓢箪上副1場", 27, 134.647715, 11.203787, 136.475238, 11.221663, true, [], static l => [], [new(740, 60), new(750, 60)], l),
            ],
            l),
        new("瓢箪上副[瓢箪上副逆安側S - 瓢箪上副E]", 186, 245.559131, false, -1, -1,
            static l =>
            [
                new(0, 11.221663, 59.559131, 11.817245, 40, l),
            ],
            static l =>
            [
                new("瓢箪上副1場", 27, 0, 11.221663, 59.559131, 11.817245, true, [], static l => [], [new(750, 60), new(800, 20)], l),
            ],
            l),
    ];
}
