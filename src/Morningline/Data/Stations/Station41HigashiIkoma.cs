/*
 * Describes Higashi-Ikoma with fixed values: Row passes Stops and Controllers on uncalled, because
 * a stop mark takes its owning LStation, which does not exist yet while Row's arguments are
 * evaluated.
 */
using Morningline.Railway;
using static Morningline.Railway.Door;
using static Morningline.Railway.LineUD;

namespace Morningline.Data;

/// <summary>Higashi-Ikoma: its stop marks, and the routes that it sets.</summary>
static class Station41HigashiIkoma
{
    public static LStation Row(LLStation l) => new("Higashi-Ikoma", StationType.Storage, 8, 15550, new(25195.612117, 141.29564, 12730.463108, 0.033288, 1.881419, 0), false, 0, [], [], Stops, Controllers, l);

    static LStop[] Stops(LStation l) =>
    [
        new(0, 403, 91.033181, new(25199.456376, 140.182306, 12726.089014, 0, 1.859403, 0), DW, N, [4], l),
        new(1, 403, 132.017399, new(25238.68904, 140.182306, 12714.238388, 0, 1.879115, 0), DW, N, [6], l),
    ];

    /// <summary>
    /// Empty rather than null: this station contributes no routes.
    /// </summary>
    static LRC[] Controllers(LLRC l) => [];
}
