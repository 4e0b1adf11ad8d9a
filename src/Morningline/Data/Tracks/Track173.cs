using Morningline.Railway;
using static Morningline.Railway.AlignmentType;

namespace Morningline.Data;

/// <summary>The track 難神上順.</summary>
static class Track173
{
    public static LTrack Row(LLTrack l) => new("難神上順", 49.511388, new(5457.022807, -17.444221, 10217.306864, 0, 1.817285, 0), false, Profile, Plan, Routes, l);

    static LLCS[] Profile(LLLCS l) =>
    [
        new(Straight, new(0, -17.444221, 0), 0, 49.511388, 0, l),
    ];

    static LAlignment[] Plan(LLAlignment l) =>
    [
        new(Curve, 0, 0, 20.639154, 20.639154, new(5457.022807, -17.444221, 10217.306864, 0, 1.817285, 0), 165.328, 0, l),
        new(Straight, 20.639154, 20.639154, 28.838277, 28.838277, new(5476.672268, -17.444221, 10211.036263, 0, 1.942123, 0), l),
        new(Curve, 28.838277, 28.838277, 49.477431, 49.477431, new(5484.312595, -17.444221, 10208.061198, 0, 1.942123, 0), -165.328, 0, l),
        new(Straight, 49.477431, 49.477431, 49.511388, 49.511388, new(5503.962056, -17.444221, 10201.790597, 0, 1.817285, 0), l),
    ];

    static LRoute[] Routes(LLRoute l) =>
    [
        new(501, "難神上順[難神上順S - 難神上順E]", 0, 49.511388, false, -1, -1,
            static l =>
            [
                new(0, -17.444221, 49.511388, -17.444221, 35, l),
            ],
            static l =>
            [
                new(1119, "難神上順", 5, 0, -17.444221, 49.511388, -17.444221, true, [], static l => [], [new(310, 0), new(350, 40)], l),
            ],
            l),
    ];
}
