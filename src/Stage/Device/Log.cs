using System.Text.RegularExpressions;

namespace Stage.Device;

/// <summary>The debug log. Lines may carry colour tags, which only a reader that knows them needs to see.</summary>
public static partial class Log
{
    /// <summary>Told of each line as it was written, tags included.</summary>
    public static event Action<string>? Written;

    /// <summary>Whether the terminal shows every line, and not just those that concern the player.</summary>
    public static bool Detailed { get; set; }

    /// <summary>What an engineer wants to know.</summary>
    public static void Line(string line)
    {
        Written?.Invoke(line);
        if (Detailed)
            Print(line);
    }

    /// <summary>What the player wants to know too.</summary>
    public static void Notice(string line)
    {
        Written?.Invoke(line);
        Print(line);
    }

    public static void Error(string line) => Notice($"<color=red>{line}</color>");

    static void Print(string line)
    {
        try
        {
            Console.Error.WriteLine(Unprintable().Replace(line, ""));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // There is no terminal any more, or the disk under the log is full: the game goes on without.
        }
    }

    /// <summary>Tags, and characters that steer a terminal.</summary>
    [GeneratedRegex(@"</?color[^>]*>|[\p{Cc}-[\t\r\n]]")]
    private static partial Regex Unprintable();
}
