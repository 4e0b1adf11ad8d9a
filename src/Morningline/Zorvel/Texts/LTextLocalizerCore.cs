using Stage.Device;
using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>The texts that the player reads, in the player's language.</summary>
public sealed class LTextLocalizerCore : Component
{
    const string Separator = " = \"";

    static LTextLocalizerCore? instance;

    Dictionary<string, string> data = [];
    Dictionary<string, string> japanese = [];

    // The languages that the game offers besides Japanese.
    public bool english { get; set; } = true;
    public bool danish { get; set; }
    public bool spanish { get; set; }
    public bool french { get; set; }
    public bool italian { get; set; }
    public bool korean { get; set; }

    /// <summary>The text of a key; the key itself when there is none.</summary>
    public static string Text(string key) => Text(instance?.data, key);

    /// <summary>The text as the railway's own signs have it, whatever language the player speaks.</summary>
    public static string Japanese(string key) => Text(instance?.japanese, key);

    /// <summary>The code of the language that the game speaks on this machine.</summary>
    public string LangStr4XCode() => Player.Language switch
    {
        "ja" => "ja",
        "da" when danish => "da",
        "es" when spanish => "es",
        "fr" when french => "fr",
        "it" when italian => "it",
        "ko" when korean => "ko",
        _ => english ? "en" : "ja",
    };

    /// <summary>The texts of one language by their keys.</summary>
    public static Dictionary<string, string> Table(string language)
    {
        Dictionary<string, string> texts = [];
        StringReader table = new(Templates.Text($"Strings/{language}.lproj/Localizable") ?? "");
        while (table.ReadLine() is { } line)
            if (line.Split(Separator) is [string key, { Length: >= 2 } value, ..])
                texts[key] = value[..^2].Replace("\\n", "\n");
        return texts;
    }

    protected override void Awake()
    {
        instance = this;
        string language = LangStr4XCode();
        data = Table(language);
        japanese = language == "ja" ? data : Table("ja");
    }

    static string Text(Dictionary<string, string>? data, string key) =>
        data?.GetValueOrDefault(key) is { Length: > 0 } text ? text : key;
}
