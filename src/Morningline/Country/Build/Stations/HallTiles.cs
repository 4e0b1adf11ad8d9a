using Morningline.Data;
using Morningline.Railway;
using Stage.Scene;

namespace Morningline.Country;

/// <summary>The tiles on the walls of the underground stations, each with a band in its own colour.</summary>
static class HallTiles
{
    /// <summary>A cool white: the lamps are warm.</summary>
    static readonly Color white = Color.Rgb(226, 238, 252);
    static readonly Color dark = Color.Rgb(118, 120, 120);

    public static Color BandColor(Station station) => Array.Find(StationSigns.Line, row => row.Station == station.name).Tiles ?? dark;

    /// <summary>The colours of a wall from its top down, and how far each reaches above the rails.</summary>
    public static (float Low, Color Color)[] WallStripes(Station station, float lowest) =>
        [(4.5f, dark), (3.3f, white), (2.9f, BandColor(station)), (1.1f, white), (lowest, dark)];
}
