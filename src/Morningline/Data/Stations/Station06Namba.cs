/*
 * Supplies the Namba row, handing its two builder methods to LStation uncalled because Stops needs
 * the very station that Row is still constructing.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Namba: its stop marks, and the routes that it sets.</summary>
static class Station06Namba
{
    public static LStation Row(LLStation l) => new("Namba", StationType.Storage, 3, 2160, new(5357.226369, -17.294221, 10238.390691, 0.003, 4.933154, 0), false, 0, [], [], Stops, Controllers, l);

    /// <summary>
    /// Along track 376 the third value, a distance, falls as the bracketed number grows: 167.976019
    /// for 2, 147.976019 for 3, down to 3 for 10. A mark for another number needs a distance
    /// between those of its neighbours.
    /// </summary>
    static LStop[] Stops(LStation l) =>
    [
        new(0, 376, 167.976019, new(5347.140643, -17.264149, 10239.11683, 0.003, 4.933154, 0), UP, N, [2], l),
        new(1, 376, 147.976019, new(5327.626125, -17.204149, 10243.496326, 0.003, 4.933154, 0), UP, N, [3], l),
        new(2, 376, 127.976019, new(5308.111607, -17.144149, 10247.875822, 0.003, 4.933154, 0), UP, N, [4], l),
        new(3, 376, 88.001856, new(5269.107781, -17.024227, 10256.629157, 0.003, 4.933154, 0), UP, N, [6], l),
        new(4, 376, 48.01076, new(5230.011051, -16.904254, 10265.03002, 0.003, 4.901701, 0), UP, N, [8], l),
        new(5, 376, 3, new(5185.56806, -16.769222, 10272.124262, 0.003, 4.854564, 0), UP, N, [10], l),
    ];

    static LRC[] Controllers(LLRC l) => [];
}
