/*
 * Describes KYOTO-LINE with fixed values: Row passes Stops uncalled, to be given the finished
 * station as owner, and Controllers supplies no routes.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>KYOTO-LINE: its stop marks, and the routes that it sets.</summary>
static class Station52KyotoLine
{
    public static LStation Row(LLStation l) => new("KYOTO-LINE", StationType.Home, 10, 30000, new(32462.795566, 77.264674, 17454.289323, 0, 3.378763, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// The two marks on id 105 are 120 apart in both distance and position, and their headings
    /// differ by half a turn.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 105, 4308.334794, new(32462.194164, 77.264674, 17444.146699, 0, 0.237171, 0), UP, N, null, l),
        new(1, 105, 4428.334794, new(32433.999753, 77.264674, 17327.505904, 0, -2.904422, 0), DW, N, null, l),
        new(2, 269, 4308.362894, new(32458.694939, 77.264674, 17444.992531, 0, 0.237171, 0), UP, N, null, l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
