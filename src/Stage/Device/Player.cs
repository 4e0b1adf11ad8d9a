namespace Stage.Device;

/// <summary>What the machine tells of its user: the language, the folders, and a browser to open pages in.</summary>
public static class Player
{
    /// <summary>The two-letter code of the language that the system speaks.</summary>
    public static string Language { get; set; } = "en";

    /// <summary>Opens a web page in the user's browser.</summary>
    public static void OpenPage(Uri page) => throw new NotImplementedException();
}
