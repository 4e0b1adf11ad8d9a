using Morningline.Railway;
using Morningline.Trains;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;
using static Morningline.Trains.KTDriveMode.Mode;
using Mode = Morningline.Trains.KTDriveMode.Mode;

namespace Morningline.Data;

/// <summary>The track 近奈2番.</summary>
static class Track163
{
    public static LTrack Row(LLTrack l) => new("近奈2番", 274.349209, new(35596.748979, 69.700779, 11922.900975, 0, 1.581438, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 69.700779, 0.006), 0, 28.992534, 6, l),
        new(Transition, new(28.992012, 69.874733, 0.006), 28.992534, 46.992534, 0, l),
        new(Straight, new(46.991904, 69.928733, 0), 46.992534, 274.349209, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.638782, new(35596.748979, 69.700779, 11922.900975, 0, 1.581438, 0), 183.698, 0, l),
        new(Straight, 20.639154, 20.638782, 39.18, 39.179379, new(35617.330878, 69.824613, 11921.523691, 0.006, 1.69379, 0), l),
        new(Curve, 39.18, 39.179379, 129.03, 129.02937, new(35635.731415, 69.91856, 11919.249063, 0.002604, 1.69379, 0), -800, 0, l),
        new(Straight, 129.03, 129.02937, 274.349209, 274.348579, new(35725.33368, 69.928733, 11913.251359, 0, 1.581477, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(486, "近奈2番[近奈2番S - (null)]", 0, 274.349209, true, -1, -1,
            static l =>
            [
                new(0, 69.700779, 274.349209, 69.928733, 35, l),
            ],
            static l =>
            [
                new(1100, "近奈2番1場", 50, 0, 69.700779, 47.20644, 69.928733, true, [], static l => [new("近奈2出", T_3, RV, [new(35643.764121, 74.528733, 11916.191896, 0, 4.825225, 0), new(35643.764121, 74.318733, 11916.191896, 0, 4.825225, 0), new(35643.764121, 74.103733, 11916.191896, 0, 4.825225, 0)], l)], [new(400, -20), new(440, 40)], l),
                new LCircuit<Mode>(1101, static l => new KTCircuitHome(l), "近奈2番2場", 50, 47.20644, 69.928733, 274.349209, 69.928733, true, [new(FW, ORS1)], [new(NT, [new(1101, Y), new(202, G)])], static l => [], [new(440, 40), new(600, 40)], l),
            ],
            l),
    ];
}
