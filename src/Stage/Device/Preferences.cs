using System.Text.Json;
using System.Text.Json.Serialization;

namespace Stage.Device;

/// <summary>The player's settings and records: numbers and texts by key, in one file of the user's data folder.</summary>
public static partial class Preferences
{
    /// <summary>How long a change may wait for others, in seconds, before it is written.</summary>
    const double Patience = 0.5;

    static string? file;
    static Entries? entries;
    static double? due;

    /// <summary>Read when first asked for: the first frame needs none of it.</summary>
    static Entries Known => entries ??= Read();

    /// <summary>Keeps the preferences in a folder from now on. Without one they last as long as the program.</summary>
    public static void Open(string? folder)
    {
        file = folder is null ? null : Path.Combine(folder, "preferences.json");
        entries = null;
        due = null;
    }

    public static bool Has(string key) => Known.Ints.ContainsKey(key) || Known.Floats.ContainsKey(key) || Known.Texts.ContainsKey(key);

    /// <summary>What is stored under the key as this kind of value.</summary>
    public static int Get(string key, int otherwise) => Known.Ints.GetValueOrDefault(key, otherwise);

    public static float Get(string key, float otherwise) => Known.Floats.GetValueOrDefault(key, otherwise);

    public static string Get(string key, string otherwise) => Known.Texts.GetValueOrDefault(key, otherwise);

    public static void Set(string key, int value) => Set(Known.Ints, key, value);

    public static void Set(string key, float value) => Set(Known.Floats, key, value);

    public static void Set(string key, string value) => Set(Known.Texts, key, value);

    public static void Delete(string key)
    {
        if (Known.Ints.Remove(key) | Known.Floats.Remove(key) | Known.Texts.Remove(key))
            due ??= Clock.Now + Patience;
    }

    /// <summary>Everything is on disk when this returns.</summary>
    public static void Save()
    {
        if (due is not null && file is not null)
            Guard.Run(file, Write);
        due = null;
    }

    /// <summary>Called each frame: what has changed is on disk a second later at the latest.</summary>
    internal static void SaveWhenDue()
    {
        if (Clock.Now >= due)
            Save();
    }

    static void Set<T>(Dictionary<string, T> kind, string key, T value)
    {
        Delete(key);
        kind[key] = value;
        due ??= Clock.Now + Patience;
    }

    static Entries Read()
    {
        if (!File.Exists(file))
            return new();
        try
        {
            return JsonSerializer.Deserialize(File.ReadAllBytes(file), Json.Default.Entries) ?? new();
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            string aside = $"{file}.damaged-{DateTime.Now:yyyyMMdd-HHmmss}";
            Log.Error($"{file} can't be read, so the game starts with defaults; what was there is now {aside}. {fault.Message}");
            Guard.Run(file, () => File.Move(file, aside, overwrite: true));
            return new();
        }
    }

    /// <summary>Whatever happens meanwhile, the file is either the old one or the new one.</summary>
    static void Write()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        string draft = file + ".new";
        using (FileStream stream = File.Create(draft))
        {
            JsonSerializer.Serialize(stream, Known, Json.Default.Entries);
            stream.Flush(flushToDisk: true);
        }
        File.Move(draft, file!, overwrite: true);
    }

    /// <summary>The file's content; a key stands under one kind at the most.</summary>
    sealed class Entries
    {
        public Dictionary<string, int> Ints { get; set; } = [];

        public Dictionary<string, float> Floats { get; set; } = [];

        public Dictionary<string, string> Texts { get; set; } = [];
    }

    [JsonSourceGenerationOptions(
        WriteIndented = true,
        RespectNullableAnnotations = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals)]
    [JsonSerializable(typeof(Entries))]
    sealed partial class Json : JsonSerializerContext;
}
