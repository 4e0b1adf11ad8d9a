using Stage.Device;

namespace Morningline.Zorvel;

/// <summary>The library's folders, for tools that write data files.</summary>
public static class ZorvelApp
{
    public const string name = "Zorvel";

    static readonly string data = Player.DataFolder("Morningline");

    public static readonly string projectPath = ProjectOf(data);

    public static readonly string projectParentPath = Path.GetDirectoryName(projectPath) ?? "";

    public static readonly string path = Path.Combine(data, name);

    /// <summary>Where exported files go; the folder is there once this is read.</summary>
    public static string exDataPath => Directory.CreateDirectory(Path.Combine(projectPath, name)).FullName;

    /// <summary>A project keeps its data in a folder named Assets; the data of an installed program stands alone.</summary>
    internal static string ProjectOf(string data) =>
        Path.GetFileName(data) == "Assets" ? Path.GetDirectoryName(data)! : data;
}
