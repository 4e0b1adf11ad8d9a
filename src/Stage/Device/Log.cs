using System.Text.RegularExpressions;

namespace Stage.Device;

/// <summary>The debug log. Lines may carry colour tags, which only a reader that knows them needs to see.</summary>
public static partial class Log
{
    /// <summary>Told of each line as it was written, tags included.</summary>
    public static event Action<string>? Written;

    public static void Line(string line)
    {
        Written?.Invoke(line);
        Console.Error.WriteLine(Tags().Replace(line, ""));
    }

    public static void Error(string line) => Line($"<color=red>{line}</color>");

    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex Tags();
}
