using Stage.Device;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>The texts that the player reads, in the player's language.</summary>
public sealed class LTextLocalizerCore : Component
{
    const string Separator = " = \"";

    static LTextLocalizerCore? instance;

    readonly Dictionary<string, string> data = [];

    // The languages that the game offers besides Japanese.
    public bool english { get; set; } = true;
    public bool danish { get; set; }
    public bool spanish { get; set; }
    public bool french { get; set; }
    public bool italian { get; set; }
    public bool korean { get; set; }

    /// <summary>The text of a key; the key itself when there is none.</summary>
    public static string Text(string key) =>
        instance?.data.GetValueOrDefault(key) is { Length: > 0 } text ? text : key;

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

    protected override void Awake()
    {
        instance = this;
        StringReader table = new(Templates.Text($"Strings/{LangStr4XCode()}.lproj/Localizable") ?? "");
        while (table.ReadLine() is { } line)
            if (line.Split(Separator) is [string key, { Length: >= 2 } value, ..])
                data[key] = value[..^2].Replace("\\n", "\n");
    }
}
