/*
 * Describes a track that runs level, then falls, while it winds through three curves, with one
 * route of two circuits. Row passes Profile, Plan and Routes to LTrack as delegates. The vertical
 * change overlaps the second curve, so editing either list affects placements in the other.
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

/// <summary>The track 上町8号.</summary>
static class Track237
{
    public static LTrack Row(LLTrack l) => new("上町8号", 290.031337, new(7562.729243, 17.113048, 9980.14826, 0, 1.461819, 0), true, Profile, Plan, Routes, l);

    /// <summary>
    /// The Transition takes the slope from 0 to -0.0051 over 10.2, an average of -0.00255, so the
    /// height drops by 0.02601 to 17.087038. The final Straight repeats the slope as -5.1 per
    /// thousand.
    /// </summary>
    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 17.113048, 0), 0, 239.888399, 0, l),
        new(Transition, new(239.888399, 17.113048, 0), 239.888399, 250.088399, -0.0051, l),
        new(Straight, new(250.088355, 17.087038, -0.0051), 250.088399, 290.031337, -5.1, l),
    ];

    /// <summary>
    /// The segment at 247.731427 starts inside the Transition, 7.843028 past its beginning, so its
    /// slope is only 7.843028 / 10.2 * -0.0051 = -0.003922.
    /// </summary>
    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Straight, 0, 0, 102.95142, 102.95142, new(7562.729243, 17.113048, 9980.14826, 0, 1.461819, 0), l),
        new(Curve, 102.95142, 102.95142, 167.73142, 167.73142, new(7665.069935, 17.113048, 9991.345472, 0, 1.461819, 0), 420, 0, l),
        new(Straight, 167.73142, 167.73142, 219.774427, 219.774427, new(7729.752903, 17.113048, 9993.40688, 0, 1.616057, 0), l),
        new(Curve, 219.774427, 219.774427, 247.731427, 247.731407, new(7781.742614, 17.113048, 9991.052196, 0, 1.616057, 0), -420, 0, l),
        new(Straight, 247.731427, 247.731407, 266.655366, 266.655106, new(7809.692428, 17.09767, 9990.717389, -0.003922, 1.549493, 0), l),
        new(Curve, 266.655366, 266.655106, 290.031337, 290.030773, new(7828.611833, 17.002547, 9991.120506, -0.0051, 1.549493, 0), 421.2, 0, l),
        new(Straight, 290.031337, 290.030773, 290.031337, 290.030773, new(7851.984015, 16.88333, 9990.969868, -0.0051, 1.60499, 0), l),
    ];

    /// <summary>
    /// The NT list of circuit 1253 also names 622 and 623, which are not on this track, so
    /// renumbering them affects this entry. Both signals belong to 1254 and stand on the second
    /// curve: their heading 1.570129 is 0.045928 less than 1.616057, which at radius 420 is 19.29
    /// into the curve, or about 239.06, just before 1254 starts.
    /// </summary>
    static LRoute[] Routes(LLRoute l) =>
    [
        new(588, "上町8号[(null) - 上町8号E]", 0, 290.031337, true, -1, -1,
            static l =>
            [
                new(0, 17.113048, 290.031337, 16.88333, 45, l),
            ],
            static l =>
            [
                new LCircuit<Mode>(1253, static l => new KTCircuitHome(l), "上町8号1場", 8, 0, 17.113048, 239.163727, 17.113048, true, [new(RV, ORS1)], [new(NT, [new(1253, Y), new(622, G), new(623, G)])], static l => [], [new(0, 100), new(210, 100)], l),
                new(1254, "上町8号2場", 8, 239.163727, 17.113048, 290.031337, 16.88333, true, [new(NT, [new(1254, Y)])], static l => [new("上町8号出", T_4YY, FW, [new(7800.824302, 21.813048, 9992.714043, 0, 1.570129, 0), new(7800.824302, 21.608048, 9992.714043, 0, 1.570129, 0), new(7800.824302, 21.403048, 9992.714043, 0, 1.570129, 0), new(7800.824302, 21.198048, 9992.714043, 0, 1.570129, 0)], l), new("上町8留入", SH_Y, FW, [new(7800.822277, 18.993048, 9992.752042, 0, 1.570129, 0), new(7800.822397, 19.193048, 9992.572042, 0, 1.570129, 0), new(7800.82245, 18.993048, 9992.492042, 0, 1.570129, 0)], l)], [new(210, 100), new(250, 60)], l),
            ],
            l),
    ];
}
