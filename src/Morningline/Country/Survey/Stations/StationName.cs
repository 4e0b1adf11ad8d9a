using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>A station's name as its signs give it, in both scripts, with its neighbours to the west and to the east.</summary>
sealed record StationName(string Japanese, string Latin, string West, string East)
{
    /// <summary>The stations of the line from the west to the east.</summary>
    static readonly string[] line =
    [
        "Namba", "Nippombashi", "Uehommachi", "Tsuruhashi", "Imazato", "Fuse", "Kawachi-Eiwa", "Kawachi-Kosaka", "Yaenosato", "Wakae-Iwata", "Kawachi-Hanazono", "Higashi-Hanazono",
        "Hyotan-yama", "Hiraoka", "Nukata", "Ishikiri", "Ikoma", "Higashi-Ikoma", "Tomio", "Gakuemmae", "Ayameike", "Yamato-Saidaiji", "Shin-Omiya", "Kintetsu-Nara",
    ];

    /// <summary>The names of all stations that have signs, by their names in the tables.</summary>
    public static Dictionary<string, StationName> All()
    {
        Dictionary<string, string> japanese = LTextLocalizerCore.Table("ja"), latin = LTextLocalizerCore.Table("en");
        Dictionary<string, StationName> names = [];
        for (int i = 0; i < line.Length; i++)
            names[line[i]] = new(In(japanese, i), In(latin, i), In(japanese, i - 1), In(japanese, i + 1));
        return names;
    }

    static string In(Dictionary<string, string> texts, int number) =>
        number >= 0 && number < line.Length ? texts.GetValueOrDefault(line[number], line[number]) : "";
}
