namespace Morningline.Zorvel;

/// <summary>Joins the parts of a path.</summary>
public static class ZVPath
{
    /// <summary>The parts with separators between them; an absolute one replaces all that comes before it.</summary>
    public static string Combine(params string[] paths) => Path.Combine(paths);
}
