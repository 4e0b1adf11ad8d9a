using System.Text.Json;
using System.Text.Json.Serialization;

namespace Stage.Device;

/// <summary>The player's settings and records: numbers and texts by key, in one file of the user's data folder.</summary>
public static partial class Preferences
{
    /// <summary>How long a change may wait for others, in seconds, before it is written.</summary>
    const double Patience = 0.5;

    /// <summary>How soon, in seconds, a file that couldn't be written is tried again.</summary>
    const double Retry = 30;

    /// <summary>The keys whose values aren't on disk yet.</summary>
    static readonly HashSet<string> changed = [];

    static string? file;
    static Entries? entries;
    static double? due;

    /// <summary>Read when first asked for: the first frame needs none of it.</summary>
    static Entries Known => entries ??= ReadAtFirst();

    /// <summary>Keeps the preferences in a folder from now on. Without one they last as long as the program.</summary>
    public static void Open(string? folder)
    {
        file = folder is null ? null : Path.Combine(folder, "preferences.json");
        entries = null;
        due = null;
        changed.Clear();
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
        if (Known.Remove(key))
            Change(key);
    }

    /// <summary>Everything is on disk when this returns, unless the disk refuses it: then it is tried again later.</summary>
    public static void Save()
    {
        if (changed.Count == 0 || file is null)
            return;
        try
        {
            Write(file);
            due = null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} can't be written now, so settings and records wait for the next try. {fault.Message}");
            due = Clock.Now + Retry;
        }
    }

    /// <summary>Called each frame: what has changed is on disk a second later at the latest.</summary>
    internal static void SaveWhenDue()
    {
        if (Clock.Now >= due)
            Save();
    }

    static void Set<T>(Dictionary<string, T> kind, string key, T value)
    {
        Known.Remove(key);
        kind[key] = value;
        Change(key);
    }

    static void Change(string key)
    {
        changed.Add(key);
        due ??= Clock.Now + Patience;
    }

    static Entries ReadAtFirst()
    {
        Entries? stored = null;
        if (file is not null)
            Guard.Run(file, file => stored = Read(file));
        return stored ?? new();
    }

    /// <summary>What is on disk; null when that is nothing, or nothing that makes sense.</summary>
    static Entries? Read(string file)
    {
        if (!File.Exists(file))
            return null;
        try
        {
            return JsonSerializer.Deserialize(File.ReadAllBytes(file), Json.Default.Entries);
        }
        catch (JsonException fault)
        {
            string aside = $"{file}.damaged-{DateTime.Now:yyyyMMdd-HHmmss}";
            File.Move(file, aside, overwrite: true);
            Log.Error($"{file} is damaged, so it is now {aside}, and what it held is lost to the game. {fault.Message}");
            return null;
        }
    }

    /// <summary>Puts the changes into what is there by now: another game may have written to it. Whatever happens meanwhile, the file is either the old one or the new one.</summary>
    static void Write(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        if (Read(file) is { } stored)
        {
            foreach (string key in changed)
                stored.Take(key, Known);
            entries = stored;
        }
        string draft = $"{file}.{Environment.ProcessId}";
        try
        {
            using (FileStream stream = File.Create(draft))
            {
                JsonSerializer.Serialize(stream, Known, Json.Default.Entries);
                stream.Flush(flushToDisk: true);
            }
            File.Move(draft, file, overwrite: true);
        }
        finally
        {
            File.Delete(draft);
        }
        changed.Clear();
    }

    /// <summary>The file's content; a key stands under one kind at the most.</summary>
    sealed class Entries
    {
        public Dictionary<string, int> Ints { get; set; } = [];

        public Dictionary<string, float> Floats { get; set; } = [];

        public Dictionary<string, string> Texts { get; set; } = [];

        public bool Remove(string key) => Ints.Remove(key) | Floats.Remove(key) | Texts.Remove(key);

        /// <summary>Holds the same as another under a key from now on.</summary>
        public void Take(string key, Entries other)
        {
            Remove(key);
            if (other.Ints.TryGetValue(key, out int count))
                Ints[key] = count;
            if (other.Floats.TryGetValue(key, out float share))
                Floats[key] = share;
            if (other.Texts.TryGetValue(key, out string? text))
                Texts[key] = text;
        }
    }

    [JsonSourceGenerationOptions(
        WriteIndented = true,
        RespectNullableAnnotations = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals)]
    [JsonSerializable(typeof(Entries))]
    sealed partial class Json : JsonSerializerContext;
}
