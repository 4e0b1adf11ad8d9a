using Morningline.Data;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>A station's name as its signs give it, in both scripts, with its neighbours to the west and to the east.</summary>
sealed record StationName(string Japanese, string Latin, string West, string East)
{
    /// <summary>The names of all stations that have signs, by their names in the tables.</summary>
    public static Dictionary<string, StationName> All()
    {
        Dictionary<string, string> japanese = LTextLocalizerCore.Table("ja"), latin = LTextLocalizerCore.Table("en");
        Dictionary<string, StationName> names = [];
        for (int i = 0; i < StationSigns.Line.Length; i++)
            names[StationSigns.Line[i].Station] = new(In(japanese, i), In(latin, i), In(japanese, i - 1), In(japanese, i + 1));
        return names;
    }

    static string In(Dictionary<string, string> texts, int number) =>
        number >= 0 && number < StationSigns.Line.Length && StationSigns.Line[number].Station is var station ? texts.GetValueOrDefault(station, station) : "";
}
