using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Stage.Device;

/// <summary>What the machine tells of its user: the language, the folder for the user's data, and a browser to open pages in.</summary>
public static partial class Player
{
    /// <summary>The two-letter code of the language that the system speaks.</summary>
    public static string Language { get; set; } = LanguageOf(SystemLocale());

    /// <summary>Where a program of that name keeps what belongs to its user.</summary>
    public static string DataFolder(string program) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), program);

    /// <summary>Opens a web page in the user's browser; any other address is refused.</summary>
    public static void OpenPage(Uri page)
    {
        if (!page.IsAbsoluteUri || page.Scheme != Uri.UriSchemeHttp && page.Scheme != Uri.UriSchemeHttps)
        {
            Log.Error($"{page} is not a web page.");
            return;
        }
        ProcessStartInfo browser = OperatingSystem.IsWindows()
            ? new(page.AbsoluteUri) { UseShellExecute = true }
            : new(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [page.AbsoluteUri]);
        try
        {
            Process.Start(browser)?.Dispose();
        }
        catch (System.ComponentModel.Win32Exception fault)
        {
            Log.Error($"No browser opens {page}: {fault.Message}");
        }
    }

    /// <summary>The language of a locale such as ja_JP.UTF-8 or ja-JP; English for one that names none, such as C.</summary>
    internal static string LanguageOf(string locale)
    {
        string language = locale.Split('_', '-', '.', '@')[0];
        return language.Length == 2 ? language : "en";
    }

    // The program formats numbers the same everywhere, so .NET's own cultures stay off and can't be asked.
    static string SystemLocale()
    {
        if (OperatingSystem.IsWindows())
            return WindowsLocale();
        foreach (string name in (ReadOnlySpan<string>)["LC_ALL", "LC_MESSAGES", "LANG"])
            if (Environment.GetEnvironmentVariable(name) is { Length: > 0 } locale)
                return locale;
        return "";
    }

    static unsafe string WindowsLocale()
    {
        const int longestName = 85;
        char* name = stackalloc char[longestName];
        return GetUserDefaultLocaleName(name, longestName) > 0 ? new string(name) : "";
    }

    [LibraryImport("kernel32")]
    private static unsafe partial int GetUserDefaultLocaleName(char* name, int length);
}
