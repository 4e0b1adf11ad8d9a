using Morningline.Railway;
using static Morningline.Railway.AlignmentType;
using static Morningline.Railway.LineDir;
using static Morningline.Railway.SigType;

namespace Morningline.Data;

/// <summary>The track 東生3号.</summary>
static class Track164
{
    public static LTrack Row(LLTrack l) => new("東生3号", 359.338983, new(24996.673508, 140.291399, 12813.207184, 0, 1.82352, 0), true, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 140.291399, 0), 0, 359.338983, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(24996.673508, 140.291399, 12813.207184, 0, 1.82352, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 160.212405, 160.212405, new(25016.926896, 140.291399, 12809.305643, 0, 1.698683, 0), l),
        new(Curve, 160.212405, 160.212405, 197.663691, 197.663691, new(25155.360345, 140.291399, 12791.504725, 0, 1.698683, 0), 300, 0, l),
        new(Straight, 197.663691, 197.663691, 359.338983, 359.338983, new(25192.11163, 140.291399, 12784.425088, 0, 1.82352, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(487, "東生3号[東生3号S - 東生6号S]", 0, 32.098154, false, -1, -1,
            static l =>
            [
                new(0, 140.291399, 32.098154, 140.291399, 40, l),
            ],
            static l =>
            [
                new(1102, "東生3号L1", -1, 0, 140.291399, 32.098154, 140.291399, true, [], static l => [], l),
            ],
            l),
        new(488, "東生3号[東生6号S - 東生5号S]", 32.098154, 64.223154, false, -1, -1,
            static l =>
            [
                new(0, 140.291399, 32.125, 140.291399, 40, l),
            ],
            static l =>
            [
                new(1103, "東生3号L1", -1, 0, 140.291399, 32.125, 140.291399, true, [], static l => [], l),
            ],
            l),
        new(489, "東生3号[東生5号S - 東生3_2渡S]", 64.223154, 93, false, -1, -1,
            static l =>
            [
                new(0, 140.291399, 28.776846, 140.291399, 40, l),
            ],
            static l =>
            [
                new(1104, "東生3号L1", -1, 0, 140.291399, 28.776846, 140.291399, true, [], static l => [], l),
            ],
            l),
        new(490, "東生3号[東生3_2渡S - (null)]", 93, 359.338983, true, -1, -1,
            static l =>
            [
                new(0, 140.291399, 266.338983, 140.291399, 40, l),
            ],
            static l =>
            [
                new(1105, "東生3号L1", -1, 0, 140.291399, 127.23694, 140.291399, true, [], static l => [new("東生3出", SH_Y, RV, [new(25213.727711, 141.671399, 12776.642949, 0, 4.965113, 0), new(25213.772719, 141.871399, 12776.817232, 0, 4.965113, 0), new(25213.792722, 141.671399, 12776.89469, 0, 4.965113, 0)], l)], l),
                new(1106, "東生3号S1", -1, 127.23694, 140.291399, 266.338983, 140.291399, true, [], static l => [], l),
            ],
            l),
    ];
}
