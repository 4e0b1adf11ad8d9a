/*
 * Builds the data for a level track with the same length, curve and circuit boundary as Track260,
 * moved by 1.88062 in x and -14.68003 in z. The signal is moved by the same amount, so a change of
 * shape in one needs the same change in the other to keep them parallel.
 */
using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigState;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 長田2-2.</summary>
static class Track265
{
    public static LTrack Row(LLTrack l) => new("長田2-2", 379.021775, new(17924.427254, 44.690141, 12170.106174, 0, 1.443383, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 44.690141, 0), 0, 379.021775, 0, l),
    ];

    /// <summary>
    /// Heading zero points along z, so x grows with the sine and z with the cosine: 363.199998 at
    /// heading 1.443383 adds 360.255859 to x and 46.151429 to z, which gives the curve's start.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 363.199998, 363.199998, new(17924.427254, 44.690141, 12170.106174, 0, 1.443383, 0), l),
        new(Curve, 363.199998, 363.199998, 379.021775, 379.021775, new(18284.683113, 44.690141, 12216.257603, 0, 1.443383, 0), 190.3, 0, l),
        new(Straight, 379.021775, 379.021775, 379.021775, 379.021775, new(18300.442091, 44.690141, 12217.613729, 0, 1.526524, 0), l),
    ];

    /// <summary>
    /// Circuit 1315 names its own id in its RV entry, so renumbering touches both places. Its end
    /// and the start of 1316 must both stay at 300, or the circuits would overlap or leave a gap.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(626, "長田2-2[(null) - 長田2-2E]", 0, 379.021775, true, -1, -1,
            static l =>
            [
                new(0, 44.690141, 379.021775, 44.690141, 35, l),
            ],
            static l =>
            [
                new(1315, "長田2-2-2", -1, 0, 44.690141, 300, 44.690141, true, [new(RV, [new(1315, Y)])], static l => [], l),
                new(1316, "長田2-2-1", -1, 300, 44.690141, 379.021775, 44.690141, true, [], static l => [new("長田2-2出", T_5, FW, [new(18221.432025, 49.490141, 12210.263769, 0, 1.443383, 0), new(18221.432025, 49.287141, 12210.263769, 0, 1.443383, 0), new(18221.432025, 49.085141, 12210.263769, 0, 1.443383, 0), new(18221.432025, 48.883141, 12210.263769, 0, 1.443383, 0), new(18221.432025, 48.680141, 12210.263769, 0, 1.443383, 0)], l)], l),
            ],
            l),
    ];
}
