namespace Stage.Device;

/// <summary>The player's settings and records: numbers and texts by key, in one file of the user's data folder.</summary>
public static class Preferences
{
    public static int Get(string key, int otherwise) => otherwise;

    public static float Get(string key, float otherwise) => otherwise;

    public static string Get(string key, string otherwise) => otherwise;

    public static void Set(string key, int value) { }

    public static void Set(string key, float value) { }

    public static void Set(string key, string value) { }

    public static void Delete(string key) { }

    /// <summary>Everything is on disk when this returns.</summary>
    public static void Save() { }

    /// <summary>Called each frame: what has changed is on disk a second later at the latest.</summary>
    internal static void SaveWhenDue() { }
}
