using Morningline.Data;
using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>Finds names that another table spells otherwise: the player would read a key, a station would lack its signs, or a line its land.</summary>
static class NameCheck
{
    public static void Run(LStation[] stations, Line[] mainLines)
    {
        Dictionary<string, string> texts = LTextLocalizerCore.Table("ja");
        foreach (LStation station in stations)
            if (!texts.ContainsKey(station.name))
                throw new RowException(station, nameof(station.name), "the tables in Strings have no text for it");
        foreach ((string name, _) in StationSigns.Line)
            if (!Array.Exists(stations, station => station.name == name))
                throw new RowException(nameof(StationSigns), "Station", $"there is no station \"{name}\"");
        foreach ((string name, _, _) in LandHeights.Lines)
            if (!Array.Exists(mainLines, line => line.name == name))
                throw new RowException(nameof(LandHeights), "Line", $"{name} is none of the main lines {string.Join(", ", mainLines.Select(line => line.name))}");
    }
}
