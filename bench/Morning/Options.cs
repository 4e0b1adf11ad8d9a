namespace Morning;

/// <summary>What stands behind a benchmark's name: names of options, each followed by its value.</summary>
static class Options
{
    public static string? Value(this string[] options, string name) =>
        Array.IndexOf(options, name) is >= 0 and var at && at + 1 < options.Length ? options[at + 1] : null;

    public static int? Number(this string[] options, string name) => options.Value(name) is { } value ? int.Parse(value) : null;
}
