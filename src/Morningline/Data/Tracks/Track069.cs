/*
 * Describes a level track that shifts sideways through two opposite curves and then runs straight
 * to its end. Row supplies length and start pose and hands over the three table methods, whose
 * distances must all close at 838.184511.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 高安1-6.</summary>
static class Track069
{
    /// <summary>
    /// Repeats the pose of Plan's first entry, so both have to move together.
    /// </summary>
    public static LTrack Row(LLTrack l) => new("高安1-6", 838.184511, new(14757.955918, 18.101535, 4707.126648, 0, 2.638546, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// One span with zero gradient, so the height stays 18.101535 throughout.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 18.101535, 0), 0, 838.184511, 0, l),
    ];

    /// <summary>
    /// The first curve adds 15.896605 / 95.6 = 0.166282 to the heading, and the second takes it
    /// back to 2.638546.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 15.896605, 15.896605, new(14757.955918, 18.101535, 4707.126648, 0, 2.638546, 0), 95.6, 0, l),
        new(Straight, 15.896605, 15.896605, 24.166664, 24.166664, new(14764.429088, 18.101535, 4692.627738, 0, 2.804828, 0), l),
        new(Curve, 24.166664, 24.166664, 40.063269, 40.063269, new(14767.161803, 18.101535, 4684.822218, 0, 2.804828, 0), -95.6, 0, l),
        new(Straight, 40.063269, 40.063269, 838.184511, 838.184511, new(14773.634974, 18.101535, 4670.323308, 0, 2.638546, 0), l),
    ];

    /// <summary>
    /// The RV signal faces against the track, 2.638546 + π = 5.780139, and stands 0.3 beyond the
    /// end of circuit 849, where RV running enters it.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(328, "高安1-6[高安1-6S - (null)]", 0, 838.184511, true, -1, -1,
            static l =>
            [
                new(0, 18.101535, 838.184511, 18.101535, 35, l),
            ],
            static l =>
            [
                new(849, "高安1-6-1", -1, 0, 18.101535, 65.885297, 18.101535, true, [], static l => [new("高安1-6出", T_3, RV, [new(14784.395487, 18.901535, 4646.428786, 0, 5.780139, 0), new(14784.395487, 18.691535, 4646.428786, 0, 5.780139, 0), new(14784.395487, 18.476535, 4646.428786, 0, 5.780139, 0)], l)], l),
                new(850, "高安1-6-2", -1, 65.885297, 18.101535, 838.184511, 18.101535, true, [new(FW, [new(850, Y)])], static l => [], l),
            ],
            l),
    ];
}
