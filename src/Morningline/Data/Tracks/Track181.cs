using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 西布逆渡.</summary>
static class Track181
{
    public static LTrack Row(LLTrack l) => new("西布逆渡", 49.525591, new(31488.179542, 73.552498, 13105.862741, 0, 2.163794, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, 73.552498, -0.0055), 0, 49.525591, -5.5, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.638842, new(31488.179542, 73.552498, 13105.862741, 0, 2.163794, 0), -165.328, 0, l),
        new(Straight, 20.639154, 20.638842, 28.886437, 28.886, new(31505.969271, 73.438983, 13095.425576, -0.0055, 2.038958, 0), l),
        new(Curve, 28.886437, 28.886, 49.525591, 49.524842, new(31513.329029, 73.393623, 13091.704072, -0.0055, 2.038958, 0), 165.328, 0, l),
        new(Straight, 49.525591, 49.524842, 49.525591, 49.524842, new(31531.118759, 73.280109, 13081.266907, -0.0055, 2.163794, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(512, "西布逆渡[西布逆渡S - 西布逆渡E]", 0, 49.525591, false, -1, -1,
            static l =>
            [
                new(0, 73.552498, 49.525591, 73.280109, 35, l),
            ],
            static l =>
            [
                new(1137, "西布逆渡01", 47, 0, 73.552498, 49.525591, 73.280109, true, [], static l => [], [new(210, 20), new(250, -20)], l),
            ],
            l),
    ];
}
